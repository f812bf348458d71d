/** Underlines a text with a border. The font's own underline would cross Arabic letters. */
export const underline = (color: string) => ({ borderBottomWidth: 1, borderBottomColor: color });
