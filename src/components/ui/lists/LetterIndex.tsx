import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { Label } from '../basics/Label';

export type LetterIndexProps = {
  /** A capital, or empty for "All": what the server takes as `alpha_search`. */
  chosen: string;
  onChoose: (letter: string) => void;
  color?: string;
};

const LETTERS = ['', ...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** The column "All", "A" to "Z" beside a list that the server narrows by a letter. */
export function LetterIndex({ chosen, onChoose, color = Color.PRIMARY }: LetterIndexProps) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.column}
      contentContainerStyle={styles.letters}
    >
      {LETTERS.map((letter) => (
        <Pressable
          key={letter}
          role="button"
          aria-selected={letter === chosen}
          onPress={() => onChoose(letter)}
          style={styles.letter}
        >
          <Label
            color={letter === chosen ? Color.BLACK : color}
            fontFamily={letter === chosen ? Fonts.Bold : Fonts.SemiBold}
            fontSize={size(12, 18)}
          >
            {letter || 'All'}
          </Label>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 0, flexShrink: 0, width: size(36, 56) },
  letters: { flexGrow: 1, paddingVertical: size(6, 10) },
  letter: { flexGrow: 1, minHeight: size(22, 30), alignItems: 'center', justifyContent: 'center' },
});
