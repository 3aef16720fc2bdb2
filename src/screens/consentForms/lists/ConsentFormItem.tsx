/*
 * Turns one filled consent form into a card, with date and form names on the left, client and
 * clinic on the right. The data type decides both what a tap on the card does and which action
 * button it carries.
 */
import { FilledFormCard } from '@/components/consentForms/FilledFormCard';
import { joined } from '@/constants';
import type { FilledConsentFormListItem } from '@/store/consentForms/types';

type Props = {
  consentForm: FilledConsentFormListItem;
  /** A form that was sent to its client cannot be opened, only resent. */
  dataType?: 'forwarded';
  /**
   * Removes the action button only; a tap on the card still calls onEditClick.
   */
  showNoAction?: boolean;
  onEditClick?: () => void;
  onClickMore?: () => void;
  onResendEmail?: () => void;
};

export function ConsentFormItem({
  consentForm,
  dataType,
  showNoAction,
  onEditClick,
  onClickMore,
  onResendEmail,
}: Props) {
  const { date, cfr_form_names, client_name, clinic_name } = consentForm;
  const isSent = dataType === 'forwarded';
  const name = joined(', ', client_name, date);
  // The label names the client and date so that the buttons of different cards can be told apart.
  // Both variants are built from the same name, and showNoAction discards the result below.
  const action = isSent
    ? ({ icon: 'forward-to-inbox', label: `Resend to ${name}`, onPress: onResendEmail } as const)
    : ({ icon: 'more-vert', label: `Options for ${name}`, onPress: onClickMore } as const);

  return (
    <FilledFormCard
      left={[date, cfr_form_names?.join(', ')]}
      right={[client_name, clinic_name]}
      onPress={isSent ? undefined : onEditClick}
      action={showNoAction ? undefined : action}
    />
  );
}
