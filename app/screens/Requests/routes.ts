import type { UserSearch } from '@/app/api/requests';
import type { RouteDefinitions } from '@/app/core/navigation';
import type { MatchedListingsParams } from './matched/useFetchOrderList';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyOrdersScreen: undefined;
      NewOrderScreen: undefined;
      NewOrderSelectLocation: undefined;
      NewOrderAddDescription: undefined;
      OrdersListScreen: MatchedListingsParams;
      UserSearchesScreen: undefined;
      /** Requires either the loaded request or only its id. */
      UserSearchDetailsScreen: { userSearch?: UserSearch; userSearchId?: number };
    }
  }
}

export const requestRoutes = {
  MyOrdersScreen: {
    analyticsName: 'my_request_list',
    load: () => import('./saved/MyOrdersScreen').then((module) => module.MyOrdersScreen),
  },
  NewOrderScreen: {
    requiresSignIn: true,
    load: () => import('./create/NewOrderScreen').then((module) => module.NewOrderScreen),
  },
  NewOrderSelectLocation: {
    requiresSignIn: true,
    load: () => import('./create/NewOrderSelectLocation').then((module) => module.NewOrderSelectLocation),
  },
  NewOrderAddDescription: {
    requiresSignIn: true,
    load: () => import('./create/NewOrderAddDescription').then((module) => module.NewOrderAddDescription),
  },
  OrdersListScreen: {
    analyticsName: 'requested_listing_list',
    about: ({ where }) => where,
    load: () => import('./matched/OrdersListScreen').then((module) => module.OrdersListScreen),
  },
  UserSearchesScreen: {
    load: () => import('./others/UserSearchesScreen').then((module) => module.UserSearchesScreen),
  },
  UserSearchDetailsScreen: {
    analyticsName: 'request_detail',
    // Also opens without a request. The screen then shows an error and returns to the map.
    about: ({ userSearch, userSearchId }) => userSearch?.user_search_id ?? userSearchId ?? 'none',
    opensScreenPerId: true,
    load: () => import('./details/UserSearchDetailsScreen').then((module) => module.UserSearchDetailsScreen),
  },
} satisfies Partial<RouteDefinitions>;
