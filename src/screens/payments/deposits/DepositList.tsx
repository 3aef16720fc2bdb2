// The rows and details that the deposit book and one client's deposits share.
import { useState } from 'react';
import { CARD_LIST, DetailRow, DetailSheet, PagedList, useRenewal } from '@/components/ui';
import { joined, known } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useMoney, usePagedList, useSave } from '@/store';
import type { DepositListAnswer, DepositListRequest, DirectDepositRecord } from '@/store/payments/types';
import { PaymentRow } from '../PaymentRow';
import { SheetPicture } from '../SheetPicture';
import { receiptAction, resendAction } from './rowActions';

export const useDeposits = (query: Omit<DepositListRequest, 'page'>, onFirstPage?: (data: DepositListAnswer) => void) =>
  usePagedList({
    request: Actions.directDepositListingWatcher,
    query,
    pageOf: (reply) => reply.data,
    // Forms and direct deposits are numbered apart, so two deposits can have one id.
    idOf: (deposit) => `${deposit.entity_type}-${deposit.dir_dep_id}`,
    onAnswer: (reply, page) => page === 1 && onFirstPage?.(reply.data),
  });

const isPaid = (deposit: DirectDepositRecord) => deposit.status_string === 'Paid';

type Props = { list: ReturnType<typeof useDeposits>; isArchive?: boolean; showsExpiry?: boolean };

export function DepositList({ list, isArchive, showsExpiry }: Props) {
  const money = useMoney();
  const archive = useSave(Actions.archiveDepositWatcher);
  const [opened, setOpened] = useState<DirectDepositRecord>();
  useRenewal(list.renew);

  const askToArchive = ({ dir_dep_id, entity_type }: DirectDepositRecord) =>
    askYesOrNo('Archive Deposit', `Are you sure you want to ${isArchive ? 'unarchive' : 'archive'} this deposit?`, () =>
      archive(
        { elementId: dir_dep_id, is_deleted: isArchive ? 'active' : '', entityType: entity_type ?? '' },
        list.reload,
      ),
    );

  return (
    <>
      <PagedList
        list={list}
        renderRow={(deposit) => (
          <PaymentRow
            title={deposit.client_name}
            subtitle={known`Deposit : ${money(deposit.dir_dep_deposit_amount)}`}
            note={deposit.list_type}
            value={deposit.status_string}
            tone={isPaid(deposit) ? 'good' : 'waiting'}
            onOpen={() => setOpened(deposit)}
            actions={[
              isPaid(deposit) ? receiptAction(deposit) : resendAction(deposit, deposit.dir_dep_id),
              {
                icon: isArchive ? 'unarchive' : 'archive',
                label: joined(' ', isArchive ? 'Unarchive' : 'Archive', 'deposit of', deposit.client_name),
                onPress: () => askToArchive(deposit),
              },
            ]}
          />
        )}
        emptyText="No deposit available!"
        contentStyle={CARD_LIST}
      />
      <DetailSheet record={opened} title={(deposit) => deposit.client_name} onClose={() => setOpened(undefined)}>
        {(deposit) => (
          <>
            <SheetPicture
              icon="savings"
              caption={known`Clinic for ${deposit.clinic_name}`}
              date={deposit.link_sent_date}
            />
            <DetailRow label="Treatment : " hint="Total treatment amount" value={money(deposit.dir_dep_total_amount)} />
            <DetailRow
              label="Deposit : "
              hint="Deposit amount requested"
              value={money(deposit.dir_dep_deposit_amount)}
            />
            <DetailRow
              label="Left to Pay : "
              hint="Amount left to pay on a day"
              value={money(deposit.dir_dep_due_amount)}
            />
            <DetailRow label="Status : " hint="Payment status" value={deposit.status_string} />
            {showsExpiry && deposit.entity_type === 'direct-deposits' && (
              <DetailRow label="Expires On : " hint="Deposit will be removed after" value={deposit.expire_after_date} />
            )}
            <DetailRow
              label="Date Paid : "
              hint="Deposit payment date"
              value={isPaid(deposit) ? deposit.date_paid : 'NA'}
            />
          </>
        )}
      </DetailSheet>
    </>
  );
}
