import { StyleSheet, View } from 'react-native';
import { Hr, Ripple } from '@/components/ui';
import { Color, isOn, size, TOUCH_TARGET } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { Failure } from '@/services/envelope';
import type { AddressType, UserAddressRecord } from '@/store/checkout/addressTypes';
import { Block, BlockHeading, BlockText } from './Block';

/** Opens the address picker when a checkout was refused for want of an address, and tells whether it did. */
export function askForAddressIfMissing({ data }: Failure) {
  if (!isOn(data?.no_address_found) && !isOn(data?.invalid_address)) return false;
  openRoute(Routes.SAVED_ADDRESSES, { selectedAddressId: 0, addressType: 'billing', onGoBack: undefined });
  return true;
}

type Props = Partial<Record<AddressType, UserAddressRecord | null>> & {
  /** The server has made it the default by then, so a screen that loads at each focus needs no word. */
  onPicked?: (type: AddressType, address: UserAddressRecord) => void;
};

/** A checkout's billing and delivery address, each with the way to the picker. */
export function AddressBlocks({ onPicked, ...addresses }: Props) {
  const change = (addressType: AddressType) =>
    openRoute(Routes.SAVED_ADDRESSES, {
      selectedAddressId: addresses[addressType]?.usr_adrs_id ?? 0,
      addressType,
      onGoBack: onPicked && ((address) => onPicked(addressType, address)),
    });

  const part = (type: AddressType, title: string) => (
    <View role="group" aria-label={title}>
      <View style={styles.top}>
        <BlockHeading>{title}</BlockHeading>
        <Ripple onPress={() => change(type)} style={styles.change}>
          <BlockText bolder color={Color.PRIMARY_SHOP}>
            CHANGE
          </BlockText>
        </Ripple>
      </View>
      <BlockText>{addresses[type]?.address_string}</BlockText>
    </View>
  );

  return (
    <Block>
      {part('billing', 'BILLING ADDRESS')}
      <Hr />
      {part('shipping', 'DELIVERY ADDRESS')}
    </Block>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: -size(10, 6) },
  change: { minHeight: TOUCH_TARGET, justifyContent: 'center', paddingLeft: size(16, 24) },
});
