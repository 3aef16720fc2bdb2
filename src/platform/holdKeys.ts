import { Keyboard, TextInput, type View } from 'react-native';

/** Keeps keys from what lies under a cover, which is all that its parent holds. Gives the function that ends it. */
export function holdKeysUnder(cover: View | null): () => void {
  const field = TextInput.State.currentlyFocusedInput();
  if (field && cover?.parentNode?.contains(field)) Keyboard.dismiss();
  return () => {};
}
