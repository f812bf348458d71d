export type { DevicePosition } from './distance';
export { ListingCard, type ListingCardProps } from './ListingCard';
export { ListingSummary, type ListingSummaryProps } from './ListingSummary';
export { getThumbnailUrl, ListingThumbnail } from './ListingThumbnail';
export { getListingPrice } from './price';
export { RefreshIcon } from './RefreshIcon';
export { RestoreListingButton } from './RestoreListingButton';
