import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { QuantityStepper } from '@/components/shop';
import { Heading, IconButton, Label, RoundButton } from '@/components/ui';
import { Color, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { useCurrency } from '@/store';
import { BACK_ORDER_NOTE, linePriceOf, type PrescriptionLineItem, type ProductPickerItem } from './products';

type Props = {
  lines: PrescriptionLineItem[];
  onChange: (lines: PrescriptionLineItem[]) => void;
  /** Opens the product picker. */
  onAdd: () => void;
  /** Stands under the product's line. */
  renderBelow?: (product: ProductPickerItem) => ReactNode;
  mayRemoveLast?: boolean;
  /** More lines may be on their way. */
  isLoading?: boolean;
};

/** The chosen products of a prescription form, with their quantities and prices. */
export function LineItems({ lines, onChange, onAdd, renderBelow, mayRemoveLast, isLoading }: Props) {
  const currency = useCurrency();
  const mayRemove = mayRemoveLast || lines.length > 1;

  const edit = (line: PrescriptionLineItem, change: Partial<PrescriptionLineItem>) =>
    onChange(lines.map((it) => (it === line ? { ...it, ...change } : it)));

  const askToRemove = (line: PrescriptionLineItem) =>
    showAlert('Warning', 'Are you sure you want to remove this product from the prescription?', [
      { text: 'No' },
      { text: 'Yes', onPress: () => onChange(lines.filter((it) => it !== line)) },
    ]);

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Heading mt={0} style={styles.fill}>
          Prescription Items
        </Heading>
        <RoundButton click={onAdd} labelStyle={styles.add}>
          Add Product
        </RoundButton>
      </View>
      {lines.map((line) => {
        const { id, title, back_order_ship_date } = line.product;
        return (
          <View key={id} role="listitem" aria-label={title} style={styles.line}>
            <Label bolder color={Color.DARK_GREY} fontSize={size(16, 26)}>
              {title}
            </Label>
            {!!back_order_ship_date && (
              <Label color={Color.COLOR2} fontSize={size(13, 20)}>{`${BACK_ORDER_NOTE} ${back_order_ship_date}`}</Label>
            )}
            <View style={styles.row}>
              <QuantityStepper of={title} quantity={line.quantity} onChange={(quantity) => edit(line, { quantity })} />
              <Label bolder align="right" color={Color.DARK_GREY} fontSize={size(16, 26)} style={styles.fill}>
                {linePriceOf(line, currency)}
              </Label>
              <IconButton
                name="delete-outline"
                label={`Remove ${title}`}
                color={mayRemove ? Color.ERROR : Color.BORDER_NEW}
                size={size(24, 36)}
                onPress={() => mayRemove && askToRemove(line)}
              />
            </View>
            {renderBelow?.(line.product)}
          </View>
        );
      })}
      {isLoading && <ActivityIndicator color={Color.PRIMARY} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: size(10, 16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8, 16) },
  fill: { flex: 1 },
  add: { fontSize: size(15, 22) },
  line: {
    gap: size(8, 12),
    padding: size(12, 20),
    borderWidth: 1,
    borderColor: Color.DISABLE_COLOR,
    borderRadius: size(12, 18),
  },
});
