import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PdfViewerScreen: { title: string; uri: string };
      WebViewScreen: { title: string; uri: string };
      ImagesScreen: { title: string; images: string[] };
      TarvikServicesPDFScreen: undefined;
      TarvikFAQScreen: undefined;
    }
  }
}

export const documentRoutes = {
  PdfViewerScreen: {
    about: ({ uri }) => uri,
    load: () => import('./PdfViewerScreen').then((module) => module.PdfViewerScreen),
  },
  WebViewScreen: {
    analyticsName: 'generic_webview',
    about: ({ uri }) => uri,
    load: () => import('./WebViewScreen').then((module) => module.WebViewScreen),
  },
  ImagesScreen: {
    about: ({ images }) => images,
    load: () => import('./ImagesScreen').then((module) => module.ImagesScreen),
  },
  TarvikServicesPDFScreen: {
    analyticsName: 'generic_webview',
    load: () => import('./GuideScreens').then((module) => module.TarvikServicesPDFScreen),
  },
  TarvikFAQScreen: {
    analyticsName: 'generic_webview',
    load: () => import('./GuideScreens').then((module) => module.TarvikFAQScreen),
  },
} satisfies Partial<RouteDefinitions>;
