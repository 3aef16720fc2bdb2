import { StyleSheet, View } from 'react-native';
import { FormButton } from '@/components/ui';
import { size } from '@/constants';
import { openOutside } from '@/services/links';
import type { CalendarRecordDetails } from '@/store/calendar/types';

/** Both of a booking's forms, or neither. */
export function PdfButtons({ booking }: { booking: CalendarRecordDetails }) {
  const consentPdf = booking.consentFormRecord?.pdf;
  const medicalPdf = booking.client_medical_form_pdf;
  if (!consentPdf || !medicalPdf || booking.consent_form_record_client_name) return null;
  return (
    <View style={styles.row}>
      <FormButton outlined style={styles.button} click={() => openOutside(consentPdf)}>
        Consent Form
      </FormButton>
      <FormButton outlined style={styles.button} click={() => openOutside(medicalPdf)}>
        Medical Form
      </FormButton>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: size(12, 20) }, button: { flex: 1 } });
