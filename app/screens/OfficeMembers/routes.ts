import type { Routes } from '@/app/core/navigation';

/** Which membership, or invitation to one, is meant. A link may lack it. */
interface Membership {
  sub_user_id?: number;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AcceptJoiningToOfficeRequestScreen: Membership | undefined;
      OfficeEmployeeRemovalScreen: Membership | undefined;
    }
  }
}

export const officeMemberRoutes = {
  AcceptJoiningToOfficeRequestScreen: {
    trackedAs: 'join_office',
    load: () =>
      import('./AcceptJoiningToOfficeRequestScreen').then(
        (module) => module.AcceptJoiningToOfficeRequestScreen,
      ),
  },
  OfficeEmployeeRemovalScreen: {
    trackedAs: 'leave_office',
    load: () => import('./OfficeEmployeeRemovalScreen').then((module) => module.OfficeEmployeeRemovalScreen),
  },
} satisfies Partial<Routes>;
