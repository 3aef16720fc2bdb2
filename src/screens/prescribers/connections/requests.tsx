import { BannerColor, Color, isOn } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import type { Control } from '../PartyCard';
import { ConnectionList, loadUserIfMissing, type RowChanges } from './ConnectionList';

function useAnswerControls() {
  const update = useSave(Actions.prescriberConnectRequestUpdateWatcher);
  return (row: ConnectRequestRecord, { remove }: RowChanges): (Control | false)[] => {
    const ask = (verb: 'accept' | 'reject') => () =>
      askYesOrNo('Update Request', `Are you sure you want to ${verb} this request?`, () =>
        update({ elementId: row.id, status: `${verb}ed` }, remove),
      );
    return [
      { label: 'Accept', icon: 'check-circle', color: BannerColor.success, onPress: ask('accept') },
      row.status === 'pending' && { label: 'Reject', icon: 'cancel', color: Color.ERROR, onPress: ask('reject') },
    ];
  };
}

export const PendingPrescriberConnectRequests = () => (
  <ConnectionList
    status="pending"
    searchLabel="Search Practitioner"
    emptyText="Currently no practitioner connection requests!"
    load={loadUserIfMissing}
    controlsOf={useAnswerControls()}
  />
);

export const RejectedPrescriberConnectRequests = () => (
  <ConnectionList
    status="rejected"
    searchLabel="Search Practitioner"
    emptyText="No rejected requests!"
    controlsOf={useAnswerControls()}
  />
);

export function PendingNonPrescriberConnectRequests() {
  const remind = useSave(Actions.prescriberConnectRequestReminderWatcher);

  const askToRemind = (row: ConnectRequestRecord, reload: () => void) =>
    askYesOrNo('', 'Are you sure you want to remind the prescriber for the request?', () =>
      remind({ elementId: row.id }, reload),
    );

  return (
    <ConnectionList
      status="pending"
      searchLabel="Search Prescriber"
      emptyText="Currently no prescriber connection requests!"
      controlsOf={(row, { reload }) => [
        isOn(row.allow_reminder) && {
          label: 'Remind',
          icon: 'notifications-active',
          onPress: () => askToRemind(row, reload),
        },
      ]}
    />
  );
}
