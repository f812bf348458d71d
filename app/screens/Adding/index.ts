export { AddingListingLayout } from './AddingListingLayout';
export { postedMedia } from './postedMedia';
export { useDraft, useDraftValue } from './useDraft';
export { useSuccessText } from './useSuccessText';
