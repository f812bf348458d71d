import type { RouteDefinitions } from '@/app/core/navigation';

/** Params of a request to join or leave an office. */
interface Membership {
  sub_user_id: number;
  /** The text of the request. Passed only by the chat, because a text in a link could be forged. */
  request?: string;
}

const perMembership = {
  about: ({ sub_user_id }: Partial<Membership>) => sub_user_id,
  opensScreenPerId: true,
} as const;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AcceptJoiningToOfficeRequestScreen: Membership;
      OfficeEmployeeRemovalScreen: Membership;
    }
  }
}

export const officeMemberRoutes = {
  AcceptJoiningToOfficeRequestScreen: {
    requiresSignIn: true,
    ...perMembership,
    analyticsName: 'join_office',
    load: () =>
      import('./AcceptJoiningToOfficeRequestScreen').then(
        (module) => module.AcceptJoiningToOfficeRequestScreen,
      ),
  },
  OfficeEmployeeRemovalScreen: {
    requiresSignIn: true,
    ...perMembership,
    analyticsName: 'leave_office',
    load: () => import('./OfficeEmployeeRemovalScreen').then((module) => module.OfficeEmployeeRemovalScreen),
  },
} satisfies Partial<RouteDefinitions>;
