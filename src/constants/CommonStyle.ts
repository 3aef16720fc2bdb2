import { StyleSheet } from 'react-native';
import { Color } from './Color';
import { size } from './Dimension';

export const CommonStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: Color.BG_COLOR },
  contentCenter: { alignItems: 'center', justifyContent: 'center' },
  padder: { padding: 15 },
  /** A form's column, and the buttons at the foot of any other screen, which so have one width. */
  column: { alignSelf: 'center', width: '100%', maxWidth: size(440, 640), paddingHorizontal: size(24, 48) },
  imageDefault: {
    alignSelf: 'center',
    width: 50,
    aspectRatio: 1,
    borderRadius: 25,
    overflow: 'hidden',
    marginRight: 10,
  },
});
