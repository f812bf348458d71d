import { appConfig } from '@/app/core/config';

/** The number of the listing that a code's text links to. */
export function findListingId(text: string) {
  const marker = appConfig.listingLinkMarker;
  const start = marker ? text.indexOf(marker) : -1;
  const digits = start < 0 ? undefined : /\d+/.exec(text.slice(start + marker.length))?.[0];
  return digits && Number(digits);
}
