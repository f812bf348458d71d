import type { Modals, Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Links may lack either. */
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
    trackedAs: 'district_rating_data',
    about: ({ districtId }) => districtId ?? true,
    opensAnew: true,
    load: () => import('./rating/DistrictRatingScreen').then((module) => module.DistrictRatingScreen),
  },
  MojStatsScreen: { load: () => import('./moj/MojStatsScreen').then((module) => module.MojStatsScreen) },
} satisfies Partial<Routes>;

export const statsModals = {
  stats: { load: () => import('./StatsModal').then((module) => module.StatsModal) },
} satisfies Partial<Modals>;
