/** Letters of any alphabet with their accents, spaces, hyphens and apostrophes. */
export const asName = (typed: string) => typed.replace(/[^\p{L}\p{M} '’-]/gu, '');

/** Digits, and what people write between them. */
export const asPhone = (typed: string) => typed.replace(/[^\d\s().+-]/g, '');
