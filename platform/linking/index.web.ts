import { onSimulatedPlatformEvent } from '@/platform/outside/index.web';
import { isAllowedAddress, OWN_SCHEME } from './allowed';
import { webAddressOf } from './webAddress';

const listeners = new Set<(url: string) => void>();

const isOwn = (url: string) => url.toLowerCase().startsWith(OWN_SCHEME);

function arrive(url: string) {
  for (const listener of [...listeners]) listener(url);
}

/** A page is started by a link of the app's as `/?link=tarviksa://ad/123`. */
export async function getInitialUrl(): Promise<string | null> {
  const link = new URLSearchParams(location.search).get('link');
  return link && isOwn(link) ? link : null;
}

export function onUrl(listener: (url: string) => void) {
  const stop = onSimulatedPlatformEvent('link', ({ url }) => listener(url));
  listeners.add(listener);
  return () => {
    stop();
    listeners.delete(listener);
  };
}

export async function openAddress(address: string) {
  if (!isAllowedAddress(address)) throw new Error('This address cannot be opened');
  const target = webAddressOf(address);
  if (isOwn(target)) return arrive(target);
  // A number or a mail address too: the browser's question about the program that
  // takes it would otherwise hold up this page until it is answered.
  const page = open(target, '_blank');
  // With "noopener" nobody would know whether there is one.
  if (page) page.opener = null;
  // Safari opens none once an answer has been awaited after the press. Whoever types by then has gone on.
  else if (!document.activeElement?.matches('input, textarea')) location.assign(target);
}
