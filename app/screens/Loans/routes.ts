import type { AlahliLoan, AlahliLoanInput } from '@/app/api/loans';
import type { RouteDefinitions } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';

interface CalculationParams {
  input: { data: AlahliLoanInput };
  result: AlahliLoan;
}

interface ListingParams {
  listing: Pick<ShownListing, 'id'>;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HomeFinanceCalculator: undefined;
      AljaziraCalculatorScreen: undefined;
      AlinmaCalculatorScreen: undefined;
      AlrajhiCalculatorScreen: undefined;
      AhaliCalculatorScreen: undefined;
      AhaliCalculatorResult: CalculationParams;
      AhaliCalculatorApplyFormScreen: CalculationParams;
      GenericLoanCalculatorScreen: ListingParams;
      GenericLoanWebViewScreen: ListingParams;
    }
  }
}

const perListing = {
  about: ({ listing }: Partial<ListingParams>) => listing?.id,
  opensScreenPerId: true,
} as const;

export const loanRoutes = {
  HomeFinanceCalculator: {
    analyticsName: 'mortgage_calculator',
    load: () => import('./banks/AljaziraScreens').then((module) => module.HomeFinanceCalculator),
  },
  AljaziraCalculatorScreen: {
    load: () => import('./banks/AljaziraScreens').then((module) => module.AljaziraCalculatorScreen),
  },
  AlinmaCalculatorScreen: {
    load: () => import('./banks/AlinmaCalculatorScreen').then((module) => module.AlinmaCalculatorScreen),
  },
  AlrajhiCalculatorScreen: {
    load: () => import('./banks/AlrajhiCalculatorScreen').then((module) => module.AlrajhiCalculatorScreen),
  },
  AhaliCalculatorScreen: {
    load: () => import('./snb/AhaliCalculatorScreen').then((module) => module.AhaliCalculatorScreen),
  },
  AhaliCalculatorResult: {
    about: ({ input, result }) => input && result,
    load: () => import('./snb/AhaliCalculatorResult').then((module) => module.AhaliCalculatorResult),
  },
  AhaliCalculatorApplyFormScreen: {
    requiresSignIn: true,
    about: ({ input, result }) => input && result,
    load: () =>
      import('./snb/AhaliCalculatorApplyFormScreen').then((module) => module.AhaliCalculatorApplyFormScreen),
  },
  GenericLoanCalculatorScreen: {
    requiresSignIn: true,
    ...perListing,
    analyticsName: 'generic_loan',
    load: () =>
      import('./financing/GenericLoanCalculatorScreen').then((module) => module.GenericLoanCalculatorScreen),
  },
  GenericLoanWebViewScreen: {
    requiresSignIn: true,
    ...perListing,
    load: () =>
      import('./financing/GenericLoanWebViewScreen').then((module) => module.GenericLoanWebViewScreen),
  },
} satisfies Partial<RouteDefinitions>;
