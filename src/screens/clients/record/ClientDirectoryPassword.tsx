import { useState } from 'react';
import { FormPage, NoteBox, Screen, Toggle } from '@/components/ui';
import { Actions, dispatch, useSave, useUser } from '@/store';
import { guardsClients } from '@/store/accounts/user';
import { useFreshProfile } from '@/store/accounts/useFreshProfile';

export function ClientDirectoryPassword() {
  const [isRequired, setRequired] = useState(guardsClients(useUser()));
  const saveSetting = useSave(Actions.updateClientDirectoryPasswordWatcher);
  const { load, isLoaded, hasFailed } = useFreshProfile((user) => setRequired(guardsClients(user)));

  const update = () =>
    saveSetting({ usr_use_password_for_directory: isRequired ? 1 : 0 }, ({ data }) => {
      if (data?.user) setRequired(guardsClients(data.user));
      dispatch(Actions.getProfileWatcher({}));
    });

  return (
    <Screen scrolls load={load} isFresh={isLoaded} hasFailed={hasFailed}>
      <FormPage action="Update" onSubmit={update}>
        <NoteBox>Enable this to use the account password when updating the client information.</NoteBox>
        <Toggle label="Require Password for Client Information?" value={isRequired} onValueChange={setRequired} />
      </FormPage>
    </Screen>
  );
}
