import { appConfig } from '@/app/core/config';

export const getImageUrlOfTaskUpdate = (img: string) =>
  `${appConfig.s3Url}/crm/updates/${encodeURIComponent(img)}`;
