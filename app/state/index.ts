export * from './auth';
export * from './backgroundUpload';
export * from './chat';
export {
  type ChatSection,
  convertSection,
  formatDateOfMessage,
  getMessageKey,
  mergeMessages,
} from './chatSections';
export { deleteLeftoverMedia, restoreDraft, storeFormInBackground } from './draftCopy';
export * from './drafts';
export * from './filter';
export * from './general';
export * from './hashtags';
export * from './listing';
export * from './messenger';
export * from './newListing';
export { retryPendingSignOuts } from './pendingSignOuts';
export { resetSortOnMapSearch } from './resetSortOnMapSearch';
export { restartSearch } from './restartSearch';
export {
  fetchAuthState,
  fetchLocalToken,
  loginAndFetchUser,
  refetchAndStoreUser,
  waitForSessionRestore,
} from './restoreSession';
export { loggedOut } from './signOut';
export { resetSearch, switchMapModeAndResetSearch } from './switchMapModeAndResetSearch';
export { useCloseModal } from './useCloseModal';
export { useCurrentLocation } from './useCurrentLocation';
export { useFetchIntercomUnreadCount } from './useFetchIntercomUnreadCount';
export { useFetchMsgCount } from './useFetchMsgCount';
export { useReportedListings } from './useReportedListings';
export { useSignedInQuery, useUserQueryKey } from './useSignedInQuery';
export { getUserImageUrl, type UserRecord, useUser } from './useUser';
