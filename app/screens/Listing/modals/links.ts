import { appConfig } from '@/app/core/config';
import { settings } from '@/app/core/settings';
import type { ShownListing } from '@/app/domain';

type Shared = Pick<ShownListing, 'id' | 'location'>;

const origin = 'utm_medium=share&utm_campaign=share-listing&utm_source=tarvik-android-share';

export const getListingLink = ({ id }: Shared) => `${appConfig.appUrl}/ad/${id}?${origin}`;
export const getQrUrl = ({ id }: Shared) => `${appConfig.s3Url}/qr/${id}.png`;
export const getPositionLink = ({ location }: Shared) =>
  `${settings.mapsUrl}?q=${location.lat},${location.lng}`;
