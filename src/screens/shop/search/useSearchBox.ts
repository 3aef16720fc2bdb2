import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Actions, dispatch } from '@/store';
import type { ShopSearchSuggestion } from '@/store/shop/types';

const SHORTEST_TEXT = 3;

export type SearchBox = ReturnType<typeof useSearchBox>;

/** The text of the shop's search field, and what the server suggests for it. */
export function useSearchBox() {
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  const [suggestions, setSuggestions] = useState<ShopSearchSuggestion[]>([]);
  const latestText = useRef('');

  function type(search: string) {
    setText(search);
    latestText.current = search;
    if (search.length < SHORTEST_TEXT) return setSuggestions([]);
    dispatch(
      Actions.shopSearchWatcher({ search, 'request-from-section': 'search-autocomplete' }, ({ data }) => {
        // A text that has been cut or cleared meanwhile sent no request that would replace this one.
        if (latestText.current === search) setSuggestions(Array.isArray(data) ? data : []);
      }),
    );
  }

  function close() {
    Keyboard.dismiss();
    setOpen(false);
    type('');
  }

  // A search can lead back to this screen, for another product or category, which the suggestions would then cover.
  const { params } = useRoute();
  const [lastParams, setLastParams] = useState(params);
  if (params !== lastParams) {
    setLastParams(params);
    setOpen(false);
    setText('');
    setSuggestions([]);
  }

  return { isOpen, text, suggestions, isAsking: text.length >= SHORTEST_TEXT, open: () => setOpen(true), type, close };
}
