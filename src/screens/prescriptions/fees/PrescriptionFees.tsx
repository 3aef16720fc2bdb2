import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card, DetailRow, DetailSheet, Label, PagedList, Ripple, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, asChange, dispatch, useMoney, useSave, useStore } from '@/store';
import type { PrescriptionFeeRecord } from '@/store/prescriptions/types';
import { type Period, YearFilter } from '../YearFilter';

/** What the prescriber's fees earned in one year, month by month. */
export function PrescriptionFees() {
  const months = useStore((state) => state.prescriberReducer.prescriptionFees);
  const money = useMoney(' ');
  const [period, setPeriod] = useState<Period>({});
  const [status, setStatus] = useState<'unknown' | 'settled' | 'failed'>('unknown');
  /** The period of the months on show. */
  const [answered, setAnswered] = useState<Period>();
  const [shown, setShown] = useState<PrescriptionFeeRecord>();
  const exportAll = useSave(asChange(Actions.prescriptionFeesWatcher));

  function load(chosen: Period) {
    setPeriod(chosen);
    dispatch(
      Actions.prescriptionFeesWatcher(
        chosen,
        () => {
          setStatus('settled');
          setAnswered(chosen);
        },
        (failure) => setStatus(wasAbandoned(failure) ? 'unknown' : 'failed'),
      ),
    );
  }
  const reload = () => load(period);

  const earningOf = (month: PrescriptionFeeRecord) => money(month.totalEarningExCommision);

  return (
    <Screen load={reload} style={styles.page}>
      <YearFilter
        period={period}
        onChange={load}
        exportQuestion="Are you sure you want export prescription fees?"
        onExport={() => exportAll({ action: 'export', ...period })}
      />
      <PagedList
        // A year comes in one answer.
        list={{
          rows: status === 'failed' && answered !== period ? [] : months,
          total: months.length,
          hasMore: false,
          status,
          idOf: (month) => month.month,
          reload,
          loadMore() {},
        }}
        emptyText="No data found!"
        endSpace={size(12, 20)}
        renderRow={(month) => (
          <Card>
            <Ripple onPress={() => setShown(month)} style={styles.month}>
              <Label bolder fontSize={size(16, 26)} style={styles.name}>
                {month.label}
              </Label>
              <Label align="right" color={Color.GREY} fontSize={size(12, 20)}>
                {'Earning (Excluding Commision)\n'}
                <Label bolder color={Color.BLACK} fontSize={size(17, 28)}>
                  {earningOf(month)}
                </Label>
              </Label>
            </Ripple>
          </Card>
        )}
      />
      <DetailSheet record={shown} title={({ label }) => `${label ?? ''} Breakdown`} onClose={() => setShown(undefined)}>
        {(month) => (
          <>
            <DetailRow label="Month :" value={month.label} />
            <DetailRow label="Total Earning (Excluding Commision) :" value={earningOf(month)} />
            <DetailRow label="Prescription Requested:" value={month.prescriptionsRequested} />
            <DetailRow label="Prescription Approved:" value={month.prescriptionApproved} />
            <DetailRow label="Prescription Rejected:" value={month.prescriptionRejected} />
            <DetailRow label="Prescription Unclaimed:" value={month.prescriptionUnclaimed} />
            <DetailRow label="Prescription Claimed:" value={month.prescriptionClaimed} />
          </>
        )}
      </DetailSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: size(8, 12) },
  month: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(10, 20), padding: size(14, 22) },
  name: { flex: 1 },
});
