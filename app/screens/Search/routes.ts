import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';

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
    analyticsName: 'search_qr',
    load: () => import('./scanner/BarcodeReaderScreen').then((module) => module.BarcodeReaderScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const searchModals = {
  search: {
    analyticsName: 'search',
    title: 'search',
    fillsDrawer: true,
    load: () => import('./modal/SearchModal').then((module) => module.SearchModal),
  },
  'search-daily-rental': {
    analyticsName: 'search',
    title: 'daily_rental_filters',
    contentHeight: true,
    load: () => import('./dailyRent/DailyRentSearchModal').then((module) => module.DailyRentSearchModal),
  },
} satisfies Partial<ModalDefinitions>;
