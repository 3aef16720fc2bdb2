import type { Area } from '../area';
import type { Backend } from '../Backend';
import { pngOf } from '../drawing';
import { escape } from '../site';

/** A monogram in a colour that follows from the name. It is 200 high; the app stretches it, so give it its frame's shape. */
export function logoAt(backend: Backend, name: string, width = 200) {
  const initials = name
    .match(/\b[A-Z]/g)!
    .slice(0, 2)
    .join('');
  const hue = name.split('').reduce((sum, letter) => sum + letter.charCodeAt(0) * 7, 0) % 360;
  return `${backend.url}pictures/providers/${width}/${hue}/${initials}.png`;
}

export const logos: Area = {
  endpoints: [],
  pages(site) {
    site.get('/pictures/providers/:width/:hue/:initials.png', ({ params }, response) => {
      const width = Number(params.width);
      const tone = (light: number) => `hsl(${Number(params.hue)}, 50%, ${light}%)`;
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="200">
         <rect width="100%" height="200" fill="${tone(90)}"/><circle cx="50%" cy="100" r="58" fill="${tone(38)}"/>
         <text x="50%" y="116" text-anchor="middle" font-size="46" fill="#fff">${escape(params.initials)}</text></svg>`;
      response.type('png').send(pngOf(svg));
    });
  },
};
