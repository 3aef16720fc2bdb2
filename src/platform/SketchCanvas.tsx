'use dom';
// Coloured strokes over a picture: in a WebView on Android, as it is in a browser.
// The canvas has the picture's own size and is only shown smaller, so what is seen is what is exported.
import { type DOMImperativeFactory, type DOMProps, useDOMImperativeHandle } from 'expo/dom';
import { type PointerEvent, type Ref, useEffect, useRef } from 'react';

/** Calls into a WebView return nothing, so the picture comes back through `onExport`. */
export interface SketchHandle extends DOMImperativeFactory {
  undo(): void;
  clear(): void;
  exportImage(): void;
}

type Props = {
  ref: Ref<SketchHandle>;
  /** A "data:" address, as a file would forbid the export. A new one drops the strokes. */
  background?: string;
  color: string;
  /** In points on the screen. */
  strokeWidth: number;
  type: 'image/jpeg' | 'image/png';
  /** A stroke was drawn or taken away. */
  onChange?: () => Promise<void>;
  /** Picture and strokes on white, in Base64 without prefix. */
  onExport: (base64: string) => Promise<void>;
  dom?: DOMProps;
};

type Point = [x: number, y: number];
type Stroke = { color: string; width: number; points: Point[] };

const BLANK = { width: 750, height: 1000 };

function paintStroke(canvas: HTMLCanvasElement, { color, width, points }: Stroke) {
  const pen = canvas.getContext('2d')!;
  Object.assign(pen, { strokeStyle: color, lineWidth: width, lineCap: 'round', lineJoin: 'round' });
  pen.beginPath();
  // Just beside the first point, so that a tap leaves a dot.
  pen.moveTo(points[0][0] - 0.1, points[0][1]);
  points.forEach((point) => pen.lineTo(...point));
  pen.stroke();
}

function paint(canvas: HTMLCanvasElement, picture: HTMLImageElement | undefined, strokes: Stroke[]) {
  canvas.width = picture?.naturalWidth ?? BLANK.width;
  canvas.height = picture?.naturalHeight ?? BLANK.height;
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  if (picture) pen.drawImage(picture, 0, 0);
  strokes.forEach((stroke) => paintStroke(canvas, stroke));
}

async function loadPicture(address?: string) {
  if (!address) return;
  const picture = Object.assign(new Image(), { src: address });
  return picture.decode().then(
    () => picture,
    () => undefined,
  );
}

/** Where the pointer is on the picture, which is fitted into the middle of the element. */
function locate({ currentTarget: canvas, clientX, clientY }: PointerEvent<HTMLCanvasElement>) {
  const box = canvas.getBoundingClientRect();
  const scale = Math.max(canvas.width / box.width, canvas.height / box.height);
  const point: Point = [
    (clientX - box.left - box.width / 2) * scale + canvas.width / 2,
    (clientY - box.top - box.height / 2) * scale + canvas.height / 2,
  ];
  return { point, scale };
}

export default function SketchCanvas({ ref, background, color, strokeWidth, type, onChange, onExport }: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const picture = useRef<ReturnType<typeof loadPicture>>(undefined);
  const strokes = useRef<Stroke[]>([]);
  /** The finger that is drawing. A resting palm or a second finger does not join in. */
  const drawingPointer = useRef<number>(undefined);

  async function repaint() {
    const awaited = picture.current;
    const loaded = await awaited;
    if (!canvas.current || awaited !== picture.current) return;
    paint(canvas.current, loaded, strokes.current);
    canvas.current.style.pointerEvents = 'auto';
  }

  useEffect(() => {
    picture.current = loadPicture(background);
    strokes.current = [];
    // Until the picture is painted, a stroke would lie elsewhere on it.
    canvas.current!.style.pointerEvents = 'none';
    void repaint();
  }, [background]);

  function keepStrokes(kept: Stroke[]) {
    if (!strokes.current.length) return;
    strokes.current = kept;
    void repaint();
    void onChange?.();
  }

  useDOMImperativeHandle(ref, () => ({
    undo: () => keepStrokes(strokes.current.slice(0, -1)),
    clear: () => keepStrokes([]),
    exportImage: () =>
      void repaint().then(() => canvas.current && onExport(canvas.current.toDataURL(type).split(',')[1])),
  }));

  function begin(event: PointerEvent<HTMLCanvasElement>) {
    if (drawingPointer.current !== undefined) return;
    drawingPointer.current = event.pointerId;
    event.currentTarget.setPointerCapture(event.pointerId);
    const { point, scale } = locate(event);
    const stroke = { color, width: strokeWidth * scale, points: [point] };
    strokes.current.push(stroke);
    paintStroke(event.currentTarget, stroke);
    void onChange?.();
  }

  function extend(event: PointerEvent<HTMLCanvasElement>) {
    const stroke = strokes.current.at(-1);
    if (event.pointerId !== drawingPointer.current || !stroke) return;
    stroke.points.push(locate(event).point);
    paintStroke(event.currentTarget, { ...stroke, points: stroke.points.slice(-2) });
  }

  function end({ pointerId }: PointerEvent) {
    if (pointerId === drawingPointer.current) drawingPointer.current = undefined;
  }

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label="Drawing surface"
      onPointerDown={begin}
      onPointerMove={extend}
      onPointerUp={end}
      onPointerCancel={end}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: 'contain',
        touchAction: 'none',
        cursor: 'crosshair',
      }}
    />
  );
}
