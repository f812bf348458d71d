import type { RouteDefinitions } from '@/app/core/navigation';
import type { SurveyingService } from './operations';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SurveyServiceScreen: undefined;
      SurveyServiceFormScreen: { service: SurveyingService; note?: string | null };
    }
  }
}

export const surveyingRoutes = {
  SurveyServiceScreen: {
    load: () => import('./SurveyServiceScreen').then((module) => module.SurveyServiceScreen),
  },
  SurveyServiceFormScreen: {
    requiresSignIn: true,
    about: ({ service }) => service,
    load: () => import('./SurveyServiceFormScreen').then((module) => module.SurveyServiceFormScreen),
  },
} satisfies Partial<RouteDefinitions>;
