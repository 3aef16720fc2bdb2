import { Platform, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import Sortable, { useItemContext } from 'react-native-sortables';
import { Icon, IconButton, Label } from '@/components/ui';
import { Color, CommonStyle, Fonts, size } from '@/constants';
import { arrowKeys } from '@/platform/arrowKeys';

type Props = { text: string; index: number; count: number; onMove: (to: number) => void; onDelete: () => void };

const LIFTED_SCALE = Platform.OS === 'ios' ? 1.1 : 1.07;

const STEPS = [
  { name: 'decrement', label: 'Move up' },
  { name: 'increment', label: 'Move down' },
];

/** A row to drag by its handle. Screen readers and the arrow keys move it a step at a time. */
export function SortableQuestion({ text, index, count, onMove, onDelete }: Props) {
  const { isActive } = useItemContext();
  const lifting = useAnimatedStyle(() => ({
    transform: [{ scale: withTiming(isActive.get() ? LIFTED_SCALE : 1, { duration: 300, easing: Easing.bounce }) }],
  }));

  return (
    <Animated.View style={[styles.row, index < count - 1 && styles.divided, lifting]}>
      <Sortable.Handle>
        <View
          accessible
          role="slider"
          aria-label={`Position of ${text}`}
          aria-valuemin={1}
          aria-valuemax={count}
          aria-valuenow={index + 1}
          aria-valuetext={`${index + 1} of ${count}`}
          accessibilityActions={STEPS}
          onAccessibilityAction={({ nativeEvent }) => onMove(index + (nativeEvent.actionName === 'increment' ? 1 : -1))}
          {...arrowKeys((step) => onMove(index + step))}
          style={[CommonStyle.contentCenter, styles.handle]}
        >
          <Icon name="drag-indicator" size={size(26, 40)} />
        </View>
      </Sortable.Handle>
      <Label color={Color.BLACK} fontFamily={Fonts.Medium} fontSize={size(14, 24)} style={styles.text}>
        {text}
      </Label>
      <IconButton
        name="delete-forever"
        label={`Delete ${text}`}
        color={Color.RED}
        size={size(25, 40)}
        onPress={onDelete}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: size(8, 28), backgroundColor: Color.WHITE },
  divided: { borderBottomWidth: 1, borderColor: Color.DISABLE_COLOR },
  handle: { width: size(48, 72), height: size(60, 88) },
  text: { flex: 1, paddingVertical: size(12, 20) },
});
