import type { Routes } from '@/app/core/navigation';
import { MapScreen } from './MapScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MapScreen: undefined;
    }
  }
}

export const mapRoutes = {
  MapScreen: { get: () => MapScreen },
} satisfies Partial<Routes>;
