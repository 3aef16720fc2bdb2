import { useState } from 'react';
import { FormPage, NoteBox, Screen, Toggle } from '@/components/ui';
import { isOn } from '@/constants';
import { Actions, useSave } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { useFreshProfile } from '@/store/accounts/useFreshProfile';

export function BookingOverlapToggle() {
  const [overlapBooking, setOverlapBooking] = useState(true);
  const update = useSave(Actions.updateBookingOverlapWatcher);
  const showStored = (user: UserRecord) => setOverlapBooking(isOn(user.usr_overlap_booking));
  const { load, isLoaded, hasFailed } = useFreshProfile(showStored);

  const save = () =>
    update({ overlap_booking: overlapBooking ? 1 : 0 }, ({ data }) => data.user && showStored(data.user));

  return (
    <Screen scrolls load={load} isFresh={isLoaded} hasFailed={hasFailed}>
      <FormPage action="Update" onSubmit={save}>
        <NoteBox>You can disable this option to not allow bookings to be overlapped.</NoteBox>
        <Toggle label="Allow Bookings to Overlap?" value={overlapBooking} onValueChange={setOverlapBooking} />
      </FormPage>
    </Screen>
  );
}
