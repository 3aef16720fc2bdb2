import { StyleSheet, View } from 'react-native';
import { chatParamsOf } from '@/components/prescribers/chatParams';
import { FormButton, type SheetOption } from '@/components/ui';
import { isOn, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import type { PrescriberProfileRecord } from '@/store/prescribers/types';
import { APPLY_FIRST, hasNoLink, isConnected, openRegistration, requestPrescriptionFrom } from '../standing';

type Props = { profile: PrescriberProfileRecord; onRate: () => void; onConnect: () => void };

export function PractitionerButtons({ profile, onRate, onConnect }: Props) {
  const openChat = () => openRoute(Routes.PRESCRIBER_CHAT_SINGLE, chatParamsOf(profile));
  const row = [
    isOn(profile.user_allow_review) && { title: 'Submit Review', onPress: onRate },
    hasNoLink(profile) && { title: 'Request to Connect', onPress: onConnect },
    isOn(profile.allow_chat) && { title: 'Chat', onPress: openChat },
  ].filter((button) => button !== false);
  return (
    <Buttons
      row={row}
      onPrescription={isConnected(profile) ? () => requestPrescriptionFrom(profile.id, profile) : undefined}
    />
  );
}

export function OutsiderButtons({ hasApplied }: { hasApplied: boolean }) {
  const onPress = () =>
    hasApplied
      ? showAlert(
          'Warning',
          'You have already applied for your registration, so please wait while it is being processed!',
        )
      : showAlert('Warning', APPLY_FIRST, [{ text: 'Apply', onPress: openRegistration }]);
  return (
    <Buttons row={['Connect with me', 'Contact me'].map((title) => ({ title, onPress }))} onPrescription={onPress} />
  );
}

function Buttons({ row, onPrescription }: { row: SheetOption[]; onPrescription?: () => void }) {
  if (row.length === 0 && !onPrescription) return null;
  return (
    <View style={styles.buttons}>
      {row.map(({ title, onPress }) => (
        <FormButton key={title} outlined click={onPress} style={styles.inRow}>
          {title}
        </FormButton>
      ))}
      {onPrescription && (
        <FormButton click={onPrescription} style={styles.wide}>
          Create a Prescription
        </FormButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10, 16) },
  inRow: { flexGrow: 1 },
  wide: { width: '100%' },
});
