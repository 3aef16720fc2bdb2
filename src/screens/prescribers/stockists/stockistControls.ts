import { isOn } from '@/constants';
import { showAlert } from '@/services/alerts';
import type { PharmacyLinkRecord } from '@/store/prescribers/types';
import type { Control } from '../PartyCard';

/** What a pharmacy's row offers in the state of its request. */
export function stockistControls(row: PharmacyLinkRecord, showDetails: () => void, remind: () => void): Control[] {
  const { vendor_request_status: status, rejection_note: note } = row;
  const controls: (Control | false)[] = [
    !status && { label: 'Details', icon: 'arrow-upward', onPress: showDetails },
    status === 'rejected' && { label: 'Details', icon: 'sync', onPress: showDetails },
    isOn(row.allow_reminder) && { label: 'Remind', icon: 'notifications-active', onPress: remind },
    status === 'rejected' && !!note && { label: 'Note', icon: 'visibility', onPress: () => showAlert('Note', note) },
    status === 'accepted' && { label: 'Details', icon: 'visibility', onPress: showDetails },
  ];
  return controls.filter((control) => control !== false);
}
