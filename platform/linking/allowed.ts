export const OWN_SCHEME = 'tarviksa:';

const ALLOWED = ['http:', 'https:', 'tel:', 'mailto:', 'sms:', 'geo:', 'google.navigation:', OWN_SCHEME];

/**
 * Addresses come from the server and from other users too: one that runs a script or reaches into
 * another app is never opened.
 */
export const isAllowedAddress = (address: string) => {
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(address)?.[0].toLowerCase();
  return scheme !== undefined && ALLOWED.includes(scheme);
};
