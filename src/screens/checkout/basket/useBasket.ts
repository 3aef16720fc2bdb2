import { useState } from 'react';
import { type Id, isOn, sameId } from '@/constants';
import { listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, quietly, useReloadAfterFailure } from '@/store';
import type { BasketRecord } from '@/store/checkout/basketTypes';
import { isTicked, type Seller, sellersOf, toggled } from './basketRules';

/** The basket on the screen. Every answer replaces it, unsaved quantities too; only the ticks and the codes last. */
export function useBasket() {
  const [cartList, setCartList] = useState<Seller[]>([]);
  const [selectedItems, setSelectedItems] = useState<Id[]>();
  const [notes, setNotes] = useState('');
  const [allowNormalCheckout, setAllowNormalCheckout] = useState(false);
  const [status, setStatus] = useState<'refreshing' | 'settled' | 'failed'>('refreshing');

  function take(basket: BasketRecord, keepsNotes?: boolean) {
    const { elements } = listOf(basket);
    setCartList((before) => sellersOf(elements, before));
    setSelectedItems((ticks) => ticks ?? elements.map((group) => group.vendor.vendor_id));
    if (!keepsNotes) setNotes(basket?.order_note ?? '');
    setAllowNormalCheckout(isOn(basket?.allowNormalCheckout));
    setStatus('settled');
  }

  function load(keepsNotes?: boolean) {
    setStatus('refreshing');
    return Actions.cartWatcher(
      { page: 1, limit: -1 },
      (reply) => take(reply.data, keepsNotes),
      (failure) => failure.kind === 'replaced' || setStatus(wasAbandoned(failure) ? 'settled' : 'failed'),
    );
  }

  useReloadAfterFailure(() => dispatch(load(true)));

  return {
    cartList,
    selectedItems: selectedItems ?? [],
    notes,
    allowNormalCheckout,
    status,
    reload: () => dispatch(load()),
    /** The same after a payment, of which the user has been told already. */
    reloadQuietly: () => dispatch(quietly(load())),
    /** What is paid has left the basket. A code must not stay for the next purchase from the same seller. */
    dropTicked: () => setCartList((sellers) => sellers.filter((seller) => !isTicked(seller, selectedItems ?? []))),
    setNotes,
    toggle: (seller: Seller) => setSelectedItems((ticks = []) => toggled(seller, ticks)),
    change: ({ vendor }: Seller, change: Partial<Seller>) =>
      setCartList((sellers) =>
        sellers.map((old) => (sameId(old.vendor.vendor_id, vendor.vendor_id) ? { ...old, ...change } : old)),
      ),
  };
}
