import type { Routes } from '@/app/core/navigation';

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
    forMembers: true,
    trackedAs: 'wallet_history',
    load: () => import('./WalletScreen').then((module) => module.WalletScreen),
  },
  AddWalletBalanceScreen: {
    forMembers: true,
    trackedAs: 'add_wallet_balance',
    load: () => import('./AddWalletBalanceScreen').then((module) => module.AddWalletBalanceScreen),
  },
} satisfies Partial<Routes>;
