import { useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { IconButton, InputText, Label, LetterIndex, LoadFailed, Sheet } from '@/components/ui';
import { Color, CommonStyle, Dimension, size } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { ProductRow } from './ProductRow';
import { holds, narrowed, newLineOf, type PrescriptionLineItem, type ProductPickerItem, toggled } from './products';

type Props = {
  visible: boolean;
  title: string;
  items: ProductPickerItem[];
  selectedItem: PrescriptionLineItem[];
  /** Without it one product is picked, and the close icon leaves the screen. */
  multiple?: boolean;
  /** With `multiple`, each tap changes the selection at once. Pass it back as `selectedItem`. */
  onChange: (lines: PrescriptionLineItem[]) => void;
  onDoneSelect: (lines: PrescriptionLineItem[]) => void;
  onDismiss: () => void;
  /** While it is empty, text and letters go to `onSearch`, at every key. Else they narrow the items at hand. */
  selectedPharmacy?: readonly unknown[];
  onSearch?: (text: string) => void;
  showLoader?: boolean;
  /** The items could not be loaded. */
  onRetry?: () => void;
  onEndReached?: () => void;
};

/** `among` names the items that were listed when it was made: other items show whole, but further ones join. */
const NO_SEARCH = { text: '', letter: '', among: '' };
const SEARCH_LASTS = 2000;

/** The sheet in which the prescription forms choose a pharmacy's products. It loads nothing itself. */
export function ProductListDropdown(props: Props) {
  const { visible, title, items, selectedItem, multiple, onDismiss, onSearch } = props;
  const [search, setSearch] = useState(NO_SEARCH);
  const [picked, setPicked] = useState<PrescriptionLineItem[]>([]);

  useEffect(() => {
    if (visible || !multiple) return;
    const timer = setTimeout(() => setSearch(NO_SEARCH), SEARCH_LASTS);
    return () => clearTimeout(timer);
  }, [visible, multiple]);

  const among = items.map(({ id }) => `${id},`).join('');
  const asksServer = !!onSearch && props.selectedPharmacy?.length === 0;
  const rows = !asksServer && among.startsWith(search.among) ? narrowed(items, search) : items;
  const marked = multiple ? selectedItem : picked;

  function searchFor(text: string, letter: string) {
    setSearch({ text, letter, among });
    if (asksServer) onSearch(text || letter);
  }

  const tap = (product: ProductPickerItem) =>
    multiple ? props.onChange(toggled(selectedItem, product)) : setPicked([newLineOf(product)]);

  // Without a product there is no form to go back to, unless the user asks for several more.
  const leave = multiple ? onDismiss : goBack;

  function finish() {
    if (!marked.length) return void (selectedItem.length > 0 && onDismiss());
    onDismiss();
    props.onDoneSelect(marked);
  }

  return (
    <Sheet
      label={title}
      visible={visible}
      onClose={selectedItem.length ? onDismiss : leave}
      closesOnBackdrop={selectedItem.length > 0}
      style={styles.sheet}
      heading={
        <View style={styles.heading}>
          <IconButton name="close" label="Close" size={size(24, 40)} onPress={leave} />
          <Label role="heading" bolder align="center" fontSize={size(17, 28)} style={styles.fill}>
            {title}
          </Label>
          <IconButton name="done" label="Done" size={size(24, 40)} onPress={finish} />
        </View>
      }
    >
      <InputText
        label="Search"
        iconName="search"
        returnKeyType="search"
        autoCorrect={false}
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
        value={search.text}
        onChangeText={(text) => searchFor(text, '')}
        inputStyle={styles.search}
      />
      {props.showLoader && <ActivityIndicator size="large" color={Color.PRIMARY} />}
      <View style={styles.body}>
        <View role={multiple ? 'group' : 'radiogroup'} style={styles.fill}>
          <FlatList
            data={rows}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <ProductRow
                product={item}
                role={multiple ? 'checkbox' : 'radio'}
                isMarked={holds(marked, item)}
                onPress={() => tap(item)}
              />
            )}
            onEndReached={() => rows.length > 0 && props.onEndReached?.()}
            onEndReachedThreshold={0.1}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.rows}
            ListEmptyComponent={
              props.showLoader ? null : props.onRetry ? (
                <LoadFailed onRetry={props.onRetry} />
              ) : (
                <View style={[CommonStyle.contentCenter, styles.empty]}>
                  <Label fontSize={size(18, 26)}>No product available!</Label>
                </View>
              )
            }
          />
        </View>
        <LetterIndex chosen={search.letter} onChoose={(letter) => searchFor('', letter)} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: Dimension.relativeHeight(90) },
  heading: { flexDirection: 'row', alignItems: 'center', padding: size(8, 16) },
  search: { marginHorizontal: size(16, 28), marginBottom: size(6, 10) },
  body: { flex: 1, flexDirection: 'row' },
  fill: { flex: 1 },
  rows: { paddingBottom: size(24, 36) },
  empty: { height: Dimension.relativeHeight(60) },
});
