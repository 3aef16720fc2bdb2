import { StyleSheet, View } from 'react-native';
import {
  Card,
  cut,
  Icon,
  IconButton,
  type IconName,
  Label,
  PagedList,
  Screen,
  SearchSheet,
  useSearchSheet,
  useSearchWait,
} from '@/components/ui';
import { type Amount, Color, type Id, size } from '@/constants';
import { Actions, useMoney, usePagedList } from '@/store';
import type { ReferralEarningRecord } from '@/store/merchant/types';

type Props = {
  request: typeof Actions.affilitionOrderListingWatcher;
  picture: IconName;
  read: (row: ReferralEarningRecord) => { id?: Id; commission?: Amount; date?: string; name?: string };
};

export const AffiliationOrders = () => (
  <Earnings
    request={Actions.affilitionOrderListingWatcher}
    picture="shopping-bag"
    read={(row) => ({ id: row.ord_id, commission: row.ord_afs_commission, date: row.ord_date, name: row.ord_usr_name })}
  />
);

export const AffiliationPrescriptionOrders = () => (
  <Earnings
    request={Actions.affilitionPrescriptionOrderListingWatcher}
    picture="medication"
    read={(row) => ({
      id: row.prs_ord_id,
      commission: row.prs_afs_commission,
      date: row.readable_date,
      name: row.prs_ord_prr_name,
    })}
  />
);

const titleOf = (search: string) => (search ? `Search With\n- ${cut(search, 15)}` : 'Earnings');

function Earnings({ request, picture, read }: Props) {
  const money = useMoney();
  const search = useSearchSheet();
  const searchSoon = useSearchWait(search.setText);
  const list = usePagedList({
    request,
    query: { search: search.text },
    pageOf: (reply) => reply.data,
    idOf: (row) => read(row).id ?? row.readable_order_id,
  });

  /** Here a pause in the typing searches too. */
  function setTyped(text: string) {
    search.setTyped(text);
    searchSoon(text);
  }

  function renderRow(row: ReferralEarningRecord) {
    const { commission, date, name } = read(row);
    return (
      <Card style={styles.row}>
        <Icon name={picture} size={size(72, 110)} color={Color.MODAL_BACK_COLOR} style={styles.picture} />
        <Column above={row.readable_order_id} below={money(commission)} color={Color.PRIMARY} />
        <Column above={date} below={name} color={Color.DARK_GREY} />
      </Card>
    );
  }

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <View style={styles.title}>
        <Label role="heading" bolder fontSize={size(18, 28)} style={styles.heading}>
          {titleOf(search.text)}
        </Label>
        <IconButton name="search" label="Search" size={size(26, 40)} onPress={search.open} />
      </View>
      <PagedList list={list} renderRow={renderRow} emptyText="No earnings available!" contentStyle={styles.list} />
      <SearchSheet
        closesOnBackdrop={false}
        search={{ ...search, setTyped }}
        label="Search by name"
        reload={list.reload}
      />
    </Screen>
  );
}

const Column = ({ above, below, color }: { above?: Id; below?: string; color: string }) => (
  <View style={styles.column}>
    <Label align="center" color={Color.GREY} fontSize={size(14, 22)}>
      {above}
    </Label>
    <Label bolder align="center" color={color} fontSize={size(16, 26)}>
      {below}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: size(60, 88),
    paddingLeft: size(16, 28),
    paddingRight: size(8, 20),
    borderBottomWidth: 1,
    borderColor: Color.DISABLE_COLOR,
  },
  heading: { flexShrink: 1 },
  list: { paddingTop: size(6, 10) },
  row: { overflow: 'hidden', padding: size(16, 26) },
  picture: { position: 'absolute', left: size(-14, -20), bottom: size(-12, -18) },
  column: { flex: 1, gap: size(6, 10) },
});
