import { useState, useSyncExternalStore } from 'react';
import { type Id, isOn, sameId } from '@/constants';
import { listOf, wasAbandoned } from '@/services/envelope';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import { Actions, dispatch, quietly, useReloadAfterFailure } from '@/store';
import type { BasketRecord } from '@/store/checkout/basketTypes';
import { asSaved, isTicked, type Seller, sellersOf, toggled } from './basketRules';

type Basket = { cartList: Seller[]; notes: string; storedNotes: string };

/** What was typed and applied outlives the screen: it stays until it is paid, or the user changes it. */
const held = observable<Basket>({ cartList: [], notes: '', storedNotes: '' });
onSignOut(() => held.set({ cartList: [], notes: '', storedNotes: '' }));

const change = (toNext: (basket: Basket) => Partial<Basket>) => held.set({ ...held.get(), ...toNext(held.get()) });

/** The basket on the screen. Each answer brings what is new, and leaves alone what the user has changed. */
export function useBasket() {
  const { cartList, notes } = useSyncExternalStore(held.subscribe, held.get);
  const [ticks, setTicks] = useState<Id[]>();
  const [allowNormalCheckout, setAllowNormalCheckout] = useState(false);
  const [status, setStatus] = useState<'refreshing' | 'settled' | 'failed'>('refreshing');
  // The first answer ticks all, so what is held from the last visit shows so too.
  const selectedItems = ticks ?? cartList.map(({ vendor }) => vendor.vendor_id);

  function take(basket: BasketRecord) {
    const { elements } = listOf(basket);
    const storedNotes = basket?.order_note ?? '';
    change((before) => ({
      cartList: sellersOf(elements, before.cartList),
      notes: before.notes === before.storedNotes ? storedNotes : before.notes,
      storedNotes,
    }));
    setTicks((old) => old ?? elements.map((group) => group.vendor.vendor_id));
    setAllowNormalCheckout(isOn(basket?.allowNormalCheckout));
    setStatus('settled');
  }

  function load() {
    setStatus('refreshing');
    return Actions.cartWatcher(
      { page: 1, limit: -1 },
      (reply) => take(reply.data),
      (failure) => failure.kind === 'replaced' || setStatus(wasAbandoned(failure) ? 'settled' : 'failed'),
    );
  }

  useReloadAfterFailure(() => dispatch(load()));

  return {
    cartList,
    selectedItems,
    notes,
    allowNormalCheckout,
    status,
    reload: () => dispatch(load()),
    /** The same after a payment, of which the user has been told already. */
    reloadQuietly: () => dispatch(quietly(load())),
    noteSaved: () =>
      change((saved) => ({
        cartList: saved.cartList.map((seller) => (isTicked(seller, selectedItems) ? asSaved(seller) : seller)),
        storedNotes: saved.notes,
      })),
    /** What is paid has left the basket. A code must not stay for the next purchase from the same seller. */
    dropTicked: () =>
      change((paid) => ({
        cartList: paid.cartList.filter((seller) => !isTicked(seller, selectedItems)),
        notes: paid.storedNotes,
      })),
    setNotes: (text: string) => change(() => ({ notes: text })),
    toggle: (seller: Seller) => setTicks(toggled(seller, selectedItems)),
    change: ({ vendor }: Seller, edit: Partial<Seller>) =>
      change((old) => ({
        cartList: old.cartList.map((it) => (sameId(it.vendor.vendor_id, vendor.vendor_id) ? { ...it, ...edit } : it)),
      })),
  };
}
