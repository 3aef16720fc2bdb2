import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BACK_GESTURE, Color, Dimension, size } from '@/constants';
import DrawingCanvas, { type DrawingHandle } from '@/platform/DrawingCanvas';
import { RoundButton } from '../buttons/RoundButton';
import { Sheet } from '../overlay/Sheet';
import { SheetHeading } from '../overlay/SheetHeading';

type Props = {
  title: string;
  visible: boolean;
  /** `encoded` is a PNG in Base64, without prefix: `base64Uri` shows it. */
  onSave?: (signature: { encoded: string }) => void;
  /** Closed without a signature. */
  onClose: () => void;
  primaryColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Its owner turns `visible` off, in `onSave` and in `onClose`. */
export function SignatureCaptureModal({ title, visible, onSave, onClose, primaryColor = Color.PRIMARY, style }: Props) {
  return (
    <Sheet
      takesStrokes
      label={title}
      visible={visible}
      onClose={onClose}
      heading={<SheetHeading title={title} color={primaryColor} icon="close" iconLabel="Close" onPress={onClose} />}
      style={[styles.sheet, style]}
    >
      {/* Dropped at once, so that nobody signs over the last person's strokes. */}
      {visible && <Pad color={primaryColor} onSave={onSave} onClose={onClose} />}
    </Sheet>
  );
}

function Pad({ color, onSave, onClose }: Pick<Props, 'onSave' | 'onClose'> & { color: string }) {
  const canvas = useRef<DrawingHandle>(null);
  const stage = useRef<'blank' | 'drawn' | 'exporting'>('blank');

  const noteStroke = async () => {
    stage.current = 'drawn';
  };
  const reset = () => {
    stage.current = 'blank';
    // A WebView that is still loading has no methods yet.
    canvas.current?.clear?.();
  };
  const finish = () => {
    if (stage.current === 'blank') return onClose();
    if (stage.current === 'exporting') return;
    stage.current = 'exporting';
    canvas.current?.exportImage();
  };
  const save = async (encoded: string) => {
    if (stage.current !== 'exporting') return;
    stage.current = 'blank';
    onSave?.({ encoded });
  };

  const look = {
    backgroundColor: color,
    borderColor: color,
    border_radius: 5,
    labelStyle: styles.buttonText,
    style: styles.button,
  };
  return (
    <View style={styles.content}>
      <View style={styles.pad}>
        <DrawingCanvas
          ref={canvas}
          label="Signature pad"
          onStroke={noteStroke}
          onExport={save}
          dom={{ style: { flex: 1 }, scrollEnabled: false }}
        />
      </View>
      <View style={styles.buttons}>
        <RoundButton {...look} click={reset}>
          Reset
        </RoundButton>
        <RoundButton {...look} click={finish}>
          Done
        </RoundButton>
      </View>
    </View>
  );
}

const GAP = size(12, 20);

const styles = StyleSheet.create({
  sheet: { height: Dimension.relativeHeight(50) },
  content: { flex: 1, gap: GAP, padding: GAP, paddingTop: 0 },
  pad: {
    flex: 1,
    marginHorizontal: BACK_GESTURE - GAP,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Color.BORDER_NEW,
    borderRadius: 8,
  },
  buttons: { flexDirection: 'row', gap: GAP },
  button: { flex: 1 },
  buttonText: { fontSize: size(15, 22) },
});
