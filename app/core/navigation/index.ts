export { useAppRoute, useCurrentScreen, useIsScreenInStack, useMarkUnsavedInput } from './hooks';
export type { GlobalModalType, ModalDefinitions, ModalOptions, ModalParams, ModalWithParams } from './modals';
export {
  canPopToScreen,
  currentEntry,
  currentScreen,
  findRouteKeyBelowCurrentScreen,
  getStackRoutes,
  navigate,
  navigationRef,
  openAllOnTop,
  openMapAsRoot,
  openOnTop,
  resetToMap,
} from './navigationRef';
export {
  closeOverlaysOnScreen,
  openFromOutside,
  useCloseOnLinkOrPushMessage,
  useIsScreenCovered,
} from './overlays';
export type { AnalyticsNameOption, RouteDefinitions, RouteName, RouteOptions, RouteParams } from './types';
export { markUnsavedInput } from './unsavedInput';
export { NavigationInterceptor, useAppNavigation } from './useAppNavigation';
export { useBackHandler } from './useBackHandler';
export { useCloseFormScreens } from './useCloseFormScreens';
export { useGetIsCurrentScreen } from './useGetIsCurrentScreen';
export { useHardwareBackHandler } from './useHardwareBackHandler';
