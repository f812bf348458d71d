export { useAppNavigation, useAppRoute, useCurrentScreen } from './hooks';
export type { GlobalModalType, ModalFrame, ModalParams, Modals, OpenedModal } from './modals';
export { currentScreen, navigate, navigationRef, resetToMap } from './navigationRef';
export type { AppNavigation, Route, RouteName, RouteParams, Routes, Tracked } from './types';
export { useHardwareBackHandler } from './useHardwareBackHandler';
export { useIsCurrentScreen } from './useIsCurrentScreen';
