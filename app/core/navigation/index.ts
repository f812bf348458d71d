export { useAppNavigation, useAppRoute, useCurrentScreen, useIsOpen } from './hooks';
export { fromOutside, useCalledAway, useIsCovered } from './layers';
export type { GlobalModalType, ModalFrame, ModalParams, Modals, OpenedModal } from './modals';
export {
  coveredPage,
  currentEntry,
  currentScreen,
  navigate,
  navigationRef,
  openOver,
  resetToMap,
} from './navigationRef';
export type { AppNavigation, RouteFrame, RouteName, RouteParams, Routes, Tracked } from './types';
export { useBackHandler } from './useBackHandler';
export { useHardwareBackHandler } from './useHardwareBackHandler';
export { useIsCurrentScreen } from './useIsCurrentScreen';
