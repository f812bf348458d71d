import type { Routes } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AppraisalScreen: undefined;
      AppraisalFormFirstScreen: undefined;
      AppraisalFormSecondScreen: undefined;
      AppraisalFormThirdScreen: undefined;
      AppraisalFormFourthScreen: undefined;
      ConsultancyFormScreen: undefined;
    }
  }
}

export const appraisalRoutes = {
  AppraisalScreen: {
    trackedAs: 'request_appraisal',
    load: () => import('./AppraisalScreen').then((module) => module.AppraisalScreen),
  },
  AppraisalFormFirstScreen: {
    trackedAs: 'request_appraisal_step_1',
    load: () => import('./AppraisalFormFirstScreen').then((module) => module.AppraisalFormFirstScreen),
  },
  AppraisalFormSecondScreen: {
    forMembers: true,
    trackedAs: 'request_appraisal_step_2',
    animation: 'none',
    load: () => import('./AppraisalFormSecondScreen').then((module) => module.AppraisalFormSecondScreen),
  },
  AppraisalFormThirdScreen: {
    forMembers: true,
    trackedAs: 'request_appraisal_step_3',
    animation: 'none',
    load: () => import('./AppraisalFormThirdScreen').then((module) => module.AppraisalFormThirdScreen),
  },
  AppraisalFormFourthScreen: {
    forMembers: true,
    trackedAs: 'request_appraisal_step_4',
    animation: 'none',
    load: () => import('./AppraisalFormFourthScreen').then((module) => module.AppraisalFormFourthScreen),
  },
  ConsultancyFormScreen: {
    load: () => import('./ConsultancyFormScreen').then((module) => module.ConsultancyFormScreen),
  },
} satisfies Partial<Routes>;
