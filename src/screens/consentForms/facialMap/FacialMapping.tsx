/*
 * Offers a free drawing surface with a chosen background, eight colours and a variable stroke.
 * Colour, width and background are state here and go down to SketchCanvas as props, while undo,
 * clear and export are called on its ref. Save only asks for an export: the picture comes back
 * later through onExport, where keep stores it and reports success.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { base64Uri, choosePicture, Label, Ripple, RoundButton, Screen } from '@/components/ui';
import { BACK_GESTURE, Color, CommonStyle, IsDevice, showMessage, size, TOUCH_TARGET } from '@/constants';
import SketchCanvas, { type SketchHandle } from '@/platform/SketchCanvas';
import { facialFiles } from '@/services/facialFiles';

/**
 * The keys serve as the spoken names and React keys of the swatches. The chosen one is found by
 * comparing values, so two entries of equal value would both appear checked.
 */
const PALETTE = {
  Black: Color.BLACK,
  Red: Color.RED,
  Orange: Color.ORANGE,
  Yellow: Color.YELLOW,
  Green: Color.GREEN,
  Blue: Color.BLUE,
  Violet: Color.VIOLATE,
  White: Color.WHITE,
};

/**
 * Goes round in steps of 2: from the initial 5 through 7, 9, 11 and 13 to 15, and then back to 3.
 */
const nextWidth = (width: number) => (width < 15 ? width + 2 : 3);

/** A drawing board by itself, which belongs to no form. */
export function FacialMapping() {
  // Its methods are called with `?.` on both levels, as they can be absent while the canvas is
  // loading. A tap then does nothing.
  const canvas = useRef<SketchHandle>(null);
  // The function itself is passed, not its result, so React calls it once on mount and the same
  // object serves all later renders.
  const [files] = useState(facialFiles);
  const [background, setBackground] = useState<string>();
  const [color, setColor] = useState<string>(PALETTE.Black);
  const [strokeWidth, setStrokeWidth] = useState(5);
  // What whileShown returns becomes the effect's cleanup, so it must be a function or nothing.
  useEffect(() => files.whileShown(), [files]);

  const selectBackground = () =>
    choosePicture({
      title: 'Select Background image',
      onPicked({ uri, base64 }) {
        // The picked file is handed to files, while the canvas gets the picture as a data address
        // made from its base64.
        files.adopt(uri);
        setBackground(base64Uri(base64));
      },
    });

  // Async because function props handed to a DOM component must be. If files.keep throws, the
  // success message is not reached.
  async function keep(base64: string) {
    files.keep(base64, 'png');
    showMessage('success', 'Success', 'Drawing saved.');
  }

  // The root makes the dot's area, not its diameter, grow with the stroke: width 3 gives 10, width
  // 5 about 12.9 and width 15 about 22.4. That is five times the area for five times the width.
  const dot = 10 * Math.sqrt(strokeWidth / 3);
  return (
    <Screen style={styles.screen}>
      <Ripple onPress={selectBackground} style={[CommonStyle.contentCenter, styles.target]}>
        <Label bolder fontSize={size(16, 26)}>
          Select Image
        </Label>
      </Ripple>
      <View style={styles.row}>
        <Ripple
          aria-label={`Stroke width ${strokeWidth}`}
          onPress={() => setStrokeWidth(nextWidth(strokeWidth))}
          style={[CommonStyle.contentCenter, styles.target, styles.width]}
        >
          <View style={[styles.dot, { width: dot, height: dot }]} />
        </Ripple>
        <RoundButton style={styles.button} labelStyle={styles.buttonText} click={() => canvas.current?.undo?.()}>
          Undo
        </RoundButton>
        <RoundButton style={styles.button} labelStyle={styles.buttonText} click={() => canvas.current?.clear?.()}>
          Clear
        </RoundButton>
        <RoundButton style={styles.button} labelStyle={styles.buttonText} click={() => canvas.current?.exportImage?.()}>
          Save
        </RoundButton>
      </View>
      <View style={styles.surface}>
        <SketchCanvas
          ref={canvas}
          background={background}
          color={color}
          strokeWidth={strokeWidth}
          type="image/png"
          onExport={keep}
          dom={{ style: { flex: 1 }, scrollEnabled: false }}
        />
      </View>
      <View role="radiogroup" aria-label="Colour" style={styles.palette}>
        {Object.entries(PALETTE).map(([name, swatch]) => (
          <Ripple
            key={name}
            role="radio"
            aria-label={name}
            aria-checked={swatch === color}
            onPress={() => setColor(swatch)}
            style={[CommonStyle.contentCenter, styles.target]}
          >
            <View style={[styles.swatch, swatch === color && styles.chosen, { backgroundColor: swatch }]} />
          </Ripple>
        ))}
      </View>
    </Screen>
  );
}

const PADDING = size(10, 20);
const TARGET = IsDevice() ? TOUCH_TARGET : 60;

/**
 * The surface's margin adds to the screen's padding, so the canvas begins BACK_GESTURE from the
 * edge whatever PADDING is. Changing one of the two alone would shift it.
 */
const styles = StyleSheet.create({
  screen: { gap: size(8, 16), padding: PADDING },
  row: { flexDirection: 'row', gap: size(8, 16) },
  target: { minWidth: TARGET, minHeight: TARGET },
  width: { borderRadius: TARGET / 2, backgroundColor: Color.PRIMARY },
  dot: { borderRadius: 20, backgroundColor: Color.WHITE },
  button: { flex: 1 },
  buttonText: { fontSize: size(16, 26) },
  surface: {
    flex: 1,
    marginHorizontal: BACK_GESTURE - PADDING,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  palette: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  swatch: {
    width: TARGET - 14,
    height: TARGET - 14,
    borderRadius: TARGET / 2,
    borderWidth: 1,
    borderColor: Color.BORDER_NEW,
  },
  chosen: {
    borderWidth: 2,
    borderColor: Color.PRIMARY,
    outlineWidth: 2,
    outlineColor: Color.PRIMARY_LIGHT1,
    outlineStyle: 'solid',
  },
});
