import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { CircleImageView, DetailRow, DetailSheet, PagedList, Screen, SearchField } from '@/components/ui';
import { type Id, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, dispatch, usePagedList, useSave, useStore } from '@/store';
import type { PharmacyLinkRecord } from '@/store/prescribers/types';
import { PartyCard } from '../PartyCard';
import { stockistControls } from './stockistControls';

const capitalised = (name?: string | null) => (name ?? '').replace(/^./, (first) => first.toUpperCase());

function searchFor(text: string) {
  Keyboard.dismiss();
  dispatch(Actions.prescriberPharmaciesSearchChange(text));
}

/** "My Stockists": the user's requests for an account with each pharmacy. */
export function PrescriberPharmacies() {
  const search = useStore((state) => state.prescriberReducer.prescriberPharmaciesSearch);
  const [shown, setShown] = useState<PharmacyLinkRecord>();
  const remind = useSave(Actions.prescriberPharmaciesRequestReminderWatcher);
  const list = usePagedList({
    request: Actions.prescriberPharmaciesListWatcher,
    query: { search },
    pageOf: (reply) => reply.data,
    idOf: (row) => row.vnd_id,
  });

  const askToRemind = (vendorId: Id) =>
    askYesOrNo('Information', 'Are you sure you want send reminder to this pharmacy for your request?', () =>
      remind({ vendorId, 'request-from': 'app' }, () => list.reloadRow(vendorId)),
    );

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <SearchField label="Search Pharmacies" startText={search} onSearch={searchFor} />
      <PagedList
        list={list}
        emptyText="No pharmacies found!"
        renderRow={(row) => (
          <PartyCard
            name={capitalised(row.vnd_name)}
            picture={row.image_url}
            lines={[row.display_status, row.vendor_request_date]}
            onOpen={() => setShown(row)}
            controls={stockistControls(
              row,
              () => setShown(row),
              () => askToRemind(row.vnd_id),
            )}
          />
        )}
      />
      <DetailSheet record={shown} title={(row) => row.vnd_name || 'N/A'} onClose={() => setShown(undefined)}>
        {(row) => (
          <>
            <CircleImageView uri={row.image_url} size={size(100, 150)} style={styles.logo} />
            <DetailRow label="Date Joined" value={row.vendor_request_date || 'N/A'} />
            <DetailRow label="Contact number" value={row.formatted_phone_no || 'N/A'} />
            <DetailRow label="Email" value={row.vnd_email || 'N/A'} />
          </>
        )}
      </DetailSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({ logo: { alignSelf: 'center', marginBottom: size(12, 20) } });
