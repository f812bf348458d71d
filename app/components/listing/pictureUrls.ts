import { appConfig } from '@/app/core/config';

export const getPictureUrl = (name: string) => `${appConfig.s3Images}/webp/original/props/${name}`;

/** What rows and cards show; a page that follows has it at once. */
export const getSmallPictureUrl = (name: string) => `${appConfig.s3Images}/webp/200x0/props/${name}`;

export const getVideoThumbnailUrl = (name: string) => `${appConfig.s3Url}/thumbnails/${name}`;
