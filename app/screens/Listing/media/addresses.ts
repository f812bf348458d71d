import { appConfig } from '@/app/core/config';

export const getPictureUrl = (name: string) => `${appConfig.s3Images}/webp/original/props/${name}`;

// The variant that rows and cards have shown already: it is there at once.
export const getSmallPictureUrl = (name: string) => `${appConfig.s3Images}/webp/200x0/props/${name}`;

export const getVideoThumbnailUrl = (name: string) => `${appConfig.s3Url}/thumbnails/${name}`;

/** Tours may be typed without a scheme. What is no web address is not opened. */
export function getTourUrl(link?: string | null) {
  const text = link?.trim();
  if (!text) return undefined;
  if (/^https?:\/\//i.test(text)) return text;
  return /^[a-z][a-z0-9+.-]*:(?!\d)/i.test(text) ? undefined : `https://${text.replace(/^\/+/, '')}`;
}
