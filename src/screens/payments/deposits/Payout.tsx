import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CARD_LIST, DetailRow, DetailSheet, Label, PagedList, Screen, useRenewal } from '@/components/ui';
import { Color, joined, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useMoney, usePagedList } from '@/store';
import type { PayoutRecord } from '@/store/payments/types';
import { PaymentRow } from '../PaymentRow';
import { SheetPicture } from '../SheetPicture';
import { receiptAction, resendAction } from './rowActions';

/** The unpaid or the paid deposits, with their fees. */
export function Payout() {
  const { status } = useParams(Routes.PAYOUT);
  const isPending = status === 'pending';
  const money = useMoney();
  const spacedMoney = useMoney(' ');
  const [opened, setOpened] = useState<PayoutRecord>();
  const list = usePagedList({
    request: Actions.payoutListingWatcher,
    query: { status },
    pageOf: (reply) => reply.data,
    idOf: (payout) => payout.pay_id,
    // It may tell of payments that the book below does not know yet.
    onAnswer: () => tellRoute(Routes.DEPOSIT, { refreshList: true }),
  });
  useRenewal(list.renew);

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <Label bolder align="center" fontSize={size(18, 28)} style={styles.total}>
        {joined(' ', 'Payout Amount:', spacedMoney(list.firstAnswer?.data?.payoutAmount))}
      </Label>
      <PagedList
        list={list}
        renderRow={(payout) => (
          <PaymentRow
            title={payout.client_name}
            subtitle={payout.payout_date}
            note={payout.type}
            value={money(payout.amount)}
            onOpen={() => setOpened(payout)}
            actions={[isPending ? resendAction(payout, payout.ref_id) : receiptAction(payout)]}
          />
        )}
        emptyText="No payout available!"
        contentStyle={CARD_LIST}
      />
      <DetailSheet record={opened} title={(payout) => payout.client_name} onClose={() => setOpened(undefined)}>
        {(payout) => (
          <>
            <SheetPicture icon="account-balance-wallet" date={payout.payout_date} />
            <DetailRow label="Requested" hint="Deposit requested to client" value={money(payout.amount_requested)} />
            <DetailRow label="Gateway Fees" hint="Payment gateway fees" value={money(payout.stripe_fees)} />
            <DetailRow label="Admin Fees" hint="Nuvela commission (1.99%)" value={money(payout.admin_fees)} />
            {isPending && !!payout.expire_after_date && (
              <DetailRow label="Expires On :" hint="Deposit will be removed after" value={payout.expire_after_date} />
            )}
            <Label bolder align="center" fontSize={size(17, 28)} style={styles.receivable}>
              {joined(' ', 'RECEIVABLE', spacedMoney(payout.receive_amount))}
            </Label>
          </>
        )}
      </DetailSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({
  total: { padding: size(18, 30), backgroundColor: Color.WHITE },
  receivable: {
    marginTop: size(16, 24),
    padding: size(14, 22),
    borderRadius: size(8, 12),
    backgroundColor: Color.LIGHT_COLOR,
  },
});
