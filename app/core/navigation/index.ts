export { useAppRoute, useCurrentScreen, useIsOpen, useKeepTyped } from './hooks';
export { closeLayers, fromOutside, useCalledAway, useIsCovered } from './layers';
export type { GlobalModalType, ModalFrame, ModalParams, Modals, OpenedModal } from './modals';
export {
  canReturnTo,
  coveredPage,
  currentEntry,
  currentScreen,
  navigate,
  navigationRef,
  openAbove,
  resetToMap,
  startAtMap,
} from './navigationRef';
export { keepTyped } from './typed';
export type { RouteFrame, RouteName, RouteParams, Routes, Tracked } from './types';
export { LeadOn, useAppNavigation } from './useAppNavigation';
export { useBackHandler } from './useBackHandler';
export { useFormPages } from './useFormPages';
export { useHardwareBackHandler } from './useHardwareBackHandler';
export { useIsCurrentScreen } from './useIsCurrentScreen';
