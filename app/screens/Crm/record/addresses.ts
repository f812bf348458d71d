import { appConfig } from '@/app/core/config';

export const updateImageUrl = (img: string) => `${appConfig.s3Url}/crm/updates/${encodeURIComponent(img)}`;
