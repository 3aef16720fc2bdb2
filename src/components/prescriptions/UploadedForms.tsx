import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/ui';
import { Color, size } from '@/constants';
import { openPage } from '@/services/links';

/** The consent forms that were uploaded with a request. Each opens in the in-app browser. */
export const UploadedForms = ({ uploads }: { uploads: { prescription_media: string }[] }) => (
  <View style={styles.row}>
    {uploads.map(({ prescription_media }, index) => (
      <IconButton
        key={index}
        name="description"
        label={`Uploaded consent form ${index + 1}`}
        size={size(24, 34)}
        onPress={() => openPage(prescription_media)}
        style={styles.file}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8, 12) },
  file: { width: size(44, 60), height: size(44, 60), borderRadius: 40, backgroundColor: Color.MODAL_BACK_COLOR },
});
