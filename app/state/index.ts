export * from './auth';
export * from './backgroundUpload';
export * from './chat';
export {
  addMessages,
  type ChatSection,
  convertSection,
  formatDateOfMessage,
  keyOfMessage,
} from './chatSections';
export { deleteOldMedia, restoreDraftAfterCamera, withCopy } from './draftAtCamera';
export * from './drafts';
export { enterMapMode, resetSearch } from './enterMapMode';
export * from './filter';
export { endFormerLogins } from './formerLogins';
export * from './general';
export * from './hashtags';
export { keepMapUnsorted } from './keepMapUnsorted';
export * from './listing';
export * from './messenger';
export * from './newListing';
export { fetchAuthState, fetchLocalToken, loginBeingRestored, readUserAnew } from './restoreLogin';
export { searchAgain } from './searchAgain';
export { loggedOut } from './signOut';
export { useCloseModal } from './useCloseModal';
export { useCurrentLocation } from './useCurrentLocation';
export { useFetchIntercomUnreadCount } from './useFetchIntercomUnreadCount';
export { useFetchMsgCount } from './useFetchMsgCount';
export { useOwnKey, useOwnQuery } from './useOwnQuery';
export { useReportedListings } from './useReportedListings';
export { getUserImageUrl, type UserRecord, useUser } from './useUser';
