import { useState } from 'react';
import { FormButton, Sheet, useForm } from '@/components/ui';
import { Actions, useSave } from '@/store';
import type { UserAddressRecord } from '@/store/checkout/addressTypes';
import { sheetChecks } from './addressChecks';
import { AddressFields } from './AddressFields';
import { addressRequestOf, addressValuesOf, blankAddress, type County, NO_TEXTS } from './addressValues';

/** What the sheet holds. A new address starts with the county and the country of the last one. */
export function useAddressSheet(counties: County[]) {
  const form = useForm(blankAddress({ callingCode: '+44', countryCode: 'GB' }));
  const [chosen, setChosen] = useState<UserAddressRecord>();
  const [visible, setVisible] = useState(false);

  return {
    form,
    counties,
    /** The address that the sheet edits; without one it adds. */
    chosen,
    visible,
    setVisible,
    selectAddress(address: UserAddressRecord) {
      setChosen(address);
      form.clearErrors();
      form.set(addressValuesOf(address, counties, 'label'));
    },
    add() {
      setChosen(undefined);
      form.clearErrors();
      form.set(NO_TEXTS);
      setVisible(true);
    },
  };
}

export function AddressSheet({ of, onSaved }: { of: ReturnType<typeof useAddressSheet>; onSaved: () => void }) {
  const { form, chosen } = of;
  const updateAddress = useSave(Actions.updateAddressWatcher);
  const title = chosen ? 'Edit Address' : 'Add Address';
  const close = () => of.setVisible(false);

  function submitAddresses() {
    if (!form.passes(sheetChecks, { alert: 'Error' })) return;
    const finish = () => {
      close();
      onSaved();
    };
    updateAddress(addressRequestOf(form.read(), chosen), finish);
  }

  return (
    <Sheet scrolls showsLoader title={title} visible={of.visible} onClose={close}>
      <AddressFields form={form} counties={of.counties} />
      <FormButton click={submitAddresses}>{chosen ? 'UPDATE ADDRESSES' : 'ADD ADDRESS'}</FormButton>
    </Sheet>
  );
}
