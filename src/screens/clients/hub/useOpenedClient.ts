import { useEffect, useEffectEvent, useState } from 'react';
import { GENERAL_CONSTANTS } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { useUser } from '@/store';
import { guardsClients } from '@/store/accounts/user';
import type { ClientDirectoryItem } from '@/store/clients/types';

/** `passed`: the password was right, and its sheet is on its way out. */
type View = 'password' | 'passed' | 'card' | 'email' | 'prescriber' | 'closed';

const CARD_DELAY = GENERAL_CONSTANTS.DROPDOWN_TIMING + 1000;

/** The client whose row was tapped, and which of the sheets shows. One value, so a password opens no other's card. */
export function useOpenedClient() {
  const needsPassword = guardsClients(useUser());
  const whileOnTop = useWhileOnTop();
  const [opened, setOpened] = useState<{ client: ClientDirectoryItem; view: View }>();
  const show = (view: View) => setOpened((old) => old && { ...old, view });

  const showCard = useEffectEvent(() => whileOnTop(() => show('card'))());
  useEffect(() => {
    if (opened?.view !== 'passed') return;
    const timer = setTimeout(() => showCard(), CARD_DELAY);
    return () => clearTimeout(timer);
  }, [opened]);

  return {
    ...opened,
    open: (client: ClientDirectoryItem) => setOpened({ client, view: needsPassword ? 'password' : 'card' }),
    show,
    close: () => show('closed'),
  };
}
