import { StyleSheet } from 'react-native';
import { chatParamsOf } from '@/components/prescribers/chatParams';
import { CountBadge, FormButton, TourContainer, TourStep } from '@/components/ui';
import { size } from '@/constants';
import { openRoute, reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { Actions, dispatch, useSave, useStore, useUser } from '@/store';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import type { Control } from '../PartyCard';
import { ConnectionList, type RowChanges } from './ConnectionList';

const loadCounts = () => void dispatch(Actions.prescriptionDashboardDataWatcher({}));

/** A prescriber's practitioners. */
export function PrescriberDirectory() {
  const ownId = useUser()?.usr_id;
  const archive = useSave(Actions.prescriberConnectRequestArchiveWatcher);

  const controlsOf = (row: ConnectRequestRecord, { remove }: RowChanges): Control[] => [
    { label: 'Chat', icon: 'chat', onPress: () => openRoute(Routes.PRESCRIBER_CHAT_SINGLE, chatParamsOf(row, ownId)) },
    {
      label: 'Consent forms',
      icon: 'work',
      onPress: () =>
        openRoute(Routes.PRESCRIBER_ATTACHED_CONSENT_FORMS, {
          behalfUserId: row.request_user_id,
          behalfUserName: row.name,
        }),
    },
    // Here `behalfUserId` is the record id.
    {
      label: 'Create prescription',
      icon: 'medication',
      onPress: () => reopenRoute(Routes.CREATE_PRESCRIPTION_REQUEST, { behalfUserId: row.connect_other_prescriber_id }),
    },
    { label: 'Note', icon: 'info', onPress: () => showAlert('Note', 'Create prescription for this practitioner.') },
    {
      label: 'Archive',
      icon: 'archive',
      onPress: () =>
        askYesOrNo('Warning', 'Are you sure you want to archive this practitioner?', () =>
          archive({ elementId: row.requester_id }, remove),
        ),
    },
  ];

  return (
    <ConnectionList
      status="accepted"
      searchLabel="Search Practitioner"
      emptyText="Please connect with prescribers!"
      showsTotal
      load={loadCounts}
      controlsOf={controlsOf}
    >
      <RequestButtons />
    </ConnectionList>
  );
}

function RequestButtons() {
  const waiting = useStore((state) => state.prescriberReducer.prescriberNotificationData?.connectRequestsCount) || 0;
  return (
    <TourContainer runsOnceAs="PrescriberDirectory" style={styles.buttons}>
      <TourStep
        name="hello2"
        order={2}
        text="Here you can see the requests of the practitioners that you have rejected!"
        style={styles.half}
      >
        <FormButton
          outlined
          labelStyle={styles.label}
          click={() => openRoute(Routes.REJECTED_PRESCRIBER_CONNECT_REQUESTS)}
        >
          Rejected Requests
        </FormButton>
      </TourStep>
      <TourStep
        name="hello"
        order={1}
        text="Here you can see the pending requests received from the practitioners who wants to connect with you!"
        style={styles.half}
      >
        <FormButton
          outlined
          label={`Pending Requests, ${waiting} waiting`}
          labelStyle={styles.label}
          click={() => openRoute(Routes.PENDING_PRESCRIBER_CONNECT_REQUESTS)}
        >
          Pending Requests
        </FormButton>
        <CountBadge count={waiting} />
      </TourStep>
    </TourContainer>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: size(10, 16), margin: size(12, 20), marginBottom: size(6, 10) },
  half: { flex: 1 },
  label: { fontFamily: 'ProductSans-Bold', fontSize: size(14, 24) },
});
