export { AddingListingLayout } from './AddingListingLayout';
export { postedMedia } from './postedMedia';
export { useSuccessText } from './useSuccessText';
