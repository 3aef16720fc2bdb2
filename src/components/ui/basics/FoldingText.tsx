import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { Label } from './Label';

const LINES = 2;
const LINE_HEIGHT = Math.round(size(20, 30));

/** A text cut to two lines, with "Read more" where it is longer. The key makes a list's reused row start afresh. */
export const FoldingText = ({ text }: { text?: string | null }) => !!text && <Folding key={text} text={text} />;

function Folding({ text }: { text: string }) {
  const [state, setState] = useState<'fits' | 'folded' | 'open'>('fits');
  // A browser does not report lines, so the text is allowed one more, and folds when it uses that.
  const lines = { fits: LINES + 1, folded: LINES, open: undefined }[state];
  const foldsAbove = (LINES + 0.5) * LINE_HEIGHT * PixelRatio.getFontScale();

  return (
    <View>
      <Label
        color={Color.DARK_GREY}
        numberOfLines={lines}
        onLayout={({ nativeEvent }) => state === 'fits' && nativeEvent.layout.height > foldsAbove && setState('folded')}
        style={styles.text}
      >
        {text}
      </Label>
      {state !== 'fits' && (
        <Label
          bolder
          role="button"
          aria-expanded={state === 'open'}
          onPress={() => setState(state === 'open' ? 'folded' : 'open')}
          style={[styles.text, styles.toggle]}
        >
          {state === 'open' ? 'Show less' : 'Read more'}
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: size(14, 22), lineHeight: LINE_HEIGHT },
  toggle: { alignSelf: 'flex-start', marginVertical: -8, paddingVertical: 12 },
});
