/**
 * Characters in each font file. Every font weight has three files, made by `scripts/fonts.ts`. Browsers load
 * only the files with characters that a page contains.
 */
export const fontRanges = {
  // Contains the Arabic letters and their combining marks. If the marks were in another file, browsers would
  // show marked letters in a fallback font.
  arabic: 'U+0600-0670, U+200C-200E, U+FE70-FEFC',
  // Letters of other languages that use Arabic script, such as Urdu, and rare symbols.
  'arabic-more': 'U+0671-06FF, U+0750-077F, U+08A0-08FF, U+FB50-FDFF',
  latin:
    'U+0000-00FF, U+0131, U+0152-0153, U+02C6, U+02DA, U+02DC, U+2000-200B, U+2010-206F, U+20AC, U+2122, U+2212',
};
