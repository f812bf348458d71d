import { appConfig } from '@/app/core/config';

/** Returns the id of the listing that a scanned code links to, or undefined for other codes. */
export function findListingIdInScannedCode(text: string) {
  const marker = appConfig.listingLinkMarker;
  const start = marker ? text.indexOf(marker) : -1;
  const digits = start < 0 ? undefined : /\d+/.exec(text.slice(start + marker.length))?.[0];
  return digits && Number(digits);
}
