import { goBack, raiseRoute, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

/** The status list takes the place of a form that was sent. Another form may lie below that, half filled in. */
export function leaveForStatus() {
  goBack();
  // One that is open already keeps its parameters, and a client's own list may lie below.
  tellRoute(Routes.PRESCRIPTION_REQUESTS, { refreshList: true });
  raiseRoute(Routes.PRESCRIPTION_REQUESTS, { clientId: undefined, refreshList: true });
}
