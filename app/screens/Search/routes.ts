import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BarCodeReaderScreen: undefined;
    }
  }
}

export const searchRoutes = {
  BarCodeReaderScreen: {
    load: () => import('./scanner/BarcodeReaderScreen').then((module) => module.BarcodeReaderScreen),
  },
} satisfies Partial<Routes>;
