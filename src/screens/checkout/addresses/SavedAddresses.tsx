import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BlockHeading, BlockPage, ButtonBar } from '@/components/checkout';
import { CheckBox, FormButton, Screen } from '@/components/ui';
import { Color, type Id, sameId, showMessage } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useSave } from '@/store';
import { AddressRows } from './AddressRows';
import { AddressSheet, useAddressSheet } from './AddressSheet';
import { useAddressBook } from './useAddressBook';

/** Picks the address that a checkout bills or delivers to, by making it the user's default. */
export function SavedAddresses() {
  const { selectedAddressId = 0, addressType, onGoBack } = useParams(Routes.SAVED_ADDRESSES);
  const [tickedId, setTickedId] = useState<Id>(selectedAddressId);
  const book = useAddressBook();
  const sheet = useAddressSheet(book.stateList);
  const setDefaultAddress = useSave(Actions.setDefaultAddressWatcher);

  function add() {
    sheet.add();
    if (book.stateList.length === 0) book.fetchStateList();
  }

  function setAsDefault() {
    if (sameId(tickedId, 0)) return showMessage('error', 'Validation', 'Please select address first');
    const ticked = book.addressList?.find((address) => sameId(address.usr_adrs_id, tickedId));
    setDefaultAddress({ address_id: tickedId, address_type: addressType }, () => {
      if (ticked) onGoBack?.(ticked);
      goBack();
    });
  }

  const saveButton = (
    <ButtonBar>
      <FormButton click={setAsDefault}>SAVE</FormButton>
    </ButtonBar>
  );

  return (
    <Screen scrolls load={() => book.fetchAddresses()} footer={saveButton}>
      <BlockPage>
        <BlockHeading>SAVED ADDRESSES</BlockHeading>
        <FormButton outlined click={add}>
          ADD NEW ADDRESS
        </FormButton>
        <AddressRows
          addresses={book.addressList}
          controlOf={({ usr_adrs_id, usr_adrs_name }) => (
            <CheckBox
              label={usr_adrs_name ?? undefined}
              isChecked={sameId(usr_adrs_id, tickedId)}
              onClick={() => setTickedId(usr_adrs_id)}
              checkBoxColor={Color.PRIMARY_SHOP}
              style={styles.tick}
            />
          )}
        />
      </BlockPage>
      <AddressSheet of={sheet} onSaved={() => book.fetchAddresses()} />
    </Screen>
  );
}

const styles = StyleSheet.create({ tick: { justifyContent: 'center' } });
