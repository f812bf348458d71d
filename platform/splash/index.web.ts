/** Does nothing: browsers have no native splash screen. */
export function hideSplash() {}
