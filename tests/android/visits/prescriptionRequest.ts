/*
 * Opens the request form with an earlier prescription to recreate, whose product must be drawn.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  RequestPrescription: { params: { prescriptionId: 102, recreateFlag: true }, shows: 'Numbing Gel 15g' },
};
