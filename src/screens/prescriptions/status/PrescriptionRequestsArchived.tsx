import { DetailsSheet } from '@/components/prescriptions';
import { PagedList, Screen, useSearchSheet } from '@/components/ui';
import { size } from '@/constants';
import { useHeaderAction } from '@/navigation/hooks';
import { ARCHIVED_DETAILS } from '../detailLayouts';
import { SectionSearch } from './SectionSearch';
import { TrackCard } from './TrackCard';
import { useSection } from './useSection';

export function PrescriptionRequestsArchived() {
  const search = useSearchSheet();
  const section = useSection({ search: search.text, 'request-from-section': 'archived' });
  const { list } = section;
  useHeaderAction('showSearch', search.open);

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <SectionSearch search={search} reload={list.reload} />
      <PagedList
        list={list}
        emptyText="No prescriptions found!"
        contentStyle={{ paddingTop: size(6, 10) }}
        endSpace={size(12, 20)}
        renderRow={(row) => <TrackCard isArchived row={row} section={section} />}
      />
      <DetailsSheet {...section.detailsSheet} layout={ARCHIVED_DETAILS} />
    </Screen>
  );
}
