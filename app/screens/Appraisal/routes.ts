/*
 * Declares the params of the appraisal screens and describes how each screen is loaded. The steps
 * hand their values on through the `request` param instead of a shared store, and the type of this
 * param grows from step to step. Steps two to four also share a set of options.
 */
import type { RouteDefinitions } from '@/app/core/navigation';
import type { Place, Property, Requester } from './steps';

/** The values entered on the previous steps. The last step sends all of them. */
interface StepParams<Request> {
  request: Request;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AppraisalScreen: undefined;
      AppraisalFormFirstScreen: undefined;
      /**
       * The second step gets the requester, the third adds the property and the fourth adds the
       * place. The compiler thus rejects opening a step without the values of the steps before it.
       */
      AppraisalFormSecondScreen: StepParams<Requester>;
      AppraisalFormThirdScreen: StepParams<Requester & Property>;
      AppraisalFormFourthScreen: StepParams<Requester & Property & Place>;
      ConsultancyFormScreen: undefined;
    }
  }
}

const step = {
  requiresSignIn: true,
  animation: 'none',
  // The params may lack `request`, and the result is then `undefined`. The first step has no such
  // param and doesn't use these shared options.
  about: ({ request }: Partial<StepParams<unknown>>) => request,
} as const;

export const appraisalRoutes = {
  AppraisalScreen: {
    analyticsName: 'request_appraisal',
    // The module is imported when `load` is called, not when the routes are defined. The same
    // holds for the loaders below.
    load: () => import('./AppraisalScreen').then((module) => module.AppraisalScreen),
  },
  AppraisalFormFirstScreen: {
    analyticsName: 'request_appraisal_step_1',
    load: () => import('./AppraisalFormFirstScreen').then((module) => module.AppraisalFormFirstScreen),
  },
  AppraisalFormSecondScreen: {
    ...step,
    analyticsName: 'request_appraisal_step_2',
    load: () => import('./AppraisalFormSecondScreen').then((module) => module.AppraisalFormSecondScreen),
  },
  AppraisalFormThirdScreen: {
    ...step,
    analyticsName: 'request_appraisal_step_3',
    load: () => import('./AppraisalFormThirdScreen').then((module) => module.AppraisalFormThirdScreen),
  },
  AppraisalFormFourthScreen: {
    ...step,
    analyticsName: 'request_appraisal_step_4',
    load: () => import('./AppraisalFormFourthScreen').then((module) => module.AppraisalFormFourthScreen),
  },
  ConsultancyFormScreen: {
    load: () => import('./ConsultancyFormScreen').then((module) => module.ConsultancyFormScreen),
  },
} satisfies Partial<RouteDefinitions>;
