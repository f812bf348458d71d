import type { ModalDefinitions, RouteDefinitions } from '@/app/core/navigation';
import type { PublicUser } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ProfileScreen: { user_id: number };
      ReviewsScreen: { user: PublicUser };
    }
  }
  interface ModalParamList {
    'report-user': { userId: number };
  }
}

export const profileRoutes = {
  ProfileScreen: {
    analyticsName: 'profile_detail',
    about: ({ user_id }) => user_id,
    load: () => import('./ProfileScreen').then((module) => module.ProfileScreen),
  },
  ReviewsScreen: {
    analyticsName: 'user_rating_list',
    about: ({ user }) => user,
    load: () => import('./ReviewsScreen').then((module) => module.ReviewsScreen),
  },
} satisfies Partial<RouteDefinitions>;

export const profileModals = {
  'report-user': {
    title: 'report_user',
    load: () => import('./ReportUserModal').then((module) => module.ReportUserModal),
  },
} satisfies Partial<ModalDefinitions>;
