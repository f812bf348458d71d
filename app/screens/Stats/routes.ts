/*
 * Registers the two statistics screens and the `stats` modal, with the types of their params and
 * the functions that load them on demand.
 */
import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Both params are optional, because links may leave them out. */
      DistrictRatingScreen: { districtId?: number; districtName?: string };
      MojStatsScreen: { category: number } | undefined;
    }
  }
  interface ModalParamList {
    stats: undefined;
  }
}

export const statsRoutes = {
  DistrictRatingScreen: {
    analyticsName: 'district_rating_data',
    // `??` replaces just a missing id, so a screen opened without one still gives `true`, and an
    // id of 0 stays 0.
    about: ({ districtId }) => districtId ?? true,
    opensScreenPerId: true,
    load: () => import('./rating/DistrictRatingScreen').then((module) => module.DistrictRatingScreen),
  },
  MojStatsScreen: { load: () => import('./moj/MojStatsScreen').then((module) => module.MojStatsScreen) },
} satisfies Partial<RouteDefinitions>;

export const statsModals = {
  stats: { load: () => import('./StatsModal').then((module) => module.StatsModal) },
} satisfies Partial<ModalDefinitions>;
