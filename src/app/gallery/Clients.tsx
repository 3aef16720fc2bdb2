import { useState } from 'react';
import { ClientBottomSearch } from '@/components/clients/ClientBottomSearch';
import { RoundButton } from '@/components/ui';
import type { Id } from '@/constants';
import { Example, useReports } from './Example';

/** Lists the clients of whoever is signed in. */
export function Clients() {
  return (
    <>
      <Picker name="All clients" />
      <Picker name="By e-mail" emails />
      <Picker name="By text message" emails number />
    </>
  );
}

function Picker({ name, ...flags }: { name: string; emails?: boolean; number?: boolean }) {
  const [isShown, setShown] = useState(false);
  const [clientId, setClientId] = useState<Id>('2');
  const [reported, report] = useReports();
  return (
    <Example title={name} reported={reported}>
      <RoundButton click={() => setShown(true)}>{name}</RoundButton>
      <ClientBottomSearch
        {...flags}
        visible={isShown}
        selectedItem={clientId}
        onDoneSelect={(client) => {
          setClientId(client.cl_dt_id);
          report(client.cl_dt_name ?? '');
        }}
        onDismiss={() => {
          setShown(false);
          report('dismissed');
        }}
      />
    </Example>
  );
}
