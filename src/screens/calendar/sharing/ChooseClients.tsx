import { useState } from 'react';
import { ClientBottomSearch } from '@/components/clients/ClientBottomSearch';
import { Chips, FormButton, InputText } from '@/components/ui';
import { size } from '@/constants';
import type { Recipients } from './useRecipients';

type Props = { by: 'email' | 'text'; recipients: Recipients };

/** The step in which clients are picked one by one. */
export function ChooseClients({ by, recipients }: Props) {
  const [isSearching, setSearching] = useState(false);
  const isEmail = by === 'email';
  return (
    <>
      <InputText
        label={isEmail ? 'Search Client' : 'Select Client'}
        value=""
        editable={false}
        iconName="search"
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
        onPress={() => setSearching(true)}
      />
      <Chips items={recipients.chosen} onRemove={recipients.remove} />
      <FormButton click={recipients.send}>Send</FormButton>
      <ClientBottomSearch
        visible={isSearching}
        emails={isEmail}
        number={!isEmail}
        onDoneSelect={(client) => recipients.add(isEmail ? client.cl_dt_email : client.formatted_phone_no)}
        onDismiss={() => setSearching(false)}
      />
    </>
  );
}
