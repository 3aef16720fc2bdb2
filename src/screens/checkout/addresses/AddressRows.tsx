import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeading, BlockText } from '@/components/checkout';
import { EmptyText } from '@/components/ui';
import { Color, size } from '@/constants';
import type { UserAddressRecord } from '@/store/checkout/addressTypes';

type Props = {
  addresses?: UserAddressRecord[];
  /** What follows an address's name, and what stands at the right of it. */
  tagsOf?: (address: UserAddressRecord) => string[];
  controlOf: (address: UserAddressRecord) => ReactNode;
};

const lineOf = (address: UserAddressRecord) =>
  [
    address.usr_adrs_house_no,
    address.usr_adrs_street_name,
    address.usr_adrs_city,
    address.usr_adrs_state,
    address.usr_adrs_country,
    address.usr_adrs_zipcode,
  ]
    .filter(Boolean)
    .join(', ');

export function AddressRows({ addresses, tagsOf, controlOf }: Props) {
  if (addresses?.length === 0) return <EmptyText text="Sorry, there is no address available!" />;

  return (
    <View role="list">
      {addresses?.map((address) => (
        <View key={address.usr_adrs_id} role="listitem" style={styles.row}>
          <View style={styles.top}>
            <View style={styles.title}>
              <BlockHeading fontSize={size(16, 26)}>{address.usr_adrs_name}</BlockHeading>
              {tagsOf?.(address).map((tag) => (
                <BlockText key={tag} bolder color={Color.PRIMARY_SHOP} fontSize={size(12, 18)} style={styles.tag}>
                  {tag}
                </BlockText>
              ))}
            </View>
            {controlOf(address)}
          </View>
          <BlockText>{lineOf(address)}</BlockText>
          <BlockText
            color={Color.GREY}
            mt={size(4, 8)}
          >{`Mobile Number: ${address.formatted_phone_no ?? ''}`}</BlockText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: size(4, 14), paddingBottom: size(14, 24), borderBottomWidth: 1, borderColor: Color.DISABLE_COLOR },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: size(8, 12) },
  tag: {
    paddingHorizontal: size(8, 12),
    paddingVertical: size(3, 4),
    borderRadius: size(10, 16),
    overflow: 'hidden',
    backgroundColor: Color.LIGHT_COLOR,
  },
});
