export const OWN_SCHEME = 'tarviksa:';

const ALLOWED = ['http:', 'https:', 'tel:', 'mailto:', 'sms:', 'geo:', 'google.navigation:', OWN_SCHEME];

const schemeOf = (address: string) => /^[a-z][a-z0-9+.-]*:/i.exec(address)?.[0].toLowerCase() ?? '';

/**
 * Addresses come from the server and from other users too: one that runs a script or reaches into
 * another app is never opened.
 */
export const isAllowedAddress = (address: string) => ALLOWED.includes(schemeOf(address));

/** A page opens by itself, without a press: the app's own links and written messages are not for it. */
export const isAllowedToPages = (address: string) =>
  isAllowedAddress(address) && !['sms:', OWN_SCHEME].includes(schemeOf(address));
