import type { Modals, Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BarCodeReaderScreen: undefined;
    }
  }
  interface ModalParamList {
    search: undefined;
    'search-daily-rental': undefined;
  }
}

export const searchRoutes = {
  BarCodeReaderScreen: {
    trackedAs: 'search_qr',
    load: () => import('./scanner/BarcodeReaderScreen').then((module) => module.BarcodeReaderScreen),
  },
} satisfies Partial<Routes>;

export const searchModals = {
  search: {
    trackedAs: 'search',
    title: 'search',
    fillsDrawer: true,
    load: () => import('./modal/SearchModal').then((module) => module.SearchModal),
  },
  'search-daily-rental': {
    trackedAs: 'search',
    title: 'daily_rental_filters',
    contentHeight: true,
    load: () => import('./dailyRent/DailyRentSearchModal').then((module) => module.DailyRentSearchModal),
  },
} satisfies Partial<Modals>;
