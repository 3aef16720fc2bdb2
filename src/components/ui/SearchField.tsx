import { StyleSheet } from 'react-native';
import { size } from '@/constants';
import { InputText } from './InputText';
import { useSearchWait } from './useSearchWait';

/** The field above a list that the server searches. `onSearch` is called once the typing has paused. */
export function SearchField({ label, onSearch }: { label: string; onSearch: (text: string) => void }) {
  return (
    <InputText
      label={label}
      iconName="search"
      returnKeyType="search"
      autoCorrect={false}
      fontSize={size(14, 24)}
      iconSize={size(25, 40)}
      onChangeText={useSearchWait(onSearch)}
      inputStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: size(12, 20), marginVertical: size(8, 12) } });
