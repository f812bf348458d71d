import type {
  GetUserQuery,
  LoginMutation,
  UpdateChangePhoneMutation,
  UserReviewsQuery,
} from '@/contract/generated';

type FullUser = NonNullable<GetUserQuery['User']['get']>;

type KnownAtSignIn = keyof FullUser & keyof NonNullable<LoginMutation['User']['login']>['user'];

/**
 * The signed-in user. Many fields are optional, because they are missing in the response to a sign-in.
 * `fetchUser` loads them.
 */
export type User = Pick<FullUser, KnownAtSignIn> & Partial<FullUser>;

/** The fields of a user that everyone may see. */
export type PublicUser = Partial<User> & Pick<User, 'user_id'>;

export type AuthUser = NonNullable<UpdateChangePhoneMutation['User']['updateChangePhone']>;

export type Review = NonNullable<UserReviewsQuery['User']['reviews']['reviews']>[number];
