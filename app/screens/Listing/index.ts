// What pages of other kinds of listings are built from: one’s own, a project’s units.
export { ListingDescription } from './details/ListingDescription';
export { ListingDetails } from './details/ListingDetails';
export { ListingLocationMap } from './location/ListingLocationMap';
export { InstallmentPaymentsSection } from './main/InstallmentPaymentsSection';
export { ListingMainDetails } from './main/ListingMainDetails';
export { ListingMedia } from './media/ListingMedia';
export { ListingVideo } from './media/ListingVideo';
export { CallFollower } from './owner/CallFollower';
export { ListingPage } from './page/ListingPage';
export { useSwipe } from './page/useSwipe';
export { ListingScreenFooter } from './reservation/ListingScreenFooter';
export { sections } from './sections';
export { GenericLoanButton } from './services/GenericLoanButton';
export { GenericLoanSection } from './services/GenericLoanSection';
export type { ListingSectionProps } from './types';
export { useListing } from './useListing';
