import { appConfig } from '@/app/core/config';
import { settings } from '@/app/core/settings';
import type { ShownListing } from '@/app/domain';

type SharedListing = Pick<ShownListing, 'id' | 'location'>;

const utmParams = 'utm_medium=share&utm_campaign=share-listing&utm_source=tarvik-android-share';

export const getListingShareLink = ({ id }: SharedListing) => `${appConfig.appUrl}/ad/${id}?${utmParams}`;
export const getListingQrCodeUrl = ({ id }: SharedListing) => `${appConfig.s3Url}/qr/${id}.png`;
export const getListingMapLink = ({ location }: SharedListing) =>
  `${settings.mapsUrl}?q=${location.lat},${location.lng}`;
