export { ListingCard } from './ListingCard';
export { ListingRows, useListingRows } from './ListingRows';
export { ListingSkeletons } from './ListingSkeletons';
export { ListingSummary } from './ListingSummary';
export { ListingThumbnail } from './ListingThumbnail';
export { getPictureUrl, getSmallPictureUrl, getVideoThumbnailUrl } from './pictureUrls';
export { canRefresh, RefreshIcon } from './RefreshIcon';
export { RestoreListingButton } from './RestoreListingButton';
export { useListingCategory } from './useListingCategory';
