export { AddingListingLayout } from './AddingListingLayout';
export { postedMedia } from './postedMedia';
export { useDraft, useDraftValue, useFlowBeginning } from './useDraft';
export { useSuccessText } from './useSuccessText';
