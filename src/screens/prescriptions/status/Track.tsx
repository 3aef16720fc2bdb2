import { StyleSheet, View } from 'react-native';
import { Icon, Label } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import { STEPS, type TrackFill } from './tracks';

export function Track({ step, dots, lines, crossAt }: TrackFill) {
  const summary = `${crossAt ? 'Stopped at step' : 'Step'} ${step} of 5: ${STEPS[step - 1] ?? ''}`;
  return (
    <View accessible role="img" aria-label={summary} style={styles.track}>
      {STEPS.map((label, at) => (
        <View key={label} style={styles.step}>
          <View style={styles.marks}>
            <View style={[styles.line, at > 0 && styles.ahead, lines[at - 1] && styles.filled]} />
            <View style={[CommonStyle.contentCenter, styles.dot, dots[at] && styles.filled]}>
              {crossAt === at + 1 && <Icon name="close" color={Color.RED} size={size(15, 22)} />}
            </View>
            <View style={[styles.line, at < lines.length && styles.ahead, lines[at] && styles.filled]} />
          </View>
          <Label
            align="center"
            bolder={step === at + 1}
            color={step === at + 1 ? Color.PRIMARY : Color.GREY}
            fontSize={size(10, 16)}
          >
            {label}
          </Label>
        </View>
      ))}
    </View>
  );
}

const DOT = size(19, 28);

const styles = StyleSheet.create({
  track: { flexDirection: 'row' },
  step: { flex: 1, gap: size(5, 8) },
  marks: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 2 },
  ahead: { backgroundColor: Color.DISABLE_COLOR },
  dot: { width: DOT, height: DOT, borderRadius: DOT, borderWidth: 1, borderColor: Color.PRIMARY_SHOP },
  filled: { backgroundColor: Color.PRIMARY },
});
