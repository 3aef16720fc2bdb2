/** Letters of any alphabet with their accents, spaces, hyphens and apostrophes. */
export const asName = (typed: string) => typed.replace(/[^\p{L}\p{M} '’-]/gu, '');

export const asDigits = (typed: string) => typed.replace(/\D/g, '');
