import type { UserSearch } from '@/app/api/requests';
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
      UserSearchesScreen: undefined;
      /** What is known already, or the number alone. */
      UserSearchDetailsScreen: { userSearch?: UserSearch; userSearchId?: number };
    }
  }
}

export const requestRoutes = {
  MyOrdersScreen: {
    trackedAs: 'my_request_list',
    load: () => import('./saved/MyOrdersScreen').then((module) => module.MyOrdersScreen),
  },
  NewOrderScreen: {
    forMembers: true,
    load: () => import('./create/NewOrderScreen').then((module) => module.NewOrderScreen),
  },
  NewOrderSelectLocation: {
    forMembers: true,
    load: () => import('./create/NewOrderSelectLocation').then((module) => module.NewOrderSelectLocation),
  },
  NewOrderAddDescription: {
    forMembers: true,
    load: () => import('./create/NewOrderAddDescription').then((module) => module.NewOrderAddDescription),
  },
  OrdersListScreen: {
    trackedAs: 'requested_listing_list',
    about: ({ where }) => where,
    load: () => import('./matched/OrdersListScreen').then((module) => module.OrdersListScreen),
  },
  UserSearchesScreen: {
    load: () => import('./others/UserSearchesScreen').then((module) => module.UserSearchesScreen),
  },
  UserSearchDetailsScreen: {
    trackedAs: 'request_detail',
    // Without a request it says so by itself, and leads to the map.
    about: ({ userSearch, userSearchId }) => userSearch?.user_search_id ?? userSearchId ?? 'none',
    opensAnew: true,
    load: () => import('./details/UserSearchDetailsScreen').then((module) => module.UserSearchDetailsScreen),
  },
} satisfies Partial<Routes>;
