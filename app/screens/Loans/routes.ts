import type { AlahliLoan, AlahliLoanInput } from '@/app/api/loans';
import type { Routes } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';

interface Calculated {
  input: { data: AlahliLoanInput };
  result: AlahliLoan;
}

interface Financed {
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
      AhaliCalculatorResult: Calculated;
      AhaliCalculatorApplyFormScreen: Calculated;
      GenericLoanCalculatorScreen: Financed;
      GenericLoanWebViewScreen: Financed;
    }
  }
}

const financed = { about: ({ listing }: Partial<Financed>) => listing?.id, opensAnew: true } as const;

export const loanRoutes = {
  HomeFinanceCalculator: {
    trackedAs: 'mortgage_calculator',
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
    forMembers: true,
    about: ({ input, result }) => input && result,
    load: () =>
      import('./snb/AhaliCalculatorApplyFormScreen').then((module) => module.AhaliCalculatorApplyFormScreen),
  },
  GenericLoanCalculatorScreen: {
    forMembers: true,
    ...financed,
    trackedAs: 'generic_loan',
    load: () =>
      import('./financing/GenericLoanCalculatorScreen').then((module) => module.GenericLoanCalculatorScreen),
  },
  GenericLoanWebViewScreen: {
    forMembers: true,
    ...financed,
    load: () =>
      import('./financing/GenericLoanWebViewScreen').then((module) => module.GenericLoanWebViewScreen),
  },
} satisfies Partial<Routes>;
