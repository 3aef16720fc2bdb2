import { StyleSheet, View } from 'react-native';
import { askToResendFormLink } from '@/components/deposits/resendLink';
import { discountOf } from '@/components/treatments/amounts';
import { DetailRow, IconButton, Label } from '@/components/ui';
import { Color, known, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useMoney, useSave } from '@/store';
import type { CalendarRecordDetails } from '@/store/calendar/types';
import { useSuccessLine } from '../messageLine';
import { ModalPage } from '../ModalPage';
import { PdfButtons } from './PdfButtons';

const NONE = 'N/A';

export function BookingView({ booking, onBack }: { booking: CalendarRecordDetails; onBack: () => void }) {
  const money = useMoney(' ');
  const [successLine, showSuccess] = useSuccessLine();
  const sendAftercare = useSave(Actions.sendConsentFormAftercaresWatcher);
  const record = booking.consentFormRecord;
  if (!record) return null;

  const { elementId, discount_perc } = record;
  const discount = discount_perc ?? 0;
  const isPercentage = discountOf(record).discountType === '%';
  const aftercare = (booking.aftercare_documents ?? []).map((document) => document.aftcr_dc_name);

  const resendFillConsentForm = () => askToResendFormLink(elementId, { from: 'calendar', onSent: showSuccess });

  const resendAftercareDocs = () =>
    askYesOrNo('Resend Link', 'Are you sure you want to send aftercare to the client?', () =>
      sendAftercare({ elementId }, ({ message }) => showSuccess(message)),
    );

  return (
    <ModalPage title="View Booking" message={successLine} onBack={onBack}>
      <View>
        <DetailRow label="Client:" value={record.client_name} />
        <DetailRow label="Email:" value={record.client_email} />
        <DetailRow label="Mobile No." value={record.client_mobile ? record.formatted_phone_no : NONE} />
        <DetailRow label="Clinic:" value={record.clinic_name} />
        <DetailRow label="Start Time:" value={booking.readable_start} />
        <DetailRow label="End Time:" value={booking.readable_end} />
        <ResendRow
          label="Consent Forms:"
          value={(record.form_types ?? []).map((template) => template.name).join(', ')}
          action="Resend consent forms"
          onResend={record.deposit_status === 'pending' ? resendFillConsentForm : undefined}
        />
        <ResendRow
          label="Aftercare"
          value={aftercare.join(', ') || NONE}
          action="Resend aftercare"
          onResend={aftercare.length ? resendAftercareDocs : undefined}
        />
        <DetailRow label="Treatments" value={record.treatment_names} />
        <DetailRow label="Treatment Price" value={money(record.total_amount)} />
        <DetailRow label="Discount" value={isPercentage ? known`${discount} %` : money(discount)} />
        <DetailRow label="Deposit" value={money(record.deposit_amount)} />
        <DetailRow label="Left to Pay" value={money(record.due_amount)} />
        <DetailRow label="Notes:" value={record.notes || NONE} />
      </View>
      <PdfButtons booking={booking} />
    </ModalPage>
  );
}

type RowProps = { label: string; value: string; action: string; onResend?: () => void };

function ResendRow({ label, value, action, onResend }: RowProps) {
  if (!onResend) return <DetailRow label={label} value={value} />;
  return (
    <DetailRow label={label}>
      <View style={styles.value}>
        <Label bolder align="right" color={Color.DARK_GREY} fontSize={size(15, 24)} style={styles.text}>
          {value}
        </Label>
        <IconButton
          name="forward-to-inbox"
          label={action}
          size={size(22, 36)}
          onPress={onResend}
          style={styles.resend}
        />
      </View>
    </DetailRow>
  );
}

const styles = StyleSheet.create({
  value: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: size(0, 12) },
  text: { flex: 1 },
  // It takes taps over the row's whole height, and does not make it higher.
  resend: { marginVertical: -12, alignItems: 'flex-end' },
});
