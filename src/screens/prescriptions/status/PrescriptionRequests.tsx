import { useState } from 'react';
import { DetailsSheet } from '@/components/prescriptions';
import { BottomSheet, PagedList, Screen, useRenewal, useSearchSheet } from '@/components/ui';
import { size } from '@/constants';
import { useHeaderAction, useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useUser } from '@/store';
import { STATUS_DETAILS } from '../detailLayouts';
import { SectionSearch } from './SectionSearch';
import { SwipeToArchive } from './SwipeToArchive';
import { TrackCard } from './TrackCard';
import { useSection } from './useSection';

/** "Prescription Status": both roles follow their requests and prescriptions here. */
export function PrescriptionRequests() {
  const { clientId, refreshList } = useParams(Routes.PRESCRIPTION_REQUESTS);
  const user = useUser();
  const search = useSearchSheet();
  const [showsOptions, setShowsOptions] = useState(false);
  const section = useSection({ search: search.text, clientId, 'request-from-section': 'all' });
  const { list } = section;
  useRenewal(list.renew);
  useHeaderAction('showOptions', () => setShowsOptions(true));

  function load() {
    // A notification can open this screen before the user record has come.
    if (!user) dispatch(Actions.getProfileWatcher({}));
    // What a client's own list shows may have changed in that of all, which a notification opens above it.
    if (refreshList || clientId || !list.isFresh) list.reload();
  }

  return (
    <Screen load={load} showsLoader={list.showsLoader}>
      <SectionSearch search={search} reload={list.reload} />
      <PagedList
        list={list}
        emptyText="No prescriptions found!"
        contentStyle={{ paddingTop: size(6, 10) }}
        endSpace={size(12, 20)}
        renderRow={(row) => (
          // The key keeps a reused row from staying open for another prescription.
          <SwipeToArchive
            key={row.id}
            label={`Archive ${row.client_name ?? ''}`}
            onArchive={() => section.askToArchive(row)}
          >
            <TrackCard row={row} section={section} />
          </SwipeToArchive>
        )}
      />
      <DetailsSheet {...section.detailsSheet} layout={STATUS_DETAILS} />
      <BottomSheet
        visible={showsOptions}
        onDismiss={() => setShowsOptions(false)}
        options={[
          { title: 'Search Prescriptions', onPress: search.open },
          { title: 'Archived Prescriptions', onPress: () => openRoute(Routes.PRESCRIPTION_REQUESTS_ARCHIVED) },
        ]}
      />
    </Screen>
  );
}
