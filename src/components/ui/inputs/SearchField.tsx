import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { size } from '@/constants';
import { InputText } from './InputText';
import { useSearchWait } from './useSearchWait';

type Props = {
  label: string;
  onSearch: (text: string) => void;
  /** What the field holds at first. */
  startText?: string;
  /** False calls `onSearch` at every key. */
  waits?: boolean;
};

/** The field above a list that the server searches. `onSearch` is called once the typing has paused. */
export function SearchField({ label, onSearch, startText = '', waits = true }: Props) {
  const [text, setText] = useState(startText);
  const searchSoon = useSearchWait(onSearch);

  function type(typed: string) {
    setText(typed);
    (waits ? searchSoon : onSearch)(typed);
  }

  return (
    <InputText
      label={label}
      iconName="search"
      returnKeyType="search"
      autoCorrect={false}
      fontSize={size(14, 24)}
      iconSize={size(25, 40)}
      value={text}
      onChangeText={type}
      inputStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: size(12, 20), marginVertical: size(8, 12) } });
