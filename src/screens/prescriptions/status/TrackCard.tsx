import { StyleSheet, View } from 'react-native';
import { Card, IconButton, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import { Track } from './Track';
import { archivedTrackOf, isUnwritten, liveTrackOf } from './tracks';
import type { Section } from './useSection';

type Props = { row: PrescriptionRequestRecord; section: Section; isArchived?: boolean };

export function TrackCard({ row, section, isArchived }: Props) {
  const [prescribedOn, validTill] = isUnwritten(row)
    ? [isArchived ? 'N/A' : 'Pending', 'N/A']
    : [row.requested_date || 'N/A', row.expiration_date || 'N/A'];

  return (
    <Card aria-label={row.client_name ?? ''} style={styles.card}>
      <Track {...(isArchived ? archivedTrackOf(row) : liveTrackOf(row))} />
      <View style={styles.panels}>
        <View style={[styles.panel, styles.dates]}>
          <Fact label="Prescribed On" value={prescribedOn} isStacked />
          <Fact label="Valid Till" value={validTill} isStacked />
        </View>
        <View style={[styles.panel, styles.parties]}>
          <Fact label="Patient :" value={row.client_name} />
          <Fact label={section.isPractitioner ? 'Prescriber :' : 'Prescribing on behalf of :'} value={row.name} />
          <Fact label="Pharmacy :" value={row.pharmacy_name} />
          <View style={styles.buttons}>
            {section.buttonsOf(row).map(({ icon, ...button }) => (
              <IconButton
                key={button.label}
                {...button}
                name={icon}
                color={Color.WHITE}
                size={size(24, 34)}
                style={styles.button}
              />
            ))}
          </View>
        </View>
      </View>
    </Card>
  );
}

const Fact = ({ label, value, isStacked }: { label: string; value?: string | null; isStacked?: boolean }) => (
  <Label color={Color.WHITE} fontSize={size(12, 20)}>
    {label + (isStacked ? '\n' : ' ')}
    <Label bolder color={Color.WHITE} fontSize={size(13, 21)}>
      {value}
    </Label>
  </Label>
);

const PADDING = size(10, 18);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'column',
    gap: size(12, 18),
    padding: size(8, 16),
    paddingTop: size(14, 22),
    userSelect: 'none',
  },
  panels: { flexDirection: 'row', gap: size(6, 12) },
  panel: { padding: PADDING, borderRadius: size(9, 12), backgroundColor: Color.PRIMARY },
  dates: { width: size(102, 180), justifyContent: 'space-around', gap: size(8, 12) },
  parties: { flex: 1, gap: size(3, 6), paddingBottom: 0 },
  buttons: { flexDirection: 'row', marginTop: size(4, 8), borderTopWidth: 1, borderColor: Color.PRIMARY_LIGHT },
  button: { flex: 1, height: size(44, 60) },
});
