import { closeTo } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

/** The status list takes the place of a form that was sent. */
export const leaveForStatus = () => closeTo(Routes.PRESCRIPTION_REQUESTS, { clientId: undefined, reloadData: true });
