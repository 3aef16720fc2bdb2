import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, FormPage, Heading, phoneCountryOf, Screen, useForm } from '@/components/ui';
import { Color, isOn, size } from '@/constants';
import { goBack } from '@/navigation/openRoute';
import { Actions, useSave, useUser } from '@/store';
import type { AddressBookRecord, UserAddressRecord } from '@/store/checkout/addressTypes';
import { billingChecks, shippingChecks } from './addressChecks';
import { AddressFields } from './AddressFields';
import { addressValuesOf, blankAddress, type County, defaultAddressOnWire } from './addressValues';
import { useAddressBook } from './useAddressBook';

const IN_BANNER = { banner: 'Validation' };

/** The default billing and shipping address, edited on one page. */
export function Addresses() {
  const ownPhone = useUser()?.usr_phone_no ?? '';
  const book = useAddressBook();
  const billing = useForm(blankAddress(phoneCountryOf()));
  const shipping = useForm(blankAddress(phoneCountryOf()));
  const [isSame, setSame] = useState(true);
  const updateAddress = useSave(Actions.updateAddressWatcher);

  function updateDetails(record: AddressBookRecord, counties: County[]) {
    const valuesOf = (address: UserAddressRecord) =>
      addressValuesOf({ ...address, usr_adrs_phone_no: address.usr_adrs_phone_no || ownPhone }, counties, 'value');
    if (isOn(record.billing_address_exists) && record.billing) {
      billing.fill(valuesOf(record.billing));
      setSame(isOn(record.shipping_same_as_billing));
    }
    if (isOn(record.shipping_address_exists) && record.shipping) shipping.fill(valuesOf(record.shipping));
  }

  const load = () =>
    book.fetchStateList((counties) => book.fetchAddresses((record) => updateDetails(record, counties)));

  function submitAddresses() {
    // Else new addresses would be made beside those that are still on their way.
    if (!book.record) return;
    if (!billing.passes(billingChecks, IN_BANNER)) return;
    if (!isSame && !shipping.passes(shippingChecks, IN_BANNER)) return;
    updateAddress(
      {
        billing_address: defaultAddressOnWire(billing.read(), book.record.billing),
        shipping_address: defaultAddressOnWire(shipping.read(), book.record.shipping),
        'shipping-same-as-billing': isSame ? 1 : 0,
        'request-from': 'app',
      },
      goBack,
    );
  }

  return (
    <Screen scrolls load={load} isFresh={!!book.record}>
      <FormPage action="UPDATE ADDRESSES" onSubmit={submitAddresses}>
        <View role="group" aria-label="Billing" style={styles.part}>
          <Heading>Billing Address</Heading>
          <AddressFields form={billing} counties={book.stateList} />
        </View>
        <View role="group" aria-label="Shipping" style={styles.part}>
          <View>
            <Heading mb={size(2, 10)}>Shiping Address</Heading>
            <CheckBox
              isChecked={isSame}
              onClick={() => setSame(!isSame)}
              checkBoxColor={Color.PRIMARY_SHOP}
              rightText="Shipping Same as Billing"
              rightTextStyle={styles.same}
            />
          </View>
          {!isSame && (
            <AddressFields form={shipping} counties={book.stateList} cityLabel="City" postcodeLabel="Full Post Code" />
          )}
        </View>
      </FormPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  part: { gap: size(14, 24) },
  same: { color: Color.DARK_GREY, fontSize: size(15, 24) },
});
