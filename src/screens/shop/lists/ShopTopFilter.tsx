import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, Label, RadioRow, Ripple, Sheet, SheetHeading } from '@/components/ui';
import { Color, size } from '@/constants';
import { SORT_ORDERS } from './filters';
import { FilterSheet } from './FilterSheet';
import type { ProductList } from './useProductList';

/** "Sort By" and "Filter" above a product list, with their sheets. */
export function ShopTopFilter({ products }: { products: ProductList }) {
  const { draft, apply } = products;
  const [sheet, setSheet] = useState<'sort' | 'filter'>();
  const [markedOrder, setMarkedOrder] = useState(draft.sorting);

  function openSort() {
    setMarkedOrder(draft.sorting);
    setSheet('sort');
  }

  // However the sheet is closed, the marked order counts.
  function closeSort() {
    setSheet(undefined);
    if (markedOrder !== draft.sorting) apply({ sorting: markedOrder });
  }

  return (
    <View style={styles.bar}>
      <Action label="Sort By" icon="arrow-drop-down" onPress={openSort} />
      <View style={styles.divider} />
      <Action label="Filter" icon="tune" onPress={() => setSheet('filter')} />

      <Sheet
        label="Sort By"
        visible={sheet === 'sort'}
        onClose={closeSort}
        heading={<SheetHeading title="Sort By" onPress={closeSort} />}
      >
        <View role="radiogroup" style={styles.orders}>
          {SORT_ORDERS.map(({ id, title }) => (
            <RadioRow key={id} label={title} isChosen={id === markedOrder} onPress={() => setMarkedOrder(id)} />
          ))}
        </View>
      </Sheet>
      <FilterSheet visible={sheet === 'filter'} products={products} onClose={() => setSheet(undefined)} />
    </View>
  );
}

const Action = ({ label, icon, onPress }: { label: string; icon: IconName; onPress: () => void }) => (
  <Ripple onPress={onPress} style={styles.action}>
    <Label bolder color={Color.DARK_GREY} fontSize={size(15, 24)}>
      {label}
    </Label>
    <Icon name={icon} color={Color.PRIMARY_SHOP} size={size(20, 30)} />
  </Ripple>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: Color.DISABLE_COLOR },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: size(46, 68),
  },
  divider: { width: 1, marginVertical: size(10, 16), backgroundColor: Color.DISABLE_COLOR },
  orders: { paddingHorizontal: size(20, 40), paddingBottom: size(20, 40) },
});
