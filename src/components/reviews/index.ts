export { countsAsSent, NO_REVIEW, RatingSheet, type RatingTexts, type ReviewDraft, reviewOnWire } from './RatingSheet';
export { ReviewRow } from './ReviewRow';
export { Stars } from './Stars';
