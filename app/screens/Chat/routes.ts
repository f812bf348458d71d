import type { Routes } from '@/app/core/navigation';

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
    forMembers: true,
    trackedAs: 'chat_list',
    load: () => import('./ChatListScreen').then((module) => module.ChatListScreen),
  },
  ChatScreen: {
    trackedAs: 'chat',
    load: () => import('./ChatScreen').then((module) => module.ChatScreen),
  },
} satisfies Partial<Routes>;
