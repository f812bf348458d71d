// Exports the parts of the listing screen that the owner's screen and the project unit screen also use.
export { ListingDescription } from './details/ListingDescription';
export { ListingDetails } from './details/ListingDetails';
export { ListingLocationMap } from './location/ListingLocationMap';
export { InstallmentPaymentsSection } from './main/InstallmentPaymentsSection';
export { ListingMainDetails } from './main/ListingMainDetails';
export { ListingMedia } from './media/ListingMedia';
export { ListingVideo } from './media/ListingVideo';
export { CallTrackingProvider } from './owner/CallTrackingProvider';
export { ListingPage } from './page/ListingPage';
export { useSwipeBetweenListings } from './page/useSwipeBetweenListings';
export { ListingScreenFooter } from './reservation/ListingScreenFooter';
export { sections } from './sections';
export { GenericLoanButton } from './services/GenericLoanButton';
export { GenericLoanSection } from './services/GenericLoanSection';
export type { ListingSectionProps } from './types';
export { useListing } from './useListing';
