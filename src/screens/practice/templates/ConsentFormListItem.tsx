import { SwitchCard } from '@/components/ui';
import type { ConsentFormTemplateRecord } from '@/store/practice/templateTypes';

type Props = {
  consentForm: ConsentFormTemplateRecord;
  onEditClick: () => void;
  onRearrangeClick: () => void;
  onStatusChange: () => void;
};

/** The row of a consent-form template. */
export function ConsentFormListItem({ consentForm, onEditClick, onRearrangeClick, onStatusChange }: Props) {
  return (
    <SwitchCard
      name={consentForm.con_frm_name}
      isActive={consentForm.con_frm_status === 'active'}
      onOpen={onEditClick}
      action={{ icon: 'swap-vert', label: 'Rearrange', onPress: onRearrangeClick }}
      onSwitch={() => onStatusChange()}
    />
  );
}
