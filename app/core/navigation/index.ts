export { useAppRoute, useCurrentScreen, useIsOpen, useUnsavedInput } from './hooks';
export type { GlobalModalType, ModalFrame, ModalParams, Modals, OpenedModal } from './modals';
export {
  canReturnTo,
  currentEntry,
  currentScreen,
  findRouteKeyBelow,
  navigate,
  navigationRef,
  openMapAsRoot,
  openOnTop,
  resetToMap,
} from './navigationRef';
export { closeOverlays, openFromOutside, useCloseOnNavigation, useIsCovered } from './overlays';
export type { RouteFrame, RouteName, RouteParams, Routes, Tracked } from './types';
export { markUnsavedInput } from './unsavedInput';
export { LeadOn, useAppNavigation } from './useAppNavigation';
export { useBackHandler } from './useBackHandler';
export { useFormPages } from './useFormPages';
export { useHardwareBackHandler } from './useHardwareBackHandler';
export { useIsCurrentScreen } from './useIsCurrentScreen';
