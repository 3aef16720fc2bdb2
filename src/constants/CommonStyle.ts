import { StyleSheet } from 'react-native';
import { Color } from './Color';

export const CommonStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: Color.BG_COLOR },
  contentCenter: { alignItems: 'center', justifyContent: 'center' },
  padder: { padding: 15 },
  imageDefault: {
    alignSelf: 'center',
    width: 50,
    aspectRatio: 1,
    borderRadius: 25,
    overflow: 'hidden',
    marginRight: 10,
  },
});
