import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { useMoney } from '@/store';
import type { PrescriptionProductLine } from '@/store/prescriptions/types';
import { BACK_ORDER_NOTE } from './products';

export type ProductTableLayout = {
  /** Adds the columns "Price" and "Directions". */
  isPriced?: boolean;
  notesBackOrders?: boolean;
};

type Props = ProductTableLayout & { products: PrescriptionProductLine[] };

const WIDTHS = [3, 2, 2.2, 3];

export function ProductTable({ products, isPriced, notesBackOrders }: Props) {
  const money = useMoney(' ');
  const count = isPriced ? 4 : 2;
  return (
    <View role="table">
      <Line isHead cells={['Product', 'Quantity', 'Price', 'Directions'].slice(0, count)} />
      {products.map(({ name, quantity, total_price, direction, back_order_ship_date: date }, index) => (
        <Line
          key={index}
          cells={[name, quantity, money(total_price), direction].slice(0, count)}
          note={notesBackOrders && date ? `${BACK_ORDER_NOTE} ${date}` : undefined}
        />
      ))}
    </View>
  );
}

type LineProps = { cells: (string | number | null | undefined)[]; isHead?: boolean; note?: string };

const Line = ({ cells, isHead, note }: LineProps) => (
  <View role="row" style={[styles.line, isHead && styles.head]}>
    <View style={styles.cells}>
      {cells.map((cell, column) => (
        <Label
          key={column}
          role={isHead ? 'columnheader' : 'cell'}
          bolder={isHead}
          color={Color.DARK_GREY}
          fontSize={size(13, 22)}
          style={{ flex: WIDTHS[column] }}
        >
          {cell}
        </Label>
      ))}
    </View>
    {!!note && (
      <Label color={Color.COLOR2} fontSize={size(12, 18)} mt={4}>
        {note}
      </Label>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { padding: size(10, 16), borderBottomWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
  head: { marginTop: size(14, 22), borderRadius: size(8, 12), backgroundColor: Color.MODAL_BACK_COLOR },
  cells: { flexDirection: 'row', gap: size(6, 12) },
});
