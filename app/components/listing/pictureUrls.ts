import { appConfig } from '@/app/core/config';

export const getFullPictureUrl = (fileName: string) =>
  `${appConfig.s3Images}/webp/original/props/${fileName}`;

/**
 * Returns the URL of a small picture for lists and cards. The listing screen can show the same picture
 * immediately from the cache.
 */
export const getSmallPictureUrl = (fileName: string) => `${appConfig.s3Images}/webp/200x0/props/${fileName}`;

export const getVideoThumbnailUrl = (fileName: string) => `${appConfig.s3Url}/thumbnails/${fileName}`;
