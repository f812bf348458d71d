import type { Routes } from '@/app/core/navigation';
import type { MatchedRequest } from './matched/useFetchOrderList';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyOrdersScreen: undefined;
      NewOrderScreen: undefined;
      NewOrderSelectLocation: undefined;
      NewOrderAddDescription: undefined;
      OrdersListScreen: MatchedRequest;
    }
  }
}

export const requestRoutes = {
  MyOrdersScreen: {
    trackedAs: 'my_request_list',
    load: () => import('./saved/MyOrdersScreen').then((module) => module.MyOrdersScreen),
  },
  NewOrderScreen: {
    load: () => import('./create/NewOrderScreen').then((module) => module.NewOrderScreen),
  },
  NewOrderSelectLocation: {
    load: () => import('./create/NewOrderSelectLocation').then((module) => module.NewOrderSelectLocation),
  },
  NewOrderAddDescription: {
    load: () => import('./create/NewOrderAddDescription').then((module) => module.NewOrderAddDescription),
  },
  OrdersListScreen: {
    trackedAs: 'requested_listing_list',
    about: ({ where, category }) => where && category,
    load: () => import('./matched/OrdersListScreen').then((module) => module.OrdersListScreen),
  },
} satisfies Partial<Routes>;
