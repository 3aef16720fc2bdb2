// The shop's pictures, drawn when they are asked for.
import type { Area } from '../area';
import { pngOf } from '../drawing';
import { escape } from '../site';

/** Each stands in a square of 200. `dark` and `mid` are two tones of the picture's hue. */
const SHAPES = {
  // White parts are the same in each shape and stand out against the pale disc that `draw` puts
  // behind them. `draw` passes a lightness of 32% for `dark` and 62% for `mid`.
  vial: (dark: string, mid: string) =>
    `<rect x="80" y="36" width="40" height="20" rx="4" fill="${dark}"/><rect x="86" y="56" width="28" height="14" fill="${mid}"/>
     <rect x="66" y="66" width="68" height="100" rx="14" fill="#fff"/><rect x="66" y="96" width="68" height="46" fill="${mid}"/>
     <path d="M80 113h40M80 126h24" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`,
  // Drawn upright, then turned by 40 degrees around the middle of the square.
  syringe: (dark: string, mid: string) =>
    `<g transform="rotate(40 100 100)"><path d="M100 22v36M84 22h32M78 56h44M100 140v42" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>
     <rect x="86" y="58" width="28" height="84" rx="6" fill="#fff"/><rect x="86" y="92" width="28" height="52" rx="6" fill="${mid}"/>
     <path d="M86 72h12M86 84h12" stroke="${dark}" stroke-width="2"/></g>`,
  box: (dark: string, mid: string) =>
    `<path d="M42 76l20-20h96l-20 20z" fill="${mid}"/><path d="M138 76l20-20v84l-20 22z" fill="${dark}"/>
     <rect x="42" y="76" width="96" height="86" fill="#fff"/><path d="M90 96v32M74 112h32" stroke="${mid}" stroke-width="11"/>
     <path d="M60 145h60" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>`,
  jar: (dark: string, mid: string) =>
    `<rect x="52" y="68" width="96" height="28" rx="7" fill="${dark}"/><rect x="48" y="98" width="104" height="66" rx="16" fill="#fff"/>
     <circle cx="100" cy="131" r="17" fill="${mid}"/>`,
  tube: (dark: string, mid: string) =>
    `<path d="M66 36h68l-14 106H80z" fill="#fff"/><path d="M66 36h68v8H66zM71 74h58l-5 38H76z" fill="${mid}"/>
     <rect x="80" y="142" width="40" height="24" rx="4" fill="${dark}"/>`,
};

/**
 * Taken from the keys, so a new drawing above extends the type, and the route below accepts it
 * too.
 */
export type Shape = keyof typeof SHAPES;
/**
 * A `caption` takes precedence: with one, `draw` leaves out `title` and `line` and ignores
 * `isWide`.
 */
export type Look = {
  shape: Shape;
  hue: number;
  /** Beside the thing; with a second `line` it makes a banner. */
  title?: string;
  line?: string;
  /** For a frame that is as wide as the screen. */
  isWide?: boolean;
  /** Under the thing, in up to two lines. */
  caption?: string;
};

/**
 * Breaks the caption at spaces into rows of at most 14 characters: "Nitrile Gloves (100)" becomes
 * "Nitrile Gloves" at height 150 and "(100)" at 180. A third row would fall at 210, below the
 * frame of 200.
 */
function drawCaptioned(thing: string, caption: string, colour: string) {
  const lines = (caption.match(/\S.{0,13}(?= |$)/g) ?? []).map(
    (words, row) => `<text x="120" y="${150 + 30 * row}" text-anchor="middle">${escape(words)}</text>`,
  );
  // Scaled to 0.72, the square is 144 wide, and moving it by 48 centres it in the frame of 240.
  // Its lower edge is then at 132, which leaves room for the text.
  return `<g transform="translate(48 -12) scale(0.72)">${thing}</g>
    <g font-size="26" font-weight="700" fill="${colour}">${lines.join('')}</g>`;
}

function draw({ shape, hue, title, line, isWide, caption }: Look) {
  const tone = (light: number) => `hsl(${hue}, 62%, ${light}%)`;
  const thing = `<circle cx="100" cy="104" r="78" fill="${tone(84)}"/>${SHAPES[shape](tone(32), tone(62))}`;
  // Sizes above 20 are bold, so the title of 29 is and the line of 17 is not. Words are escaped
  // because they go into markup, where a bare & or < would break the drawing.
  const text = (y: number, size: number, words: string) =>
    `<text x="28" y="${y}" font-size="${size}" font-weight="${size > 20 ? 700 : 400}" fill="${tone(22)}">${escape(words)}</text>`;
  // A title with a line moves up to 94 to make room for it at 124; a title alone sits near the
  // middle, at 110.
  const words = line ? text(94, 29, title ?? '') + text(124, 17, line) : title ? text(110, 29, title) : '';
  // With words, the thing stands at the right: in a frame of 420 it is moved by 236, so its disc
  // ends at 414. Without words, moving it by 70 centres its 200 in the frame of 340.
  const width = caption ? 240 : isWide ? 840 : words ? 420 : 340;
  const content = caption
    ? drawCaptioned(thing, caption, tone(22))
    : `<g transform="translate(${words ? width - 184 : 70})">${thing}</g>${words}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="200" viewBox="0 0 ${width} 200">
    <rect width="100%" height="100%" fill="${tone(91)}"/>
    ${content}</svg>`;
}

/**
 * The address holds all that the route needs to draw the picture, so nothing is stored. The query
 * is left out when there is neither title nor caption. The home relies on that, as it appends its
 * own `?caption=` to a product's picture. `isWide` is added only when true, since the route takes
 * any text there as yes.
 */
export function pictureAt(url: string, { shape, hue, title = '', line = '', isWide, caption = '' }: Look) {
  const words = new URLSearchParams({ title, line, caption, ...(isWide && { isWide: 'yes' }) });
  return `${url}pictures/shop/${shape}/${hue}.png${title || caption ? `?${words}` : ''}`;
}

export const pictures: Area = {
  endpoints: [],
  pages(site) {
    site.get('/pictures/shop/:shape/:hue.png', ({ params, query }, response) => {
      // The shape comes from the address, so it is looked up among the object's own keys. With
      // `in`, a name such as "toString" would pass as a shape. The cast below rests on this check.
      if (!Object.hasOwn(SHAPES, params.shape)) return void response.sendStatus(404);
      // A missing word becomes an empty text, which `draw` treats as not given.
      const [title, line, caption] = [query.title, query.line, query.caption].map((words) => String(words ?? ''));
      const look = { shape: params.shape as Shape, hue: Number(params.hue), title, line, caption };
      response.type('png').send(pngOf(draw({ ...look, isWide: !!query.isWide })));
    });
  },
};
