'use dom';
// A surface to draw on: in a WebView on Android, as it is in a browser.
import { type DOMImperativeFactory, type DOMProps, useDOMImperativeHandle } from 'expo/dom';
import { type Ref, useEffect, useEffectEvent, useRef } from 'react';
import SignaturePad from 'signature_pad';

/** Calls into a WebView return nothing, so the picture comes back through `onExport`. */
export interface DrawingHandle extends DOMImperativeFactory {
  clear(): void;
  exportImage(): void;
}

type Props = {
  /** Must be created with the canvas: on Android it stays tied to the first WebView that it was given to. */
  ref: Ref<DrawingHandle>;
  label: string;
  onStroke: () => Promise<void>;
  /** The drawing on white, as a PNG in Base64 without prefix. */
  onExport: (base64: string) => Promise<void>;
  /** Calls `onExport` by itself when a stroke ends. */
  exportsEachStroke?: boolean;
  dom?: DOMProps;
};

/** Pixels per point: sharp enough for print, and the same on every device. */
const SCALE = 2;

export default function DrawingCanvas({ ref, label, onStroke, onExport, exportsEachStroke }: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<SignaturePad>(null);
  const reportStroke = useEffectEvent(() => void onStroke());
  const exportImage = () => void onExport(pad.current!.toDataURL('image/png').split(',')[1]);
  const finishStroke = useEffectEvent(() => exportsEachStroke && exportImage());

  useEffect(() => {
    const surface = canvas.current!;
    const drawing = new SignaturePad(surface, { backgroundColor: 'white', minWidth: 1, maxWidth: 3, minDistance: 2 });
    drawing.addEventListener('beginStroke', () => reportStroke());
    drawing.addEventListener('endStroke', () => finishStroke());
    pad.current = drawing;

    // A new size wipes a canvas.
    const resizing = new ResizeObserver(() => {
      surface.width = surface.clientWidth * SCALE;
      surface.height = surface.clientHeight * SCALE;
      surface.getContext('2d')!.scale(SCALE, SCALE);
      drawing.redraw();
    });
    resizing.observe(surface);
    return () => {
      resizing.disconnect();
      drawing.off();
    };
  }, []);

  useDOMImperativeHandle(ref, () => ({ clear: () => pad.current!.clear(), exportImage }), [exportImage]);

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={label}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', cursor: 'crosshair' }}
    />
  );
}
