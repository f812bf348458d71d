export { useAppNavigation, useAppRoute, useCurrentScreen } from './hooks';
export { currentScreen, navigate, navigationRef, resetToMap } from './navigationRef';
export type { AppNavigation, Route, RouteName, RouteParams, Routes } from './types';
export { useHardwareBackHandler } from './useHardwareBackHandler';
export { useIsCurrentScreen } from './useIsCurrentScreen';
