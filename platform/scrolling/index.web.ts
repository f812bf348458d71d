/** Not needed in browsers. */
export const letPageScroll = undefined;
