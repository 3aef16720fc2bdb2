import type { LayoutRectangle } from 'react-native';

type Size = { width: number; height: number };

const MARGIN = 12;
export const ARROW = 8;

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** Puts a tooltip on the roomier side of its target, and whole into the area even when the target is not. */
export function placeTooltip(tooltip: Size, target: LayoutRectangle, area: Size) {
  const middle = target.x + target.width / 2;
  const isBelow = target.y + target.height / 2 < area.height / 2;
  const top = isBelow ? target.y + target.height + ARROW + 2 : target.y - tooltip.height - ARROW - 2;
  const left = clamp(middle - tooltip.width / 2, MARGIN, area.width - tooltip.width - MARGIN);
  return {
    isBelow,
    left,
    top: clamp(top, MARGIN, area.height - tooltip.height - MARGIN),
    arrowLeft: clamp(middle - left - ARROW, MARGIN, tooltip.width - 2 * ARROW - MARGIN),
  };
}
