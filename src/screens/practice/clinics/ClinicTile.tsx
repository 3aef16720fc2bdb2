import { StyleSheet } from 'react-native';
import { CircleImageView, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import type { ClinicRecord } from '@/store/practice/types';
import { CLINIC_PICTURE } from '../ListPanel';
import { RecordCard } from '../RecordCard';

type Props = { clinic: ClinicRecord; onOpen?: () => void; onDelete: () => void };

export function ClinicTile({ clinic, ...actions }: Props) {
  const { cln_name, cln_email, image_url } = clinic;
  return (
    <RecordCard name={cln_name} {...actions} style={styles.tile}>
      <CircleImageView source={image_url ? { uri: image_url } : CLINIC_PICTURE} size={size(28, 52)} />
      <Label bolder doubleLine fontSize={size(16, 24)} mt={size(8, 12)}>
        {cln_name}
      </Label>
      <Label singleLine color={Color.GREY} fontSize={size(14, 20)}>
        {cln_email}
      </Label>
    </RecordCard>
  );
}

const styles = StyleSheet.create({ tile: { gap: 4 } });
