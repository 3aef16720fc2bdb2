import { useState } from 'react';
import { FormPage, NoteBox, Screen, Toggle } from '@/components/ui';
import { isOn } from '@/constants';
import type { ResponseEnvelope } from '@/services/envelope';
import { Actions, dispatch, useSave, useUser } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { guardsClients } from '@/store/accounts/user';

export function ClientDirectoryPassword() {
  const [isRequired, setRequired] = useState(guardsClients(useUser()));
  const saveSetting = useSave(Actions.updateClientDirectoryPasswordWatcher);

  function show({ data }: ResponseEnvelope<{ user?: UserRecord | null }>) {
    if (data?.user) setRequired(isOn(data.user.usr_use_password_for_directory));
  }

  const update = () =>
    saveSetting({ usr_use_password_for_directory: isRequired ? 1 : 0 }, (reply) => {
      show(reply);
      dispatch(Actions.getProfileWatcher({}));
    });

  return (
    <Screen scrolls load={() => dispatch(Actions.getProfileWatcher({}, show))}>
      <FormPage action="Update" onSubmit={update}>
        <NoteBox>Enable this to use the account password when updating the client information.</NoteBox>
        <Toggle label="Require Password for Client Information?" value={isRequired} onValueChange={setRequired} />
      </FormPage>
    </Screen>
  );
}
