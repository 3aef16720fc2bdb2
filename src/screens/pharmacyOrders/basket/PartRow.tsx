import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockText } from '@/components/checkout';
import { CheckBox, FormButton, Ripple } from '@/components/ui';
import { Color, isOn, size, TOUCH_TARGET } from '@/constants';
import { showAlert } from '@/services/alerts';
import { useMoney } from '@/store';
import type { PrescriptionCartSubItem } from '@/store/pharmacyOrders/types';
import { hasTickBox, kindOf } from '../paymentRules';

const explainUnpaid = () =>
  showAlert('Warning', 'Pay Prescriber before pharmacy payment is accepted.', [{ text: 'Ok' }]);

const GREYED = { backgroundColor: Color.DISABLE_COLOR, borderColor: Color.DISABLE_COLOR, textColor: Color.BLACK };
const DARK = { backgroundColor: Color.DARK_GREY, borderColor: Color.DARK_GREY };

type Props = {
  part: PrescriptionCartSubItem;
  /** False while anything in the basket is ticked. */
  showsPayButton: boolean;
  onPay: () => void;
  onToggle: () => void;
  onSeeItems: () => void;
};

/** The prescriber's fee, or the pharmacy's items, with the way to pay for it. */
export function PartRow({ part, showsPayButton, onPay, onToggle, onSeeItems }: Props) {
  const money = useMoney();
  const kind = kindOf(part);
  const isFee = kind === 'fee';
  const isPayable = isOn(part.allow_payment);
  const title = isFee ? 'PAY PRESCRIBER' : 'PAY PRESCRIPTION ITEMS';

  return (
    <View style={styles.row}>
      <View style={styles.tick}>
        {hasTickBox(part) && (
          <CheckBox
            label={title}
            isChecked={!!part.selectForCheckout}
            onClick={onToggle}
            checkBoxColor={Color.PRIMARY_SHOP}
            style={styles.box}
          />
        )}
      </View>
      <View style={styles.texts}>
        <BlockText color={Color.GREY} fontSize={size(12, 19)}>
          {title}
        </BlockText>
        <BlockText bolder color={Color.BLACK} fontSize={size(17, 27)}>
          {money(part.amount)}
        </BlockText>
        {!isFee && (
          <Ripple onPress={onSeeItems} hitSlop={8} style={styles.link}>
            <BlockText color={Color.PRIMARY_SHOP} fontSize={size(14, 21)} style={styles.underlined}>
              See All Items
            </BlockText>
          </Ripple>
        )}
      </View>
      <View style={styles.buttons}>
        {showsPayButton && isFee && <SmallButton click={onPay}>QUICK PAY</SmallButton>}
        {showsPayButton && kind === 'itemsAlone' && (
          <SmallButton click={onPay} {...(!isPayable && GREYED)}>
            PAY PHARMACY
          </SmallButton>
        )}
        {!isFee && !isPayable && (
          <SmallButton click={explainUnpaid} {...DARK}>
            UNPAID
          </SmallButton>
        )}
      </View>
    </View>
  );
}

const SmallButton = (button: ComponentProps<typeof FormButton>) => (
  <FormButton height={size(44, 56)} labelStyle={styles.buttonText} {...button} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: size(10, 18),
    paddingRight: size(14, 24),
    borderTopWidth: 1,
    borderColor: Color.DISABLE_COLOR,
  },
  tick: { width: size(TOUCH_TARGET, 76), alignItems: 'center' },
  box: { justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
  underlined: { textDecorationLine: 'underline' },
  buttons: { gap: size(6, 10) },
  buttonText: { fontFamily: 'ProductSans-Bold', fontSize: size(12, 19) },
});
