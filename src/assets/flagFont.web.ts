import type * as Native from './flagFont';

/** Many computers have no flag emoji. The art is Twemoji's, under CC BY 4.0. */
export const flagFont: typeof Native.flagFont = {
  flags: require('country-flag-emoji-polyfill/dist/TwemojiCountryFlags.woff2'),
};
