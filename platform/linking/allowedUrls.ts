export const APP_SCHEME = 'tarviksa:';

const ALLOWED_SCHEMES = [
  'http:',
  'https:',
  'tel:',
  'mailto:',
  'sms:',
  'geo:',
  'google.navigation:',
  APP_SCHEME,
];

const getScheme = (url: string) => /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';

/** Returns false for URLs that run scripts or reach into other apps. URLs may come from other users. */
export const isAllowedUrl = (url: string) => ALLOWED_SCHEMES.includes(getScheme(url));

/**
 * Whether a web page in the app may open this URL outside the page. Pages can do so without a press, so they
 * may not open text messages or the app's own links.
 */
export const mayWebPageOpenUrlOutside = (url: string) =>
  isAllowedUrl(url) && !['sms:', APP_SCHEME].includes(getScheme(url));
