import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, size, TOUCH_TARGET } from '@/constants';
import DrawingCanvas, { type DrawingHandle } from '@/platform/DrawingCanvas';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';

type Props = {
  /** What the pad last reported. Taking it away wipes the pad. */
  value?: string;
  /** The drawing after each stroke, as a PNG in Base64; nothing after "Reset". */
  onChange: (drawn?: string) => void;
};

/** A pad that lies in a page. It needs no "Done". */
export function SignaturePad({ value, onChange }: Props) {
  const canvas = useRef<DrawingHandle>(null);
  const isEmpty = !value;
  // A WebView that is still loading has no methods yet.
  const wipe = () => canvas.current?.clear?.();
  useEffect(() => {
    if (isEmpty) wipe();
  }, [isEmpty]);
  const reset = () => {
    // There may be strokes that have not been reported.
    wipe();
    onChange();
  };

  return (
    <View>
      <View style={styles.pad}>
        <DrawingCanvas
          ref={canvas}
          label="Signature pad"
          exportsEachStroke
          onStroke={async () => {}}
          onExport={async (drawn) => onChange(drawn)}
          // Nested scrolling keeps a stroke from moving the page on Android.
          dom={{ style: { flex: 1 }, scrollEnabled: false, nestedScrollEnabled: true }}
        />
      </View>
      <Ripple onPress={reset} style={styles.reset}>
        <Label bolder fontSize={size(14, 22)}>
          Reset
        </Label>
      </Ripple>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: {
    height: size(160, 260),
    // Leaves the thumb room to scroll the page.
    marginHorizontal: size(32, 80),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Color.BORDER_NEW,
    borderRadius: 8,
  },
  reset: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: TOUCH_TARGET, paddingHorizontal: 12 },
});
