import { useState } from 'react';
import { BlockPage } from '@/components/checkout';
import { BottomSheet, FormButton, IconButton, Screen } from '@/components/ui';
import { Color, isOn, joined, size } from '@/constants';
import { Actions, useSave } from '@/store';
import type { AddressType, UserAddressRecord } from '@/store/checkout/addressTypes';
import { AddressRows } from './AddressRows';
import { AddressSheet, useAddressSheet } from './AddressSheet';
import { useAddressBook } from './useAddressBook';

const tagsOf = (address: UserAddressRecord) => [
  ...(isOn(address.usr_adrs_is_billing) ? ['Billing'] : []),
  ...(isOn(address.usr_adrs_is_shipping) ? ['Shipping'] : []),
];

export function AddressList() {
  const book = useAddressBook();
  const sheet = useAddressSheet(book.stateList);
  const [showsMenu, setShowsMenu] = useState(false);
  const setDefaultAddress = useSave(Actions.setDefaultAddressWatcher);
  const removeAddress = useSave(Actions.removeAddressWatcher);
  const address_id = sheet.chosen?.usr_adrs_id ?? 0;

  const reload = () => book.fetchAddresses();
  const setAsDefault = (address_type: AddressType) => setDefaultAddress({ address_id, address_type }, reload);

  function openMenu(address: UserAddressRecord) {
    sheet.selectAddress(address);
    setShowsMenu(true);
  }

  return (
    <Screen scrolls load={() => book.fetchStateList(reload)}>
      <BlockPage>
        <FormButton click={sheet.add}>ADD NEW ADDRESS</FormButton>
        <AddressRows
          addresses={book.addressList}
          tagsOf={tagsOf}
          controlOf={(address) => (
            <IconButton
              name="more-vert"
              label={joined(' ', 'Options for', address.usr_adrs_name)}
              size={size(24, 36)}
              onPress={() => openMenu(address)}
            />
          )}
        />
      </BlockPage>
      <BottomSheet
        visible={showsMenu}
        onDismiss={() => setShowsMenu(false)}
        options={[
          { title: 'Set as shipping address', onPress: () => setAsDefault('shipping') },
          { title: 'Set as billing address', onPress: () => setAsDefault('billing') },
          { title: 'Edit', onPress: () => sheet.setVisible(true) },
          {
            title: 'Delete',
            color: Color.RED,
            onPress: () => removeAddress({ address_id }, () => book.drop(address_id)),
          },
        ]}
      />
      <AddressSheet of={sheet} onSaved={reload} />
    </Screen>
  );
}
