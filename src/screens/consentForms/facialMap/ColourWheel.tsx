/*
 * Lets the user turn a hue ring and hand back one colour through onPick. Turning the ring changes
 * only the wheel's own temporary colour, and the disc in the middle previews it. The disc and Done
 * pass that colour on, Reset passes black, and closing the sheet passes the colour it was opened
 * with, so the parent needs no separate close callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ColorPicker, { HueCircular } from 'reanimated-color-picker';
import { FormButton, Ripple, Sheet } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

type Props = { color: string; onPick: (color: string) => void };

export const ColourWheel = ({ visible, color, onPick }: Props & { visible: boolean }) => (
  <Sheet label="Colour" placement="center" visible={visible} onClose={() => onPick(color)} style={styles.sheet}>
    <Wheel color={color} onPick={onPick} />
  </Sheet>
);

function Wheel({ color, onPick }: Props) {
  // The prop is read on mount only. With black the ring is set to another colour, but tempColor
  // stays black until the ring is touched, so Done pressed at once still gives black.
  const [tempColor, setTempColor] = useState(color);
  const take = ({ hex }: { hex: string }) => setTempColor(hex);
  return (
    <>
      <View role="group" aria-label="Colour wheel" style={CommonStyle.contentCenter}>
        {/* The ring only turns the hue, and every hue of black is black: it starts at red, with no marker. */}
        <ColorPicker
          value={color === Color.BLACK ? Color.COLOR2 : color}
          sliderThickness={RING}
          thumbSize={RING}
          thumbStyle={{ opacity: tempColor === Color.BLACK ? 0 : 1 }}
          onChangeJS={take}
          // A tap on the hue at which the ring starts is no change.
          onCompleteJS={take}
        >
          <HueCircular style={styles.wheel} />
        </ColorPicker>
        <Ripple
          aria-label="Take this colour"
          onPress={() => onPick(tempColor)}
          style={[styles.centre, { backgroundColor: tempColor }]}
        />
      </View>
      <View style={styles.buttons}>
        <FormButton outlined style={styles.button} click={() => onPick(Color.BLACK)}>
          Reset
        </FormButton>
        <FormButton style={styles.button} click={() => onPick(tempColor)}>
          Done
        </FormButton>
      </View>
    </>
  );
}

const WHEEL = size(240, 380);
/**
 * Both the ring's thickness and its thumb's size. With WHEEL 240 and RING 36 the hole is 168 wide,
 * and the disc of 120 leaves 24 free around it.
 */
const RING = size(36, 54);
const PADDING = size(22, 36);

const styles = StyleSheet.create({
  sheet: { maxWidth: WHEEL + 2 * PADDING + 20, gap: PADDING, padding: PADDING },
  wheel: { width: WHEEL },
  centre: { position: 'absolute', width: WHEEL / 2, height: WHEEL / 2, borderRadius: WHEEL / 4 },
  buttons: { flexDirection: 'row', gap: size(10, 20) },
  button: { flex: 1 },
});
