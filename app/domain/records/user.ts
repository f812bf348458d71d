import type {
  GetUserQuery,
  LoginMutation,
  UpdateChangePhoneMutation,
  UserReviewsQuery,
} from '@/contract/generated';

type FullUser = NonNullable<GetUserQuery['User']['get']>;

type KnownAtSignIn = keyof FullUser & keyof NonNullable<LoginMutation['User']['login']>['user'];

/** The signed-in user's own record. The answer to a sign-in holds less of it than `fetchUser` gets. */
export type User = Pick<FullUser, KnownAtSignIn> & Partial<FullUser>;

/** What everybody may know of a user. */
export type PublicUser = Partial<User> & Pick<User, 'user_id'>;

export type AuthUser = NonNullable<UpdateChangePhoneMutation['User']['updateChangePhone']>;

export type Review = NonNullable<UserReviewsQuery['User']['reviews']['reviews']>[number];
