import { useState } from 'react';
import { FormPage, NoteBox, Screen, Toggle } from '@/components/ui';
import { isOn } from '@/constants';
import { Actions, dispatch, useSave } from '@/store';
import type { UserAnswer } from '@/store/accounts/types';

export function BookingOverlapToggle() {
  const [overlapBooking, setOverlapBooking] = useState(true);
  const update = useSave(Actions.updateBookingOverlapWatcher);
  const showStored = ({ data }: { data: UserAnswer }) => setOverlapBooking(isOn(data.user?.usr_overlap_booking));

  return (
    <Screen scrolls load={() => dispatch(Actions.getProfileWatcher({}, showStored))}>
      <FormPage action="Update" onSubmit={() => update({ overlap_booking: overlapBooking ? 1 : 0 }, showStored)}>
        <NoteBox>You can disable this option to not allow bookings to be overlapped.</NoteBox>
        <Toggle label="Allow Bookings to Overlap?" value={overlapBooking} onValueChange={setOverlapBooking} />
      </FormPage>
    </Screen>
  );
}
