/**
 * The browser's maps whose picture can be taken, by the element that holds them. What was put on a
 * map is drawn some frames later; each answers once nothing is missing.
 */
export const drawnInFull = new Map<Element, () => unknown>();
