export { AddingListingLayout } from './AddingListingLayout';
export { getUploadedMedia } from './uploadedMedia';
export {
  useListingDraftAccessor,
  useListingDraftValue,
  useStartOrResumeDraftOnFocus,
} from './useListingDraft';
export { useShowListingAddedToast } from './useShowListingAddedToast';
