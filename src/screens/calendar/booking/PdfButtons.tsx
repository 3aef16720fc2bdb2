import { StyleSheet, View } from 'react-native';
import { FormButton } from '@/components/ui';
import { size } from '@/constants';
import { openOutside } from '@/services/links';
import type { CalendarRecordDetails } from '@/store/calendar/types';
import { filledPdfsOf } from './bookingValues';

export function PdfButtons({ booking }: { booking: CalendarRecordDetails }) {
  const pdfs = filledPdfsOf(booking);
  if (!pdfs) return null;
  return (
    <View style={styles.row}>
      <FormButton outlined style={styles.button} click={() => openOutside(pdfs.consentPdf)}>
        Consent Form
      </FormButton>
      <FormButton outlined style={styles.button} click={() => openOutside(pdfs.medicalPdf)}>
        Medical Form
      </FormButton>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: size(12, 20) }, button: { flex: 1 } });
