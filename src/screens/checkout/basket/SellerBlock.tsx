import { StyleSheet, View } from 'react-native';
import { Block, BlockHeading, BlockText, RedNote } from '@/components/checkout';
import { QuantityStepper, ShopPicture } from '@/components/shop';
import { CheckBox, FormButton, Hr, Icon, IconButton, InputText } from '@/components/ui';
import { BannerColor, Color, type Id, joined, shortAmount, showMessage, size, twoDecimals } from '@/constants';
import { Actions, useMoney, useSave } from '@/store';
import {
  discountAmount,
  isTooMany,
  type Item,
  type Seller,
  totalDiscount,
  unitPrice,
  withQuantity,
} from './basketRules';

type Editing = { seller: Seller; onChange: (change: Partial<Seller>) => void };
type Removing = { onRemove: (itemId: Id) => void };

export function SellerBlock({
  isTicked,
  onToggle,
  ...props
}: Editing & Removing & { isTicked: boolean; onToggle: () => void }) {
  const { vendor, products } = props.seller;
  return (
    <Block label={vendor.vendor_name}>
      <CheckBox
        isChecked={isTicked}
        onClick={onToggle}
        checkBoxColor={Color.PRIMARY_SHOP}
        rightText="Tick to select"
        rightTextStyle={styles.tickText}
        style={styles.tick}
      />
      <View style={styles.row}>
        <Icon name="storefront" size={size(24, 36)} />
        <BlockHeading style={styles.fill}>{joined(' : ', 'SELLER', vendor.vendor_name)}</BlockHeading>
      </View>
      {products.map((item) => (
        <ItemRow key={item.crt_itm_id} item={item} {...props} />
      ))}
      <Hr />
      <Discount {...props} />
    </Block>
  );
}

function ItemRow({ seller, item, onChange, onRemove }: Editing & Removing & { item: Item }) {
  const money = useMoney();
  const name = item.product.prd_name;
  const quantity = Number(item.crt_itm_quantity);
  const discount = totalDiscount(seller, item);

  function setQuantity(next: number) {
    // A quantity that is too high already can still be lowered.
    if (next > quantity && isTooMany(item, next))
      showMessage('warn', 'Warning', `You can only add ${item.max_allowed_quantity} quantity to the cart!`);
    else onChange({ products: withQuantity(seller.products, item.crt_itm_id, next) });
  }

  return (
    <View role="group" aria-label={name} style={styles.item}>
      <ShopPicture uri={item.product.image_url} style={styles.picture} />
      <View style={styles.texts}>
        <BlockText>{name}</BlockText>
        <BlockText bolder color={Color.PRIMARY_SHOP}>
          {money(shortAmount(unitPrice(seller, item)))}
        </BlockText>
        {discount > 0 && (
          <BlockText color={BannerColor.success}>{`Discount: ${money(twoDecimals(discount))}`}</BlockText>
        )}
        {!!item.back_order_ship_date && (
          <RedNote>
            {`This product is currently out of stock, however you can order it on back order and it will be delivered on ${item.back_order_ship_date}`}
          </RedNote>
        )}
        <View style={styles.quantity}>
          <BlockText color={Color.GREY}>{'QTY: '}</BlockText>
          <QuantityStepper of={name} quantity={quantity} onChange={setQuantity} />
          <IconButton
            name="delete-outline"
            label={joined(' ', 'Delete', name)}
            color={Color.RED}
            size={size(24, 36)}
            onPress={() => onRemove(item.crt_itm_id)}
            style={styles.delete}
          />
        </View>
      </View>
    </View>
  );
}

function Discount({ seller, onChange }: Editing) {
  const money = useMoney();
  const { discountCode, vendor } = seller;

  const applyCode = useSave(Actions.applyDiscountCodeWatcher);
  function apply() {
    // A keyboard adds a blank after the word that it suggests.
    const code = discountCode.trim();
    applyCode({ discountCode: code, vendor_id: vendor.vendor_id }, ({ data }) =>
      onChange({ discountCode: code, discounts: data?.product_discounts ?? {} }),
    );
  }

  if (seller.discounts)
    return (
      <View style={styles.row}>
        <BlockText color={BannerColor.success} style={styles.fill}>
          {`The discount code ${discountCode} will save you ${money(twoDecimals(discountAmount(seller)))}`}
        </BlockText>
        <IconButton
          name="close"
          label="Remove the code"
          color={Color.RED}
          size={size(24, 36)}
          onPress={() => onChange({ discountCode: '', discounts: undefined })}
        />
      </View>
    );

  return (
    <View style={styles.row}>
      <InputText
        aria-label="Discount Code"
        placeholder="Discount Code"
        autoCapitalize="none"
        autoCorrect={false}
        fontSize={size(14, 24)}
        value={discountCode}
        onChangeText={(text) => onChange({ discountCode: text })}
        inputStyle={styles.code}
      />
      <FormButton outlined click={apply}>
        Apply
      </FormButton>
    </View>
  );
}

const PICTURE = size(72, 130);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(10, 14) },
  fill: { flex: 1 },
  tick: { marginVertical: -size(8, 4) },
  tickText: { color: Color.GREY, fontSize: size(14, 22) },
  item: {
    flexDirection: 'row',
    gap: size(12, 22),
    paddingTop: size(12, 18),
    borderTopWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: size(8, 12) },
  texts: { flex: 1, gap: size(4, 6) },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: size(4, 8) },
  delete: { marginLeft: 'auto' },
  code: { flex: 1, paddingTop: 0 },
});
