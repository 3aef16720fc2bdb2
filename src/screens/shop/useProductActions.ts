/*
 * Offers the favourite and basket actions for a product, and tells other screens when a favourite
 * has changed. A change is put into an observable of this module once it has been saved, and the
 * hooks that subscribe pass it to their callbacks. The screens need not know of each other.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Id } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { observable } from '@/services/observable';
import { Actions, useSave } from '@/store';

export const openVerification = () => openRoute(Routes.DOCUMENTS_SUBMIT);

type FavouriteChange = { prd_id: Id; wishlist: boolean };
const lastChange = observable<FavouriteChange | undefined>(undefined);

/** Hears of every favourite that was added or removed, on whatever screen. */
export function useFavouriteChanges(follow: (change: FavouriteChange) => void) {
  // The value is undefined until the first change, but `toggleFavourite` sets an object before
  // subscribers hear of it. The effect event calls the newest `follow`, so one subscription lasts.
  const hear = useEffectEvent(() => follow(lastChange.get()!));
  useEffect(() => lastChange.subscribe(() => hear()), []);
}

export type ProductActions = ReturnType<typeof useProductActions>;

/** What can be done with a product wherever it shows. */
export function useProductActions() {
  const toggle = useSave(Actions.toggleProductIntoWishlistWatcher);
  const add = useSave(Actions.addCartWatcher);

  return {
    toggleFavourite(product_id: Id, isFavourite: boolean) {
      const question = isFavourite
        ? 'Are you sure you want to remove this product from your favourites?'
        : 'Are you sure you want to add this product to your favourites?';
      const status = isFavourite ? 'remove' : '';
      // `isFavourite` is the state before the change, so the announcement carries its opposite:
      // true sends a removal and then announces false.
      askYesOrNo('', question, () =>
        toggle({ product_id, status, 'request-from': 'app' }, () =>
          lastChange.set({ prd_id: product_id, wishlist: !isFavourite }),
        ),
      );
    },

    addToBasket(product: Id, quantity: number, onAdded: () => void) {
      add({ product, quantity, 'request-from': 'app' }, onAdded, ({ data }) => {
        if (data?.verification_required) openVerification();
      });
    },
  };
}
