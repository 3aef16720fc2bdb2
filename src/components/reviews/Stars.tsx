/*
 * Shows a rating as five star icons, either as a read-only row that can hold a half star or as a
 * picker of whole stars. The picker remembers nothing: a press or the space key reports the star's
 * number through `onChange`, and the icons change once the owner passes the new rating back.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, Ripple } from '@/components/ui';
import { Color, size, TOUCH_TARGET } from '@/constants';
import { spaceKey } from '@/platform/spaceKey';

/**
 * Each number is a key, a threshold for the icon and, in the picker, the value reported. The
 * spoken "out of 5" repeats the length and has to change with it.
 */
const STARS = [1, 2, 3, 4, 5];

export type Rating = number | string | null | undefined;

/** A rating to the nearest half star. */
export function Stars({ rating, starSize = size(18, 28) }: { rating: Rating; starSize?: number }) {
  // Doubling, rounding and halving gives steps of a half: "3.7" becomes 7.4, then 7, then 3.5,
  // which draws three full stars, a half and an empty one. Null, undefined and text that is no
  // number count as 0.
  const shown = Math.round((Number(rating) || 0) * 2) / 2;
  return (
    <View accessible role="img" aria-label={`${shown} out of 5 stars`} style={styles.row}>
      {STARS.map((star) => (
        <Icon
          key={star}
          name={star <= shown ? 'star' : star - 0.5 === shown ? 'star-half' : 'star-border'}
          color={Color.ORANGE}
          size={starSize}
        />
      ))}
    </View>
  );
}

/**
 * Exported so that a read-only rating can be drawn as large as the picker it replaces.
 */
export const PICKER_STAR = size(40, 60);

/** Whole stars to choose from; 0 is none. */
export const StarPicker = ({ rating, onChange }: { rating: number; onChange: (rating: number) => void }) => (
  <View role="radiogroup" aria-label="Rating" style={styles.row}>
    {STARS.map((star) => (
      <Ripple
        key={star}
        role="radio"
        aria-label={star === 1 ? '1 star' : `${star} stars`}
        aria-checked={star === rating}
        onPress={() => onChange(star)}
        {...spaceKey(() => onChange(star))}
        style={styles.choice}
      >
        <Icon name={star <= rating ? 'star' : 'star-border'} color={Color.ORANGE} size={PICKER_STAR} />
      </Ripple>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  choice: { padding: 4, borderRadius: TOUCH_TARGET },
});
