import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, Ripple } from '@/components/ui';
import { BannerColor, size, TOUCH_TARGET } from '@/constants';
import { RedNote } from './Block';

type Props = { text?: string | null; inFull?: boolean };

/** A long red text in one line, unless it is needed `inFull`. A tap shows all of it, and the next folds it again. */
export function FoldedNote({ text, inFull }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!text) return null;
  if (inFull) return <RedNote>{text}</RedNote>;
  return (
    <Ripple aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.note}>
      <RedNote singleLine={!isOpen} style={styles.text}>
        {text}
      </RedNote>
      <Icon name={isOpen ? 'expand-less' : 'expand-more'} color={BannerColor.error} size={size(20, 32)} />
    </Ripple>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(6, 12),
    minHeight: TOUCH_TARGET,
    // A line has room enough of its own.
    marginVertical: -size(5, 8),
  },
  text: { flex: 1 },
});
