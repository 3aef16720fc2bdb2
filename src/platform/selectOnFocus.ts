import type { TextInputProps } from 'react-native';

type Events = Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'>;

/** Props of a text field whose text gives way to what is typed. */
export const selectOnFocus = (onFocus: Events['onFocus']): Events => ({ selectTextOnFocus: true, onFocus });
