/*
 * Pins where a tooltip and its arrow go for a target in a corner, low in the area or far outside
 * it.
 */
import { placeTooltip } from './placeTooltip';

// Both limits bite in the first row: `left` would be 220 but stops at 88, and `arrowLeft` would be
// 274 but stops at 272.
test.each([
  ['in the top right corner', { x: 350, y: 10 }, { isBelow: true, left: 88, top: 60, arrowLeft: 272 }],
  ['at the lower left', { x: 20, y: 700 }, { isBelow: false, left: 12, top: 590, arrowLeft: 20 }],
  ['scrolled out of sight', { x: 180, y: 2000 }, { isBelow: false, left: 50, top: 688, arrowLeft: 142 }],
])('the tooltip of a target %s', (_, corner, place) => {
  const target = { ...corner, width: 40, height: 40 };
  expect(placeTooltip({ width: 300, height: 100 }, target, { width: 400, height: 800 })).toEqual(place);
});
