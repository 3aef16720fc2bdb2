import { useRequestDetails } from '@/components/prescriptions';
import { isOn, sameId, showMessage } from '@/constants';
import { openRoute, reopenRoute, tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import type { ElementOf } from '@/services/envelope';
import { Actions, dispatch, quietly, usePagedList, useSave } from '@/store';
import type { PrescriptionRequestRecord as Row, RequestListRequest } from '@/store/prescriptions/types';
import { ACTIONS, actionsOf, type RowAction } from './rowActions';

const warn = (message: string) => showMessage('error', 'Warning', message);

export const recordSearch = (text: string) => void dispatch(Actions.prescriptionRequestsSearchChange(text));

const recreate = ({ id }: Row) => reopenRoute(Routes.CREATE_PRESCRIPTION_REQUEST, { prescriptionId: id });

function edit({ id, allow_reject_edit }: Row) {
  if (isOn(allow_reject_edit ?? true))
    return reopenRoute(Routes.REQUEST_PRESCRIPTION, { prescriptionId: id, recreateFlag: true });
  warn(
    'Your client has not filled the consent form that you had forwarded, so please ask them to get that done in order to edit this prescription.',
  );
}

/** One section of the request list, and what can be done with its rows. */
export function useSection(query: Omit<RequestListRequest, 'page'>) {
  const section = query['request-from-section'];
  const details = useRequestDetails();
  const rerequest = useSave(Actions.prescriptionRerequestNotifyWatcher);
  const remind = useSave(Actions.prescriptionRequestPaymentReminderWatcher);
  const archive = useSave(Actions.prescriptionRequestsArchiveWatcher);
  const unarchive = useSave(Actions.prescriptionRequestsUnarchiveWatcher);
  const list = usePagedList({
    request: Actions.prescriptionRequestsListWatcher,
    query,
    pageOf: (reply) => reply.data,
    idOf: (row) => row.id,
    // Seeing the list changes the badges.
    onAnswer: (_, page) =>
      void (section === 'all' && page <= 2 && dispatch(quietly(Actions.prescriptionDashboardDataWatcher({})))),
  });

  const isPractitioner = list.firstAnswer?.data?.listType === 'prescriber';

  /** The server answers with the row as it is now. */
  const replaceRow = ({ data }: { data?: Partial<ElementOf<Row>> }) => {
    const changed = data?.element;
    if (changed) list.patch((row) => (sameId(row.id, changed.id) ? changed : row));
  };
  const confirmed = (question: string, save: typeof archive, then: typeof replaceRow) => (row: Row) =>
    askYesOrNo('Warning', question, () => save({ elementId: row.id }, then));

  const hasRequests = section === 'all' || section === 'archived';
  const taps: Record<RowAction, (row: Row) => void> = {
    details: (row) => details.open({ elementId: row.id, type: (hasRequests && row.prescription_type) || undefined }),
    rerequest: confirmed('Are you sure you want rerequest this prescription to the prescriber?', rerequest, replaceRow),
    recreate,
    edit,
    remind: confirmed(
      section === 'all'
        ? 'Are you sure you want to remind practitioner for the prescription payment?'
        : 'Are you sure you want reminder user for the prescription payment?',
      remind,
      replaceRow,
    ),
    pay: () => openRoute(Routes.PRESCRIPTION_CART),
    unarchive: confirmed('Are you sure you want unarchive this prescription request?', unarchive, () => {
      tellRoute(Routes.PRESCRIPTION_REQUESTS, { refreshList: true });
      list.reload();
    }),
    pdf: (row) => openRoute(Routes.PDF_VIEWER, { pdf: (section === 'fulfilled' ? row.pdf_url : row.pdf) ?? '' }),
  };

  function askToArchive(row: Row) {
    if (!isOn(row.allow_archive)) return warn('Sorry but you can not archive this prescription script.');
    confirmed('Are you sure you want archive this prescription request?', archive, () => {
      list.remove(({ id }) => sameId(id, row.id));
      list.reload();
    })(row);
  }

  return {
    list,
    isPractitioner,
    detailsSheet: details.sheet,
    openDetails: taps.details,
    askToArchive,
    buttonsOf: (row: Row) =>
      actionsOf(section, row, isPractitioner).map((action) => ({
        ...ACTIONS[action],
        onPress: () => taps[action](row),
      })),
  };
}

export type Section = ReturnType<typeof useSection>;
