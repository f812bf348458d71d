import type { RouteDefinitions } from '@/app/core/navigation';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatListScreen: undefined;
      ChatScreen: undefined;
    }
  }
}

export const chatRoutes = {
  ChatListScreen: {
    requiresSignIn: true,
    analyticsName: 'chat_list',
    load: () => import('./ChatListScreen').then((module) => module.ChatListScreen),
  },
  ChatScreen: {
    analyticsName: 'chat',
    load: () => import('./ChatScreen').then((module) => module.ChatScreen),
  },
} satisfies Partial<RouteDefinitions>;
