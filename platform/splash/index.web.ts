/** A browser shows nothing before the page draws. */
export function hideSplash() {}
