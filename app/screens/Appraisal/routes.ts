import type { Routes } from '@/app/core/navigation';
import type { Place, Property, Requester } from './steps';

/** What the pages before hold. The last one sends it all. */
interface Begun<Request> {
  request: Request;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AppraisalScreen: undefined;
      AppraisalFormFirstScreen: undefined;
      AppraisalFormSecondScreen: Begun<Requester>;
      AppraisalFormThirdScreen: Begun<Requester & Property>;
      AppraisalFormFourthScreen: Begun<Requester & Property & Place>;
      ConsultancyFormScreen: undefined;
    }
  }
}

const step = {
  forMembers: true,
  animation: 'none',
  about: ({ request }: Partial<Begun<unknown>>) => request,
} as const;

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
    ...step,
    trackedAs: 'request_appraisal_step_2',
    load: () => import('./AppraisalFormSecondScreen').then((module) => module.AppraisalFormSecondScreen),
  },
  AppraisalFormThirdScreen: {
    ...step,
    trackedAs: 'request_appraisal_step_3',
    load: () => import('./AppraisalFormThirdScreen').then((module) => module.AppraisalFormThirdScreen),
  },
  AppraisalFormFourthScreen: {
    ...step,
    trackedAs: 'request_appraisal_step_4',
    load: () => import('./AppraisalFormFourthScreen').then((module) => module.AppraisalFormFourthScreen),
  },
  ConsultancyFormScreen: {
    load: () => import('./ConsultancyFormScreen').then((module) => module.ConsultancyFormScreen),
  },
} satisfies Partial<Routes>;
