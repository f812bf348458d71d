import type { Routes } from '@/app/core/navigation';

/** Which membership, or invitation to one, is meant. */
interface Membership {
  sub_user_id: number;
  /** The words of the message that asks. Only the chat gives them: a link's could be forged. */
  request?: string;
}

const request = { about: ({ sub_user_id }: Partial<Membership>) => sub_user_id, opensAnew: true } as const;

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
    forMembers: true,
    ...request,
    trackedAs: 'join_office',
    load: () =>
      import('./AcceptJoiningToOfficeRequestScreen').then(
        (module) => module.AcceptJoiningToOfficeRequestScreen,
      ),
  },
  OfficeEmployeeRemovalScreen: {
    forMembers: true,
    ...request,
    trackedAs: 'leave_office',
    load: () => import('./OfficeEmployeeRemovalScreen').then((module) => module.OfficeEmployeeRemovalScreen),
  },
} satisfies Partial<Routes>;
