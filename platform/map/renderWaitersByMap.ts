/**
 * Contains a function for each map on the page that can be captured as an image. The function waits until the
 * map is fully rendered. The key is the element of the map.
 */
export const renderWaitersByMap = new Map<Element, () => unknown>();
