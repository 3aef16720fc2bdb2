'use dom';
// A surface to draw on: in a WebView on Android, as it is in a browser.
import { type DOMImperativeFactory, type DOMProps, useDOMImperativeHandle } from 'expo/dom';
import { type Ref, useEffect, useEffectEvent, useRef } from 'react';
import SignaturePad, { type PointGroup } from 'signature_pad';

/** Calls into a WebView return nothing, so the picture comes back through `onExport`. */
export interface DrawingHandle extends DOMImperativeFactory {
  clear(): void;
  exportImage(): void;
}

type Props = {
  /** Must be created with the canvas: on Android it stays tied to the first WebView that it was given to. */
  ref: Ref<DrawingHandle>;
  label: string;
  /** A stroke has ended. */
  onStroke: () => Promise<void>;
  /** The drawing on white, as a PNG in Base64 without prefix. */
  onExport: (base64: string) => Promise<void>;
  /** Calls `onExport` by itself when a stroke ends. For a surface in a page that scrolls. */
  exportsEachStroke?: boolean;
  dom?: DOMProps;
};

/** Pixels per point: sharp enough for print, and the same on every device. */
const SCALE = 2;

/** In points: a finger that taps moves less. */
const LEAST_STROKE = 10;

const hasMoved = ({ points }: PointGroup) =>
  points.some(({ x, y }) => Math.hypot(x - points[0].x, y - points[0].y) > LEAST_STROKE);

/** In a page, a straight stroke up or down was probably meant to scroll. */
function isScroll(drawing: PointGroup[]) {
  const points = drawing.flatMap((stroke) => stroke.points);
  const extent = (along: 'x' | 'y') => {
    const places = points.map((point) => point[along]);
    return Math.max(...places) - Math.min(...places);
  };
  return extent('x') < extent('y') / 4;
}

const scaled = (stroke: PointGroup, factor: number): PointGroup => ({
  ...stroke,
  points: stroke.points.map((point) => ({ ...point, x: point.x * factor, y: point.y * factor })),
});

export default function DrawingCanvas({ ref, label, onStroke, onExport, exportsEachStroke }: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const pad = useRef<SignaturePad>(null);
  const exportImage = () => void onExport(pad.current!.toDataURL('image/png').split(',')[1]);
  const finishStroke = useEffectEvent((drawing: SignaturePad) => {
    // A tap leaves a dot, which is no signature, yet may belong to one.
    const strokes = drawing.toData();
    if (!strokes.some(hasMoved)) return drawing.clear();
    void onStroke();
    // It stays, as it may be the first letter.
    if (exportsEachStroke && !isScroll(strokes)) exportImage();
  });

  useEffect(() => {
    const surface = canvas.current!;
    // When the page changes under a resting mouse, the browser tells of it without its button, which would end a stroke.
    const ignoreResting = (event: PointerEvent) => {
      if (!event.buttons && !event.movementX && !event.movementY) event.stopImmediatePropagation();
    };
    addEventListener('pointermove', ignoreResting, true);
    const drawing = new SignaturePad(surface, { backgroundColor: 'white', minWidth: 1, maxWidth: 3, minDistance: 2 });
    drawing.addEventListener('endStroke', () => finishStroke(drawing));
    pad.current = drawing;

    // A new size wipes a canvas. On a smaller one, as after a turn of the tablet, the strokes shrink with it.
    const resizing = new ResizeObserver(() => {
      const { clientWidth, clientHeight } = surface;
      // A covered screen has no size.
      if (!clientWidth || !clientHeight) return;
      const fit = Math.min(1, (clientWidth * SCALE) / surface.width, (clientHeight * SCALE) / surface.height);
      surface.width = clientWidth * SCALE;
      surface.height = clientHeight * SCALE;
      surface.getContext('2d')!.scale(SCALE, SCALE);
      drawing.fromData(drawing.toData().map((stroke) => scaled(stroke, fit)));
    });
    resizing.observe(surface);
    return () => {
      resizing.disconnect();
      removeEventListener('pointermove', ignoreResting, true);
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
