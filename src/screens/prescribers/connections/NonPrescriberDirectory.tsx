import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrescriberForwardConsentForm } from '@/components/chat/PrescriberForwardConsentForm';
import { chatParamsOf } from '@/components/prescribers/chatParams';
import { FormButton, Label } from '@/components/ui';
import { Color, type Id, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, useUser } from '@/store';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import type { Control } from '../PartyCard';
import { requestPrescriptionFrom } from '../standing';
import { ConnectionList, loadUserIfMissing } from './ConnectionList';

function load() {
  loadUserIfMissing();
  dispatch(Actions.prescriptionDashboardDataWatcher({}));
}

/** A practitioner's prescribers. */
export function NonPrescriberDirectory() {
  const ownId = useUser()?.usr_id;
  const [recipientId, setRecipientId] = useState<Id>();

  function controlsOf(row: ConnectRequestRecord): Control[] {
    const chat = chatParamsOf(row, ownId);
    return [
      { label: 'Chat', icon: 'chat', onPress: () => openRoute(Routes.PRESCRIBER_CHAT_SINGLE, chat) },
      {
        label: 'Create prescription',
        icon: 'medication',
        onPress: () => requestPrescriptionFrom(row.connect_other_prescriber_id, row),
      },
      { label: 'Forward consent form', icon: 'forward', onPress: () => setRecipientId(chat.elementId) },
      { label: 'Note', icon: 'info', onPress: () => showAlert('Note', 'Create prescription for this prescriber.') },
    ];
  }

  return (
    <ConnectionList
      status="accepted"
      searchLabel="Search Prescriber"
      emptyText="Please connect with prescribers!"
      showsHoliday
      load={load}
      controlsOf={controlsOf}
    >
      <FormButton
        outlined
        click={() => openRoute(Routes.PENDING_NON_PRESCRIBER_CONNECT_REQUESTS)}
        style={styles.button}
      >
        Pending Prescriber Requests
      </FormButton>
      <Label bolder role="heading" align="center" color={Color.BLACK} fontSize={size(18, 28)} mb={4}>
        Connected Prescribers
      </Label>
      <PrescriberForwardConsentForm
        showModal={recipientId !== undefined}
        prescriberId={recipientId}
        onClose={() => setRecipientId(undefined)}
      />
    </ConnectionList>
  );
}

const styles = StyleSheet.create({ button: { margin: size(12, 20), marginBottom: size(16, 26) } });
