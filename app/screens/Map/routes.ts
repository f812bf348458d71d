import type { RouteDefinitions } from '@/app/core/navigation';
import { MapScreen } from './MapScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MapScreen: undefined;
    }
  }
}

export const mapRoutes = {
  MapScreen: { analyticsName: 'home_map', get: () => MapScreen },
} satisfies Partial<RouteDefinitions>;
