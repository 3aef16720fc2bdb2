/*
 * Edits the product list's filters in a sheet. The draft lives in the products object, so ticks
 * and amounts go straight there through change, and only the error message is local. Nothing is
 * applied until Apply or Reset is pressed.
 */
import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Stars } from '@/components/reviews';
import { CheckBox, FieldError, FormButton, InputText, Label, Sheet } from '@/components/ui';
import { Color, sameId, size } from '@/constants';
import { useCurrency } from '@/store';
import { afterReset, bandOnWire, hasCustomRange, holds, rangeErrorOf, toggled } from './filters';
import type { ProductList } from './useProductList';

type Props = { visible: boolean; products: ProductList; onClose: () => void };

export function FilterSheet({ visible, products, onClose }: Props) {
  const { draft, change, sellers, bands } = products;
  const currency = useCurrency();
  const [error, setError] = useState('');

  // Clears the error so that the sheet does not reopen with an old message. It does not touch the
  // draft.
  function close() {
    setError('');
    onClose();
  }

  // Hands the reset filters to apply directly, because the draft held by this render is still the
  // old one.
  function reset() {
    close();
    products.apply(afterReset(draft));
  }

  // A range error keeps the sheet open and the filters unapplied. Otherwise the sheet closes, and
  // the filters are applied only if something was touched, so pressing Apply on an unchanged sheet
  // just closes it.
  function apply() {
    if (rangeErrorOf(draft)) return setError(rangeErrorOf(draft));
    close();
    if (products.isTouched) products.apply();
  }

  // A plain function called for its element, not a component. A component declared in here would
  // be a new type on each render, which would remount the input and lose focus while typing. The
  // computed key lets one body write either bound.
  const bound = (name: 'min_price' | 'max_price', label: string) => (
    <InputText
      label={label}
      isAmount
      value={draft[name]}
      onChangeText={(text) => change({ [name]: text })}
      fontSize={size(14, 22)}
      inputStyle={styles.half}
    />
  );

  // Sellers and ratings are lists, so their ticks toggle independently. The draft holds a single
  // price id, so choosing a band replaces the previous one. The two amount fields appear only when
  // the draft calls for a custom range.
  return (
    <Sheet title="Filters" visible={visible} onClose={close}>
      <FieldError error={error} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Title text="Sellers" />
        {sellers.map(({ vnd_id, vnd_name }) => (
          <Tick
            key={vnd_id}
            rightText={vnd_name}
            isChecked={holds(draft.vendors, vnd_id)}
            onClick={() => change({ vendors: toggled(draft.vendors, vnd_id) })}
          />
        ))}

        <Title text={`Pricing (${currency})`} />
        {bands.map((band) => (
          <Tick
            key={band.id}
            rightText={band.title}
            isChecked={sameId(band.id, draft.price)}
            onClick={() => change(bandOnWire(band))}
          />
        ))}
        {hasCustomRange(draft) && (
          <View style={[styles.pair, styles.range]}>
            {bound('min_price', 'Min Price')}
            <Label color={Color.GREY}>-</Label>
            {bound('max_price', 'Max Price')}
          </View>
        )}

        <Title text="Ratings" />
        {[5, 4, 3, 2, 1].map((stars) => (
          <Tick
            key={stars}
            label={`${stars} out of 5 stars`}
            rightTextView={
              <View style={styles.stars}>
                <Stars rating={stars} starSize={size(22, 32)} />
              </View>
            }
            isChecked={draft.ratings.includes(stars)}
            onClick={() => change({ ratings: toggled(draft.ratings, stars) })}
          />
        ))}
      </ScrollView>
      <View style={[styles.pair, styles.buttons]}>
        <FormButton outlined click={reset} style={styles.half}>
          RESET
        </FormButton>
        <FormButton click={apply} style={styles.half}>
          APPLY
        </FormButton>
      </View>
    </Sheet>
  );
}

const Title = ({ text }: { text: string }) => (
  <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(16, 25)} mt={size(12, 20)} mb={2}>
    {text}
  </Label>
);

/**
 * The caller's props are spread last and so override these defaults.
 */
const Tick = (box: ComponentProps<typeof CheckBox>) => (
  <CheckBox
    checkedCheckBoxColor={Color.PRIMARY_SHOP}
    uncheckedCheckBoxColor={Color.GREY}
    rightTextStyle={styles.tickText}
    {...box}
  />
);

const SIDE = size(20, 40);

/**
 * The half style gives each of its pair an equal share of the row, for the amount fields as well
 * as for the buttons.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE },
  tickText: { color: Color.DARK_GREY, fontSize: size(15, 24) },
  stars: { marginLeft: 10 },
  pair: { flexDirection: 'row', alignItems: 'center', gap: size(12, 20) },
  range: { marginTop: size(4, 12) },
  half: { flex: 1 },
  buttons: {
    paddingHorizontal: SIDE,
    paddingVertical: size(12, 24),
    borderTopWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
});
