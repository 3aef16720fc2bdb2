'use dom';
// Draws a PDF with pdf.js: in a WebView on Android, as it is in a browser.
import './olderWebViews';
import type { DOMProps } from 'expo/dom';
import { getDocument, type PDFDocumentLoadingTask, type PDFPageProxy } from 'pdfjs-dist/legacy/build/pdf.min.mjs';
import * as pdfjsWorker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
import { type TouchEvent, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { PdfDecoders } from './PdfDecoders';

// With the worker's code at hand, pdf.js needs no file of its own for it.
Object.assign(globalThis, { pdfjsWorker });

const MAX_ZOOM = 4;
/**
 * In canvas pixels, to bound the memory of a page. One that is 2800 CSS pixels wide after zooming
 * would need 5600 at a pixel ratio of 2; it is drawn at 2800 and stretched by its style.
 */
const MAX_CANVAS_WIDTH = 2800;

type Props = { base64: string; onSettled: () => Promise<void>; dom?: DOMProps };

export default function PdfPages({ base64, onSettled }: Props) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const { scroller, zoom, sharpZoom, touches } = usePinch();
  // An effect event, so that a new `onSettled` does not load the document again.
  const settle = useEffectEvent(() => void onSettled());

  useEffect(() => {
    let task: PDFDocumentLoadingTask | undefined;
    async function readPages() {
      // `atob` gives one character per byte, so each character code is the byte itself.
      const data = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
      task = getDocument({ data, BinaryDataFactory: PdfDecoders });
      const pdf = await task.promise;
      // pdf.js counts pages from 1. If one page fails, the whole list does.
      return Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1)));
    }
    // A failure leaves an empty view instead of an error, and `onSettled` is called either way.
    readPages()
      .then(setPages, () => setPages([]))
      .finally(() => settle());
    // `task` is still undefined if `atob` threw on malformed Base64.
    return () => void task?.destroy();
  }, [base64]);

  return (
    <div
      ref={scroller}
      {...touches}
      style={{ position: 'absolute', inset: 0, overflow: 'auto', touchAction: 'pan-x pan-y' }}
    >
      <div style={{ width: `${zoom * 100}%`, display: 'grid', gap: 12 }}>
        {pages.map((page) => (
          <Page key={page.pageNumber} page={page} zoom={sharpZoom} />
        ))}
      </div>
    </div>
  );
}

/** The page forbids the browser's own zoom. Pages stretch while the fingers move, and are drawn sharp afterwards. */
function usePinch() {
  const scroller = useRef<HTMLDivElement>(null);
  const start = useRef({ spread: 0, zoom: 1 });
  // The zoom that the scroll position was last fitted to.
  const drawnZoom = useRef(1);
  const [zoom, setZoom] = useState(1);
  const [sharpZoom, setSharpZoom] = useState(1);
  const spreadOf = ({ touches }: TouchEvent) =>
    Math.hypot(touches[0].clientX - touches[1].clientX, touches[0].clientY - touches[1].clientY);

  // Keeps the middle of the view in place.
  useLayoutEffect(() => {
    const view = scroller.current!;
    const growth = zoom / drawnZoom.current;
    drawnZoom.current = zoom;
    // With a view 600 high, scrolled to 300, going from zoom 1 to 2 gives (300 + 300) * 2 - 300 =
    // 900. As a layout effect this happens before the browser paints, so the page does not jump.
    view.scrollTo(
      (view.scrollLeft + view.clientWidth / 2) * growth - view.clientWidth / 2,
      (view.scrollTop + view.clientHeight / 2) * growth - view.clientHeight / 2,
    );
  }, [zoom]);

  const touches = {
    onTouchStart(event: TouchEvent) {
      if (event.touches.length === 2) start.current = { spread: spreadOf(event), zoom };
    },
    onTouchMove(event: TouchEvent) {
      if (event.touches.length !== 2) return;
      // Reckoned from the start of the pinch, not from the last move. Fingers that go from 100 to
      // 250 apart turn zoom 1 into 2.5; at 500 apart the result 5 is cut to 4.
      setZoom(Math.min(MAX_ZOOM, Math.max(1, (start.current.zoom * spreadOf(event)) / start.current.spread)));
    },
    // Only now does `sharpZoom` follow, so pages are not rendered anew for each move.
    onTouchEnd: () => setSharpZoom(zoom),
  };
  return { scroller, zoom, sharpZoom, touches };
}

/** A page holds its picture only while it is in sight. */
function Page({ page, zoom }: { page: PDFPageProxy; zoom: number }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isInSight, setInSight] = useState(false);
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    // Several changes may arrive together; the last is the current one.
    const observer = new IntersectionObserver((entries) => setInSight(entries.at(-1)!.isIntersecting));
    observer.observe(canvas.current!);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const target = canvas.current!;
    const scale = Math.min(MAX_CANVAS_WIDTH, target.clientWidth * devicePixelRatio) / width;
    // Setting the size also wipes the canvas, and a size of 0 lets go of its pixels. The box keeps
    // its height through `aspectRatio`, so scrolling is not disturbed.
    Object.assign(target, isInSight ? { width: width * scale, height: height * scale } : { width: 0, height: 0 });
    if (!isInSight) return;
    const task = page.render({ canvas: target, viewport: page.getViewport({ scale }) });
    // It rejects when it is cancelled.
    task.promise.catch(() => {});
    // pdf.js refuses two renderings on one canvas at a time, so the old one must end before the
    // effect runs again. `zoom` is a dependency because it changes `clientWidth`.
    return () => task.cancel();
  }, [page, width, height, zoom, isInSight]);

  return (
    <div style={{ position: 'relative', aspectRatio: width / height, border: '1px solid #ddd' }}>
      <canvas
        ref={canvas}
        role="img"
        aria-label={`Page ${page.pageNumber}`}
        style={{ position: 'absolute', width: '100%', height: '100%' }}
      />
    </div>
  );
}
