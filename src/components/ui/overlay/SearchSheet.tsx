import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { size } from '@/constants';
import { FormButton } from '../buttons/FormButton';
import { InputText } from '../inputs/InputText';
import { Sheet } from './Sheet';

/** The state of a `SearchSheet`. `text` is the applied search, for the list's query; `typed` is what the field holds. */
export function useSearchSheet() {
  const [isOpen, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const [text, setText] = useState('');
  return { isOpen, typed, text, setTyped, setText, open: () => setOpen(true), close: () => setOpen(false) };
}

type Props = {
  search: Omit<ReturnType<typeof useSearchSheet>, 'setTyped'> & { setTyped: (text: string) => void };
  /** The label of the field. */
  label: string;
  closesOnBackdrop?: boolean;
  /** Runs when "Apply" or "Reset" leaves the text as it was. A changed text is a new query, which loads by itself. */
  reload?: () => void;
  /** Further filters, above the field, with what "Apply" and "Reset" do to them. */
  children?: ReactNode;
  onApply?: () => void;
  onReset?: () => void;
};

/** A search that starts at "Apply". Closing it keeps what was typed. */
export function SearchSheet({ search, label, closesOnBackdrop, reload, children, onApply, onReset }: Props) {
  function searchFor(text: string, changeFilters?: () => void) {
    search.close();
    search.setTyped(text);
    search.setText(text);
    changeFilters?.();
    if (text === search.text) reload?.();
  }
  const apply = () => searchFor(search.typed, onApply);

  return (
    <Sheet scrolls title="Search" visible={search.isOpen} onClose={search.close} closesOnBackdrop={closesOnBackdrop}>
      {children}
      <InputText
        label={label}
        // A field shows one line of its label: a longer one is repeated under it.
        title={label.length > 36 ? label : undefined}
        value={search.typed}
        onChangeText={search.setTyped}
        onSubmitEditing={apply}
        iconName="search"
        returnKeyType="search"
        autoCorrect={false}
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
      />
      <View style={styles.buttons}>
        <FormButton style={styles.button} click={apply}>
          Apply
        </FormButton>
        <FormButton style={styles.button} click={() => searchFor('', onReset)} outlined>
          Reset
        </FormButton>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: size(12, 20) },
  button: { flex: 1 },
});
