import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WalletScreen: undefined;
      AddWalletBalanceScreen: undefined;
    }
  }
}

export const walletRoutes = {
  WalletScreen: {
    requiresSignIn: true,
    analyticsName: 'wallet_history',
    load: () => import('./WalletScreen').then((module) => module.WalletScreen),
  },
  AddWalletBalanceScreen: {
    requiresSignIn: true,
    analyticsName: 'add_wallet_balance',
    load: () => import('./AddWalletBalanceScreen').then((module) => module.AddWalletBalanceScreen),
  },
} satisfies Partial<RouteDefinitions>;
