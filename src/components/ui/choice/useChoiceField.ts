import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, View, ViewProps, ViewStyle } from 'react-native';
import { showMessage } from '@/constants';
import { useSearchWait } from '../inputs/useSearchWait';
import type { Search } from './ChoiceList';

/** What `DropDownSelect` and `MultiSelectView` both take. */
export type ChoiceFieldProps<Item> = {
  items?: readonly Item[];
  /** The label of the closed field. */
  label?: string;
  /** Shows under the closed field. */
  error?: string | null;
  /** The heading of the sheet, and a second line under it. */
  title?: string;
  infomessage?: string;
  infoColor?: string;
  showSearch?: boolean;
  /** The server searches: called when the typing has paused. */
  onSearch?: (text: string) => void;
  onEndReached?: () => void;
  /** The first opening calls `onLoadData`, which fills `items` and then calls `done`. */
  dynamicLoadData?: boolean;
  onLoadData?: (done: () => void) => void;
  /** Every opening does. */
  loadsEachTime?: boolean;
  /** The server is searching, or loading the items anew. */
  isLoading?: boolean;
  /** Offered in the open sheet while it has no items and is not loading. */
  onRetry?: () => void;
  /** The items could not be loaded. The next opening calls `onLoadData` again. */
  hasFailed?: boolean;
  /** Without items, a tap shows `noItemsMessage` in the banner; with `showError` it calls `onShowError` instead. */
  noItemsMessage?: string;
  showError?: boolean;
  onShowError?: () => void;
  showNoResultFound?: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  ref?: Ref<View>;
};

const NO_ITEMS: readonly never[] = [];

/** When a field's sheet opens, its first load and its search. `onClosed` follows every closing by the user. */
export function useChoiceField<Item>(props: ChoiceFieldProps<Item>, onClosed: () => void, loadDelay = 0) {
  const { items = NO_ITEMS, onSearch } = props;
  const [isOpen, setOpen] = useState(false);
  const [firstLoad, setFirstLoad] = useState<'due' | 'arrived' | 'filled' | 'empty'>('due');
  const [searchValue, setSearchValue] = useState('');
  const searchSoon = useSearchWait(onSearch);
  if (props.hasFailed && firstLoad !== 'due' && !isOpen) setFirstLoad('due');
  const mustLoad = (!!props.dynamicLoadData || !!props.hasFailed || !!props.loadsEachTime) && firstLoad === 'due';
  const isLoading = isOpen && mustLoad;
  // A search that found nothing must not lock the user out of the box in which it can be changed.
  const hasNothing = items.length === 0 && searchValue === '';

  function tellOfNoItems() {
    if (props.showError) props.onShowError?.();
    else showMessage('warn', '', props.noItemsMessage || 'Items is not loaded yet. Please try again');
  }

  function close() {
    setOpen(false);
    onClosed();
  }

  function open() {
    if (props.loadsEachTime) setFirstLoad('due');
    else if (hasNothing && !mustLoad) return tellOfNoItems();
    setOpen(true);
  }

  const load = useEffectEvent(() => props.onLoadData?.(() => setFirstLoad('arrived')));
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => load(), loadDelay);
    return () => clearTimeout(timer);
  }, [isLoading, loadDelay]);

  const judge = useEffectEvent(() => {
    setFirstLoad(hasNothing ? 'empty' : 'filled');
    if (hasNothing) setOpen(false);
  });
  useEffect(() => {
    if (firstLoad !== 'arrived') return;
    // The loaded items come with a drawing that follows `done`; in a sheet with the one after that.
    const timer = setTimeout(() => judge());
    return () => clearTimeout(timer);
  }, [firstLoad]);
  const onLoadedNothing = useEffectEvent(tellOfNoItems);
  useEffect(() => {
    if (firstLoad === 'empty') onLoadedNothing();
  }, [firstLoad]);

  function onType(text: string) {
    setSearchValue(text);
    searchSoon(text);
  }
  const search: Search = onSearch ? { startText: searchValue, onType } : { noMatchText: 'No results found!' };

  return {
    open,
    forceOpen: () => setOpen(true),
    /** For the `ChoiceSheet`. */
    sheet: {
      visible: isOpen,
      onClose: close,
      items,
      isLoading: isLoading || props.isLoading,
      onRetry: props.onRetry,
      title: props.title,
      info: props.infomessage,
      infoColor: props.infoColor,
      search: props.showSearch ? search : undefined,
      emptyText: props.showNoResultFound ? 'No items found!' : undefined,
      onEndReached: props.onEndReached,
    },
  };
}
