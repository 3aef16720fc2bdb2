// The two sections whose rows are plain cards, under a search field.
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DetailsSheet } from '@/components/prescriptions';
import { Card, IconButton, Label, PagedList, Screen, SearchField } from '@/components/ui';
import { Color, joined, known, size } from '@/constants';
import { Actions, asChange, useSave } from '@/store';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import { FULFILLED_DETAILS, UNFULFILLED_DETAILS } from '../detailLayouts';
import { TextColumns } from '../TextColumns';
import { type Period, YearFilter } from '../YearFilter';
import { recordSearch, type Section, useSection } from './useSection';

function useRecordedSearch() {
  const [search, setSearch] = useState('');
  function searchFor(text: string) {
    recordSearch(text);
    setSearch(text);
  }
  return [search, searchFor] as const;
}

export function UnfulfilledPrescriptionRequests() {
  const [search, searchFor] = useRecordedSearch();
  const section = useSection({ search, 'request-from-section': 'unfulfilled' });
  const { list } = section;

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      <Label align="center" color={Color.GREY} fontSize={size(16, 30)} style={styles.note}>
        Any scripts over 3 months will automatically be expired.
      </Label>
      <SearchField label="Search" onSearch={searchFor} />
      <PagedList
        list={list}
        emptyText="No unfulfilled prescription requests found!"
        endSpace={size(12, 20)}
        renderRow={(row) => (
          <PlainCard
            row={row}
            section={section}
            left={[row.readable_id, row.client_name]}
            right={[row.name, row.status?.toUpperCase()]}
          />
        )}
      />
      <DetailsSheet {...section.detailsSheet} layout={UNFULFILLED_DETAILS} />
    </Screen>
  );
}

export function FulfilledPrescriptionRequests() {
  const [search, searchFor] = useRecordedSearch();
  const [period, setPeriod] = useState<Period>({});
  const query = { search, 'request-from-section': 'fulfilled', ...period } as const;
  const section = useSection(query);
  const { list } = section;
  const exportAll = useSave(asChange(Actions.prescriptionRequestsListWatcher));

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      <SearchField label="Search" onSearch={searchFor} />
      <YearFilter
        hasMonths
        period={period}
        onChange={(chosen) => (chosen.year || period.year ? setPeriod(chosen) : list.reload())}
        exportQuestion="Are you sure you want export prescriptions?"
        onExport={() => exportAll({ limit: -1, ...query, action: 'export' })}
      />
      <PagedList
        list={list}
        emptyText="No fulfilled prescription requests found!"
        endSpace={size(12, 20)}
        renderRow={(row) => (
          <PlainCard
            row={row}
            section={section}
            left={[row.readable_id, row.client_name, row.status?.toUpperCase()]}
            right={[row.name, joined('\n', row.requested_date, known`(Paid on ${row.payment_date})`)]}
          />
        )}
      />
      <DetailsSheet {...section.detailsSheet} layout={FULFILLED_DETAILS} />
    </Screen>
  );
}

type CardProps = ComponentProps<typeof TextColumns> & { row: PrescriptionRequestRecord; section: Section };

const PlainCard = ({ row, section, ...texts }: CardProps) => (
  <Card aria-label={row.client_name ?? ''}>
    <TextColumns {...texts} onPress={() => section.openDetails(row)} />
    {section.buttonsOf(row).map(({ icon, ...button }) => (
      <IconButton key={button.label} {...button} name={icon} size={size(24, 40)} style={styles.button} />
    ))}
  </Card>
);

const styles = StyleSheet.create({
  note: { marginHorizontal: size(12, 20), marginTop: size(12, 20) },
  button: { width: size(44, 72) },
});
