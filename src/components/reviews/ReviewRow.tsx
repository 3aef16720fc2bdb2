/*
 * Draws one review as a row: the picture, a column with name, date, stars and text, and a delete
 * button if a handler was given. The stars and the text both go through `Captioned`, which can put
 * words before them. The row keeps no state of its own and leaves the deletion to its owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleImageView, FoldingText, IconButton, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { type Rating, Stars } from './Stars';

type Props = {
  name?: string | null;
  picture?: string | null;
  /**
   * Shown as it comes, so the owner has to format it.
   */
  date?: string | null;
  /**
   * `Stars` rounds it to halves and shows null or unreadable text as 0.
   */
  rating: Rating;
  review?: string | null;
  /** Cuts a long review to two lines. */
  folds?: boolean;
  /** Words before the stars and before the review. */
  captions?: { rating: string; review: string };
  /** Given for the user's own review. */
  onDelete?: () => void;
};

export function ReviewRow({ name, picture, date, rating, review, folds, captions, onDelete }: Props) {
  // A press on the delete button calls `onDelete` at once, so any question to the user belongs in
  // that handler.
  return (
    <View role="article" style={styles.row}>
      <CircleImageView uri={picture} size={size(40, 60)} bordered borderWidth={1} />
      <View style={styles.body}>
        <View style={styles.line}>
          <Label bolder color={Color.DARK_GREY} fontSize={size(15, 24)} style={styles.fill}>
            {name}
          </Label>
          <Label color={Color.GREY} fontSize={size(12, 18)}>
            {date}
          </Label>
        </View>
        <Captioned caption={captions?.rating}>
          <Stars rating={rating} />
        </Captioned>
        <Captioned caption={captions?.review}>
          {folds ? (
            <FoldingText text={review} />
          ) : (
            <Label color={Color.DARK_GREY} style={styles.text}>
              {review}
            </Label>
          )}
        </Captioned>
      </View>
      {onDelete && (
        <IconButton
          name="delete-outline"
          label="Delete review"
          color={Color.RED}
          size={size(24, 36)}
          onPress={onDelete}
          style={styles.delete}
        />
      )}
    </View>
  );
}

/**
 * Without a caption, or with an empty one, the content is the only child and takes the whole line.
 */
const Captioned = ({ caption, children }: { caption?: string; children: ReactNode }) => (
  <View style={styles.line}>
    {!!caption && (
      <Label color={Color.GREY} style={styles.text}>
        {caption}
      </Label>
    )}
    <View style={styles.fill}>{children}</View>
  </View>
);

/**
 * `fill` takes the width that is left: it pushes the date to the right edge, and makes a long
 * review wrap beside its caption instead of under it. The caption and the unfolded review share
 * `text`, so their first lines sit at the same height. The negative margin of `delete` takes back
 * 8 of the row's gap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(12, 18),
    paddingVertical: size(12, 18),
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  body: { flex: 1, gap: size(3, 6) },
  line: { flexDirection: 'row', gap: 4 },
  fill: { flex: 1 },
  text: { fontSize: size(14, 22), lineHeight: Math.round(size(20, 30)) },
  delete: { alignSelf: 'flex-end', marginLeft: -8 },
});
