/*
 * Holds the latest prescription order answer in a single `data` field. The listing and the single
 * fetch both write it, so whichever success arrives last replaces the other's answer.
 */
import { slice } from '../slice';
import { prescriptionOrderFetchSuccess, prescriptionOrderListingSuccess } from './operations';

export const prescriptionOrderReducer = slice({
  initial: { prescriptionOrderList: null, prescriptionOrderObj: null, error: null, data: undefined as unknown },
  changes: (on) => [
    on(prescriptionOrderListingSuccess, (data) => ({ data })),
    on(prescriptionOrderFetchSuccess, (data) => ({ data })),
  ],
});
