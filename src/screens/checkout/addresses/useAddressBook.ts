import { useState } from 'react';
import { useWhileOnTop } from '@/navigation/hooks';
import { goBack } from '@/navigation/openRoute';
import { type Failure, listOf, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, useReloadAfterFailure } from '@/store';
import type { AddressBookRecord } from '@/store/checkout/addressTypes';
import { type County, defaultsFirst } from './addressValues';

/** The user's addresses and the counties. The screen closes when either cannot be had. */
export function useAddressBook() {
  const [record, setRecord] = useState<AddressBookRecord>();
  const [stateList, setStateList] = useState<County[]>([]);
  const whileOnTop = useWhileOnTop();
  /** What has been shown stays, with what was typed. */
  const giveUp = (failure: Failure) => wasAbandoned(failure) || record || whileOnTop(goBack)();

  function fetchAddresses(then?: (record: AddressBookRecord) => void) {
    const take = ({ data }: { data: AddressBookRecord }) => {
      setRecord(data);
      then?.(data);
    };
    dispatch(Actions.addressFetchWatcher({}, take, giveUp));
  }

  function fetchStateList(then?: (counties: County[]) => void) {
    const take: Parameters<typeof Actions.stateListWatcher>[1] = ({ data }) => {
      const counties = listOf(data).elements.map((county) => ({ ...county, id: county.value, title: county.label }));
      setStateList(counties);
      then?.(counties);
    };
    dispatch(Actions.stateListWatcher({}, take, giveUp));
  }

  useReloadAfterFailure(() => record && fetchAddresses());

  return {
    record,
    /** Undefined until the first answer. */
    addressList: record && defaultsFirst(record.addresses ?? []),
    stateList,
    fetchAddresses,
    fetchStateList,
    drop: (id: number) =>
      setRecord((old) => old && { ...old, addresses: old.addresses?.filter((address) => address.usr_adrs_id !== id) }),
  };
}
