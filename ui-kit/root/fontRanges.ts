/**
 * Each weight of the font comes in three files, and the browser loads those that a page has letters of.
 * `scripts/fonts.ts` makes them.
 */
export const fontRanges = {
  // With the marks that stand on its letters: apart from them, neither would be drawn in this font.
  arabic: 'U+0600-0670, U+200C-200E, U+FE70-FEFC',
  // The letters of other languages, and rare signs.
  'arabic-more': 'U+0671-06FF, U+0750-077F, U+08A0-08FF, U+FB50-FDFF',
  latin:
    'U+0000-00FF, U+0131, U+0152-0153, U+02C6, U+02DA, U+02DC, U+2000-200B, U+2010-206F, U+20AC, U+2122, U+2212',
};
