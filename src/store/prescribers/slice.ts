import { type Id, sameId } from '@/constants/values';
import { prescriptionFeesSuccess } from '../prescriptions/fees';
import * as requests from '../prescriptions/lists';
import type { PrescriptionFeeRecord, PrescriptionRequestRecord, RequestListType } from '../prescriptions/types';
import { slice } from '../slice';
import { withoutRow, withPage } from './heldPages';
import * as network from './operations';
import type { PharmacyRow, PharmacyStatusAnswer, PrescriberProfileAnswer, PrescriptionDashboardData } from './types';

const initial = {
  /** The profile that was loaded last, whoever's it is. The user's own is read with `ownPrescriberRecord`. */
  prescriberObj: null as PrescriberProfileAnswer | null,
  prescriberNotificationData: null as PrescriptionDashboardData | null,
  prescriberOccupations: [] as Id[],
  nonPrescriberOccupations: [] as Id[],

  prescriberPharmacies: [] as PharmacyRow[],
  totalPrescriberPharmacies: 0,
  prescriberPharmaciesSearch: '',

  /** The prescriber's inbox. */
  productPrescriptionRequests: [] as PrescriptionRequestRecord[],
  productPrescriptionRequestsDataType: 'requester' as RequestListType,
  totalProductPrescriptionRequests: 0,
  productPrescriptionRequestsSearch: '',

  /** The section that was loaded last. */
  prescriptionRequests: [] as PrescriptionRequestRecord[],
  prescriptionRequestsDataType: 'requester' as RequestListType,
  totalPrescriptionRequests: 0,
  prescriptionRequestsSearch: '',

  prescriptionFees: [] as PrescriptionFeeRecord[],
};

type State = typeof initial;

function setPharmacyStatus(
  { elementId, newStatus, newStatusReadable }: PharmacyStatusAnswer & { elementId?: Id },
  state: State,
) {
  if (!newStatus) return {};
  const change = { vendor_request_status: newStatus, display_status: newStatusReadable };
  return {
    prescriberPharmacies: state.prescriberPharmacies.map((row) =>
      sameId(row.id, elementId) ? { ...row, ...change } : row,
    ),
  };
}

const replaceRequest = ({ elementObj }: { elementObj?: PrescriptionRequestRecord }, state: State) => ({
  prescriptionRequests: state.prescriptionRequests.map((row) =>
    elementObj && sameId(row.id, elementObj.id) ? elementObj : row,
  ),
});

export const prescriberReducer = slice({
  initial,
  changes: (on) => [
    on(network.prescriberFetchSuccess, (prescriberObj) => ({ prescriberObj })),
    on(network.prescriberContactSuccess, (prescriberObj) => ({ prescriberObj })),
    on(network.prescriptionDashboardDataSuccess, (prescriberNotificationData) => ({ prescriberNotificationData })),
    on(network.getPrescriberOccupationsSuccess, (lists) => ({
      prescriberOccupations: lists?.prescriberOccupations ?? [],
      nonPrescriberOccupations: lists?.nonPrescriberOccupations ?? [],
    })),

    on(network.prescriberPharmaciesSearchChange, (prescriberPharmaciesSearch) => ({ prescriberPharmaciesSearch })),
    on(network.prescriberPharmaciesListWatcher, ({ page }) =>
      page > 1 ? {} : { prescriberPharmacies: [], totalPrescriberPharmacies: 0 },
    ),
    on(network.prescriberPharmaciesListSuccess, ({ elementList, totalCount, page }, state) => ({
      prescriberPharmacies: withPage(
        state.prescriberPharmacies,
        page,
        elementList.map((row) => ({ ...row, id: row.vnd_id, name: row.vnd_name })),
      ),
      totalPrescriberPharmacies: totalCount,
    })),
    on(network.prescriberPharmaciesRequestResubmitSuccess, setPharmacyStatus),
    on(network.prescriberPharmaciesRequestResubmitError, ({ data }, state) => setPharmacyStatus(data ?? {}, state)),

    on(requests.productPrescriptionRequestsSearchChange, (text) => ({ productPrescriptionRequestsSearch: text })),
    on(requests.productPrescriptionRequestsListWatcher, ({ page }) =>
      page > 1 ? {} : { productPrescriptionRequests: [], totalProductPrescriptionRequests: 0 },
    ),
    on(requests.productPrescriptionRequestsListSuccess, ({ elementList, totalCount, page, listType }, state) => ({
      productPrescriptionRequests: withPage(state.productPrescriptionRequests, page, elementList),
      totalProductPrescriptionRequests: totalCount,
      productPrescriptionRequestsDataType: listType,
    })),
    on(requests.productPrescriptionRejectSuccess, ({ elementId }, state) => {
      const left = withoutRow(state.productPrescriptionRequests, state.totalProductPrescriptionRequests, elementId);
      return { productPrescriptionRequests: left.rows, totalProductPrescriptionRequests: left.total };
    }),

    on(requests.prescriptionRequestsSearchChange, (prescriptionRequestsSearch) => ({ prescriptionRequestsSearch })),
    on(requests.prescriptionRequestsListSuccess, ({ elementList, totalCount, page, listType, action }, state) =>
      action === 'export'
        ? {}
        : {
            prescriptionRequests: withPage(state.prescriptionRequests, page, elementList),
            totalPrescriptionRequests: totalCount,
            prescriptionRequestsDataType: listType,
          },
    ),
    on(requests.prescriptionRequestsArchiveSuccess, ({ elementObj }, state) => {
      const left = withoutRow(state.prescriptionRequests, state.totalPrescriptionRequests, elementObj?.id);
      return { prescriptionRequests: left.rows, totalPrescriptionRequests: left.total };
    }),
    on(requests.prescriptionRerequestNotifySuccess, replaceRequest),
    on(requests.prescriptionRequestPaymentReminderSuccess, replaceRequest),

    on(prescriptionFeesSuccess, ({ elementList, action }) =>
      action === 'export' ? {} : { prescriptionFees: elementList },
    ),
  ],
});
