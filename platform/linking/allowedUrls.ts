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

const BLOCKED_FOR_PAGES = [
  'sms:',
  'smsto:',
  'mms:',
  'mmsto:',
  'javascript:',
  'file:',
  'content:',
  APP_SCHEME,
];

/**
 * Whether a web page in the app may open this URL outside the page. Pages can do so without a press, so they
 * may not open text messages or the app's own links. URLs of all other apps are allowed only if
 * `canOpenOtherApps` is true.
 */
export const mayWebPageOpenUrlOutside = (url: string, canOpenOtherApps = false) =>
  (canOpenOtherApps || isAllowedUrl(url)) && !BLOCKED_FOR_PAGES.includes(getScheme(url));
