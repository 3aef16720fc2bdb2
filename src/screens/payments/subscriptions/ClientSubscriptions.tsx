import { useState } from 'react';
import { BottomSheet, CARD_LIST, DetailRow, DetailSheet, FloatingAdd, PagedList, Screen } from '@/components/ui';
import { joined, known, normalize } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, useMoney, usePagedList, useSave } from '@/store';
import type { ClientSubscriptionRecord as Subscription } from '@/store/payments/types';
import { PaymentRow } from '../PaymentRow';
import { SheetPicture } from '../SheetPicture';
import { AboutSubscriptions } from './AboutSubscriptions';

const isActive = (subscription: Subscription) => subscription.cs_status === 'active';

const openPayments = ({ cs_id, cs_name }: Subscription) =>
  openRoute(Routes.CLIENT_SUBSCRIPTION_PAYMENTS, { elementId: cs_id, name: cs_name });

/** The subscriptions of one client, or of all. */
export function ClientSubscriptions() {
  const { elementId: clientId } = useParams(Routes.CLIENT_SUBSCRIPTIONS);
  const money = useMoney();
  const cancel = useSave(Actions.clientSubscriptionCancelWatcher);
  const [chosen, setChosen] = useState<Subscription>();
  const [view, setView] = useState<'menu' | 'info'>();
  const list = usePagedList({
    request: Actions.clientSubscriptionListWatcher,
    query: { limit: 20, client_id: clientId || null },
    pageOf: (reply) => reply.data,
    idOf: (subscription) => subscription.cs_id,
  });

  const titleOf = ({ cs_name, client }: Subscription) => (!clientId && client?.cl_dt_name) || cs_name;
  const amountOf = (it: Subscription) => joined('  ', money(it.cs_amount), known`per ${it.interval_db_string}`);
  const close = () => setView(undefined);

  function openMenu(subscription: Subscription) {
    setChosen(subscription);
    setView('menu');
  }

  function askToEnd(subscription: Subscription) {
    const end = () => {
      close();
      cancel({ elementId: subscription.cs_id }, list.reload);
    };
    const question = `Are you sure you want to ${isActive(subscription) ? 'cancel' : 'delete'} this subscription?`;
    showAlert('Warning', question, [{ text: 'Yes', onPress: end }, { text: 'Cancel' }]);
  }

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <PagedList
        list={list}
        header={<AboutSubscriptions />}
        renderRow={(it) => (
          <PaymentRow
            title={titleOf(it)}
            subtitle={amountOf(it)}
            note={it.started_date}
            value={isActive(it) ? it.interval_string : it.status_string}
            tone={isActive(it) ? 'good' : 'plain'}
            onOpen={() => openPayments(it)}
            actions={[{ icon: 'more-vert', label: joined(' ', 'Options of', it.cs_name), onPress: () => openMenu(it) }]}
          />
        )}
        emptyText="No subscriptions yet!"
        contentStyle={CARD_LIST}
        endSpace={normalize(90)}
      />
      <FloatingAdd
        align="center"
        label="Add subscription"
        onAddClick={() => openRoute(Routes.NEW_CLIENT_SUBSCRIPTION, { elementId: clientId })}
      />
      <BottomSheet
        visible={view === 'menu'}
        onDismiss={close}
        options={
          chosen && [
            { title: 'View Info', onPress: () => setView('info') },
            chosen.cs_status !== 'cancelled' && {
              title: isActive(chosen) ? 'Cancel Subscription' : 'Delete',
              staysOpen: true,
              onPress: () => askToEnd(chosen),
            },
            { title: 'Payments', onPress: () => openPayments(chosen) },
          ]
        }
      />
      <DetailSheet record={view === 'info' ? chosen : undefined} title={titleOf} onClose={close}>
        {(it) => (
          <>
            <SheetPicture icon="autorenew" />
            <DetailRow label="Total Amount : " value={amountOf(it)} />
            <DetailRow label="Started On: " value={it.started_date} />
            <DetailRow label="Status: " value={it.status_string} />
            {!!it.treatments && <DetailRow label="Treatments: " value={it.treatments} />}
          </>
        )}
      </DetailSheet>
    </Screen>
  );
}
