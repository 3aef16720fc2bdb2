import { goBack, raiseRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

/** The status list takes the place of a form that was sent. Another form may lie below that, half filled in. */
export function leaveForStatus() {
  goBack();
  raiseRoute(Routes.PRESCRIPTION_REQUESTS, { clientId: undefined, reloadData: true });
}
