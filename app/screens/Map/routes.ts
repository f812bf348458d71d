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
  MapScreen: { trackedAs: 'home_map', get: () => MapScreen },
} satisfies Partial<Routes>;
