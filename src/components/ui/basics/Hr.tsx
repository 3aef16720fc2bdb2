import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Color } from '@/constants';
import { Label } from './Label';

type Props = {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  marginLeft?: number;
  marginRight?: number;
};

export function Hr({ text, textStyle, lineStyle, marginLeft = 0, marginRight = 0 }: Props) {
  const line = <View style={[styles.line, lineStyle]} />;
  return (
    <View style={[styles.row, { marginLeft, marginRight }]}>
      {line}
      {!!text && (
        <>
          <Label fontSize={12} align="center" color={Color.BLACK} ml={15} mr={15} style={textStyle}>
            {text}
          </Label>
          {line}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1, backgroundColor: Color.BORDER_LIGHT_COLOR },
});
