// The seeded pictures are drawn as SVG and served as PNG, because Android's `Image` draws no SVG.
import { Resvg } from '@resvg/resvg-js';

const FONTS = 'node_modules/@expo-google-fonts/outfit';

const font = {
  fontFiles: [`${FONTS}/400Regular/Outfit_400Regular.ttf`, `${FONTS}/700Bold/Outfit_700Bold.ttf`],
  defaultFontFamily: 'Outfit',
  // Reading them would take longer than drawing.
  loadSystemFonts: false,
};

const drawn = new Map<string, Buffer>();

/** At twice the drawing's size, to stay sharp on a phone. */
export function pngOf(svg: string) {
  const png = drawn.get(svg) ?? new Resvg(svg, { font, fitTo: { mode: 'zoom', value: 2 } }).render().asPng();
  drawn.set(svg, png);
  return png;
}
