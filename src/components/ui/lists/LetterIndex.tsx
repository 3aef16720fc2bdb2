import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { Label } from '../basics/Label';

export type LetterIndexProps = {
  /** A capital, or empty for "All": what the server takes as `alpha_search`. */
  chosen: string;
  onChoose: (letter: string) => void;
  color?: string;
};

const LETTERS = ['', ...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** The column "All", "A" to "Z" beside a list that the server narrows by a letter. All of it is in sight. */
export function LetterIndex({ chosen, onChoose, color = Color.PRIMARY }: LetterIndexProps) {
  const [height, setHeight] = useState(Infinity);
  const fontSize = Math.min(size(12, 18), (height / LETTERS.length) * 0.7);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.column}>
      {LETTERS.map((letter) => (
        <Pressable
          key={letter}
          role="button"
          // Android reads the first, a browser the second, where a button may not be `aria-selected`.
          accessibilityState={{ selected: letter === chosen }}
          aria-current={letter === chosen}
          onPress={() => onChoose(letter)}
          style={styles.letter}
        >
          <Label
            allowFontScaling={false}
            color={letter === chosen ? Color.BLACK : color}
            fontFamily={letter === chosen ? Fonts.Bold : Fonts.SemiBold}
            fontSize={fontSize}
          >
            {letter || 'All'}
          </Label>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: size(36, 56), paddingVertical: size(2, 6) },
  letter: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
