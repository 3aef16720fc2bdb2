import { useState } from 'react';
import {
  Chips,
  DetailRow,
  DetailSheet,
  IconButton,
  RadioRow,
  SearchSheet,
  TileMenu,
  useSearchSheet,
} from '@/components/ui';
import { copyLink } from '@/services/copyLink';
import { Example, LONG_TEXT, useReports } from './Example';

const CARDS = ['VISA ending in 4242 expires on 08/2031', 'MASTER ending in 4444'];

export function Blocks() {
  const search = useSearchSheet();
  const [reloads, report] = useReports();
  const [deposit, setDeposit] = useState<{ name: string }>();
  const [emails, setEmails] = useState(['amy@example.com', 'bo@example.com', LONG_TEXT]);
  const [card, setCard] = useState(CARDS[0]);

  return (
    <>
      <Example title="Tile menu" reported={`Searching for "${search.text}" ${reloads}`}>
        <TileMenu
          tiles={[
            { label: 'Search', icon: 'search', onPress: search.open },
            {
              label: 'Details of a deposit',
              icon: 'description',
              badge: 0,
              onPress: () => setDeposit({ name: 'Amy' }),
            },
            { label: 'Copy link', icon: 'link', badge: 128, onPress: () => void copyLink('https://example.com/book') },
          ]}
        />
        <TileMenu wide tiles={[{ label: 'Prescription Basket', icon: 'shopping-cart', badge: 2, onPress() {} }]} />
      </Example>
      <Example title="Chips">
        <Chips items={emails} onRemove={(email) => setEmails(emails.filter((other) => other !== email))} />
      </Example>
      <Example title="Radio rows">
        {CARDS.map((text) => (
          <RadioRow key={text} label={text} isChosen={text === card} onPress={() => setCard(text)}>
            <IconButton name="delete-outline" label={`Delete ${text}`} />
          </RadioRow>
        ))}
      </Example>
      <SearchSheet
        search={search}
        label="Search by practitioner, prescriber or client's name or email"
        reload={() => report('reloaded')}
      />
      <DetailSheet record={deposit} title={({ name }) => name} onClose={() => setDeposit(undefined)}>
        {() => (
          <>
            <DetailRow label="Left to Pay : " hint="Amount left to pay on a day" value="£120.00" />
            <DetailRow label="Notes :" value={LONG_TEXT} />
            <DetailRow label="Consent Form PDF:" value="VIEW" onPress={() => {}} />
          </>
        )}
      </DetailSheet>
    </>
  );
}
