import { type ReactNode, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native';
import { heldWork } from '@/services/hold';
import { observable } from '@/services/observable';
import { Boundary } from '../basics/Boundary';
import { noteTap } from './TapGuard';

/** A question could lead to another screen, so it waits under the cover of a screen that is held. */
export const Layer = { sheet: 0, question: 1, hold: 2, notice: 3, banner: 4 } as const;

type Item = { id: string; layer: number; covers: boolean; node: ReactNode };

const items = observable<Item[]>([]);

function place(item: Item) {
  const all = items.get();
  const isHere = all.some(({ id }) => id === item.id);
  const next = isHere ? all.map((other) => (other.id === item.id ? item : other)) : [...all, item];
  items.set(next.sort((a, b) => a.layer - b.layer));
}

/** Whether a sheet, an alert or a running save lies over the screens. */
export const useIsCovered = () => useSyncExternalStore(items.subscribe, () => items.get().some((item) => item.covers));

type Props = {
  layer: number;
  /** Keeps screen readers and the keyboard from what lies below. */
  covers?: boolean;
  children: ReactNode;
};

/** Draws its content at the root, above all screens. There it can read the store, but has no navigation context. */
export function Overlay({ layer, covers = true, children }: Props) {
  const id = useId();
  const [thrown, setThrown] = useState<{ error: unknown }>();
  useLayoutEffect(() => {
    place({ id, layer, covers, node: <Boundary onError={(error) => setThrown({ error })}>{children}</Boundary> });
  }, [id, layer, covers, children]);
  useLayoutEffect(() => () => items.set(items.get().filter((item) => item.id !== id)), [id]);
  // What breaks at the root is the fault of the screen that put it there, and ends only that screen.
  if (thrown) throw thrown.error;
  return null;
}

/** Props that keep screen readers and the keyboard from a view. */
export const covered = (isCovered: boolean) =>
  ({
    'aria-hidden': isCovered,
    inert: isCovered,
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
  }) as const;

/** Sees each tap first. One that was on its way as the screen was held is dropped: a phone shows the cover late. */
const watchTaps = (layer: number) => ({
  onStartShouldSetResponderCapture(tap: GestureResponderEvent) {
    noteTap(tap);
    return layer < Layer.hold && heldWork.get().length > 0;
  },
});

export function OverlayRoot({ children }: { children: ReactNode }) {
  const all = useSyncExternalStore(items.subscribe, items.get);
  const top = all.findLastIndex((item) => item.covers);
  return (
    <View style={styles.root}>
      <View style={styles.root} {...covered(top >= 0)} {...watchTaps(Layer.sheet)}>
        {children}
      </View>
      {all.map(({ id, layer, node }, index) => (
        <View key={id} style={[StyleSheet.absoluteFill, styles.layer]} {...covered(index < top)} {...watchTaps(layer)}>
          {node}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden' },
  // A browser would scroll a hidden part into sight, and so pull a sheet that is still sliding in from under its guard.
  layer: {
    pointerEvents: 'box-none',
    ...Platform.select<object>({ web: { overflow: 'clip' }, default: { overflow: 'hidden' } }),
  },
});
