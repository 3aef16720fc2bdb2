/*
 * Holds the prescriber part of the store: the profile loaded last, the dashboard counts, the
 * occupation lists, the search texts and the fees. Success and search actions from several
 * operation files are each paired with a function that returns just the fields to change.
 * Everything else stays as it was.
 */
import type { Id } from '@/constants/values';
import { prescriptionFeesSuccess } from '../prescriptions/fees';
import * as requests from '../prescriptions/lists';
import type { PrescriptionFeeRecord } from '../prescriptions/types';
import { slice } from '../slice';
import * as network from './operations';
import type { PrescriberProfileAnswer, PrescriptionDashboardData } from './types';

/**
 * The casts give each field its full type, which TypeScript could not infer from a bare `null` or
 * `[]`.
 */
const initial = {
  /** The profile that was loaded last, whoever's it is. The user's own is read with `ownPrescriberRecord`. */
  prescriberObj: null as PrescriberProfileAnswer | null,
  prescriberNotificationData: null as PrescriptionDashboardData | null,
  prescriberOccupations: [] as Id[],
  nonPrescriberOccupations: [] as Id[],

  // What was searched for last. The rows are held by their lists.
  prescriberPharmaciesSearch: '',
  productPrescriptionRequestsSearch: '',
  prescriptionRequestsSearch: '',

  prescriptionFees: [] as PrescriptionFeeRecord[],
};

export const prescriberReducer = slice({
  initial,
  // A fetch and a contact both write `prescriberObj`, so the later answer wins. A missing
  // occupation list becomes [], which keeps an earlier one from lingering. A fees export returns
  // no fields: with one month held, an empty export still leaves one, while an empty view leaves
  // none.
  changes: (on) => [
    on(network.prescriberFetchSuccess, (prescriberObj) => ({ prescriberObj })),
    on(network.prescriberContactSuccess, (prescriberObj) => ({ prescriberObj })),
    on(network.prescriptionDashboardDataSuccess, (prescriberNotificationData) => ({ prescriberNotificationData })),
    on(network.getPrescriberOccupationsSuccess, (lists) => ({
      prescriberOccupations: lists?.prescriberOccupations ?? [],
      nonPrescriberOccupations: lists?.nonPrescriberOccupations ?? [],
    })),

    on(network.prescriberPharmaciesSearchChange, (prescriberPharmaciesSearch) => ({ prescriberPharmaciesSearch })),
    on(requests.productPrescriptionRequestsSearchChange, (text) => ({ productPrescriptionRequestsSearch: text })),
    on(requests.prescriptionRequestsSearchChange, (prescriptionRequestsSearch) => ({ prescriptionRequestsSearch })),

    on(prescriptionFeesSuccess, ({ elementList, action }) =>
      action === 'export' ? {} : { prescriptionFees: elementList },
    ),
  ],
});
