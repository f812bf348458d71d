import { onSimulatedPlatformEvent } from '@/platform/simulated/index.web';
import { APP_SCHEME, isAllowedUrl } from './allowedUrls';
import { toWebMapUrl } from './toWebMapUrl';

const listeners = new Set<(url: string) => void>();

const isAppLink = (url: string) => url.toLowerCase().startsWith(APP_SCHEME);

function notifyListeners(url: string) {
  for (const listener of [...listeners]) listener(url);
}

/** Returns the app link that the page was opened with, such as `/?link=tarviksa://ad/123`. */
export async function getUnhandledInitialUrl(): Promise<string | null> {
  const link = new URLSearchParams(location.search).get('link');
  return link && isAppLink(link) ? link : null;
}

export function onIncomingUrl(listener: (url: string) => void) {
  const stop = onSimulatedPlatformEvent('link', ({ url }) => listener(url));
  listeners.add(listener);
  return () => {
    stop();
    listeners.delete(listener);
  };
}

export async function openAllowedUrl(url: string) {
  if (!isAllowedUrl(url)) throw new Error('This URL is not allowed');
  const webUrl = toWebMapUrl(url);
  if (isAppLink(webUrl)) return notifyListeners(webUrl);
  // Open phone numbers and email addresses in a new window too. Otherwise the browser's prompt, which asks
  // for the program to use, would block this page.
  const newWindow = open(webUrl, '_blank');
  // Clear `opener` here instead of passing "noopener", because `open` would then always return null.
  if (newWindow) newWindow.opener = null;
  // Safari blocks a new window if the app has waited for a response since the press. In this case, open the
  // URL in the current window, unless the user is typing.
  else if (!document.activeElement?.matches('input, textarea')) location.assign(webUrl);
}
