export const Fonts = {
  Regular: 'montserrat_regular',
  /** Android drops a font that is asked for `fontStyle: 'italic'` and has no such face. */
  Italic: 'montserrat_italic',
  Medium: 'montserrat_medium',
  Light: 'montserrat_light',
  SemiBold: 'montserrat_semibold',
  Bold: 'montserrat_bold',
} as const;

/** Every family that a text may name. `assets/fonts.ts` says which file stands behind each. */
export type FontFamily =
  (typeof Fonts)[keyof typeof Fonts] | 'ProductSans' | 'ProductSans-Regular' | 'ProductSans-Bold' | 'Calibre-Medium';
