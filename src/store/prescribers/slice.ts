import { slice } from '../slice';
import { prescriptionDashboardDataSuccess } from './operations';
import type { PrescriptionDashboardData } from './types';

export const prescriberReducer = slice({
  initial: { prescriberNotificationData: null as PrescriptionDashboardData | null },
  changes: (on) => [
    on(prescriptionDashboardDataSuccess, (prescriberNotificationData) => ({ prescriberNotificationData })),
  ],
});
