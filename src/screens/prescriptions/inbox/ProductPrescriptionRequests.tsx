import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { DetailsSheet } from '@/components/prescriptions';
import { FormButton, PagedList, Screen, SearchField, Tabs, useRenewal } from '@/components/ui';
import { Color, isOn, sameId, size } from '@/constants';
import { openRoute, reopenRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, useUser } from '@/store';
import type { InboxRequest, PrescriptionRequestRecord as Row } from '@/store/prescriptions/types';
import { inboxDetails } from '../detailLayouts';
import { InboxCard } from './InboxCard';
import { RejectDialog } from './RejectDialog';

const TABS = [
  { id: 'pending', title: 'Pending' },
  { id: 'rejected', title: 'Rejected' },
] as const;

/** The prescriber's inbox of practitioners' requests. */
export function ProductPrescriptionRequests() {
  const user = useUser();
  const [status, setStatus] = useState<InboxRequest['status']>('pending');
  const [search, setSearch] = useState('');
  const [shown, setShown] = useState<Row>();
  const [rejected, setRejected] = useState<Row>();
  const list = usePagedList({
    request: Actions.productPrescriptionRequestsListWatcher,
    query: { search, status },
    pageOf: (reply) => reply.data,
    idOf: (row) => row.id,
  });
  useRenewal(list.renew);

  const isReceived = list.firstAnswer?.data?.listType !== 'prescriber';
  const awaitsAnswer = isReceived && status === 'pending';
  const mayPrescribe = (row: Row) => awaitsAnswer || (isReceived && isOn(row.allow_reject_edit));

  function searchFor(text: string) {
    Keyboard.dismiss();
    setSearch(text);
  }

  const chat = (row: Row) =>
    openRoute(Routes.PRESCRIBER_CHAT_SINGLE, {
      elementId: row.user_id ?? 0,
      name: row.name ?? '',
      to_profile_pic: row.user_image ?? '',
      from_profile_pic: user?.usr_profile_img,
    });

  function prescribe(row: Row) {
    setShown(undefined);
    // The form loads the rest of the request itself.
    reopenRoute(Routes.CREATE_PRESCRIPTION_REQUEST, {
      productPrescriptionId: row.id,
      behalfUserId: row.requester_id,
      pharmacyId: row.vendor_id,
      productId: row.product_id,
      clientPhoneCountry: row.client_phone_country,
      clientCountryCode: row.client_country_code,
      latitude: row.latitude,
      longitude: row.longitude,
    });
  }

  const askToReject = (row: Row) =>
    askYesOrNo('Warning', 'Are you sure you want reject this prescription request?', () => {
      setShown(undefined);
      setRejected(row);
    });

  function finishRejecting() {
    setRejected(undefined);
    list.remove((row) => sameId(row.id, rejected?.id));
  }

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader && !rejected}>
      <SearchField label="Search" onSearch={searchFor} />
      <Tabs tabs={TABS} chosen={status} onChoose={(tab) => (tab === status ? list.reload() : setStatus(tab))} />
      <PagedList
        list={list}
        emptyText="No product prescription requests found!"
        endSpace={size(12, 20)}
        renderRow={(row) => (
          <InboxCard
            row={row}
            isReceived={isReceived}
            onOpen={() => setShown(row)}
            actions={[
              awaitsAnswer && { label: 'Chat', icon: 'chat', onPress: () => chat(row) },
              mayPrescribe(row) && { label: 'Create', icon: 'edit-note', onPress: () => prescribe(row) },
              awaitsAnswer && {
                label: 'delete',
                icon: 'delete-outline',
                color: Color.ERROR,
                onPress: () => askToReject(row),
              },
            ]}
          />
        )}
      />
      <DetailsSheet record={shown} onClose={() => setShown(undefined)} layout={inboxDetails(isReceived)}>
        {(row) => (
          <View style={styles.buttons}>
            {mayPrescribe(row) && (
              <FormButton style={styles.button} click={() => prescribe(row)}>
                Approve
              </FormButton>
            )}
            {awaitsAnswer && (
              <FormButton outlined style={styles.button} click={() => askToReject(row)}>
                Reject
              </FormButton>
            )}
          </View>
        )}
      </DetailsSheet>
      <RejectDialog request={rejected} onClose={() => setRejected(undefined)} onRejected={finishRejecting} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: size(12, 20), marginTop: size(16, 24) },
  button: { flex: 1 },
});
