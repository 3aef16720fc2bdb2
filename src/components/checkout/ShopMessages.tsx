import { useUser } from '@/store';
import { Block, RedNote } from './Block';

/** What the shop has to tell this user before a purchase, if anything. */
export function ShopMessages() {
  const messages = useUser()?.shop_info_messages;
  if (!Array.isArray(messages) || messages.length === 0) return null;
  return (
    <Block>
      <RedNote>{messages.join('\n')}</RedNote>
    </Block>
  );
}
