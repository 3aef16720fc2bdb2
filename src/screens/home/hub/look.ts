import { size } from '@/constants';

/** Between Home's cards, and around them. */
export const GAP = size(12, 20);

export const CARD_RADIUS = size(14, 20);
