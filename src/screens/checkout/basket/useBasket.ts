import { useRef, useState } from 'react';
import { type Id, isOn, sameId } from '@/constants';
import { listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch } from '@/store';
import type { BasketRecord } from '@/store/checkout/basketTypes';
import { type Seller, sellersOf, toggled } from './basketRules';

/** The basket on the screen. Every answer replaces all of it, unsaved edits too; only the ticks last. */
export function useBasket() {
  const [cartList, setCartList] = useState<Seller[]>([]);
  const [selectedItems, setSelectedItems] = useState<Id[]>();
  const [notes, setNotes] = useState('');
  const [allowNormalCheckout, setAllowNormalCheckout] = useState(false);
  const [status, setStatus] = useState<'refreshing' | 'loadingMore' | 'settled' | 'failed'>('refreshing');
  const nextPage = useRef<number>(undefined);

  function load(page: number) {
    function take(basket: BasketRecord) {
      const { elements, total } = listOf(basket);
      nextPage.current = elements.length < total ? page + 1 : undefined;
      setCartList(sellersOf(elements));
      setSelectedItems((ticks) => ticks ?? elements.map((group) => group.vendor.vendor_id));
      setNotes(basket?.order_note ?? '');
      setAllowNormalCheckout(isOn(basket?.allowNormalCheckout));
      setStatus('settled');
    }
    setStatus(page === 1 ? 'refreshing' : 'loadingMore');
    dispatch(
      Actions.cartWatcher(
        { page, limit: -1 },
        (reply) => take(reply.data),
        (failure) => failure.kind === 'replaced' || setStatus(wasAbandoned(failure) || page > 1 ? 'settled' : 'failed'),
      ),
    );
  }

  const reload = () => load(1);

  return {
    cartList,
    selectedItems: selectedItems ?? [],
    notes,
    allowNormalCheckout,
    status,
    reload,
    loadMore() {
      if (nextPage.current && status === 'settled') load(nextPage.current);
    },
    setNotes,
    toggle: (seller: Seller) => setSelectedItems((ticks = []) => toggled(seller, ticks)),
    change: ({ vendor }: Seller, change: Partial<Seller>) =>
      setCartList((sellers) =>
        sellers.map((old) => (sameId(old.vendor.vendor_id, vendor.vendor_id) ? { ...old, ...change } : old)),
      ),
  };
}
