/** Takes the place of the font's own line, which runs through Arabic letters. */
export const underline = (color: string) => ({ borderBottomWidth: 1, borderBottomColor: color });
