import type {
  GetPublicUserQuery,
  GetUserQuery,
  UpdateChangePhoneMutation,
  UserReviewsQuery,
} from '@/contract/generated';

/** The signed-in user's own record. */
export type User = NonNullable<GetUserQuery['User']['get']>;

/** What everybody may know of a user. */
export type PublicUser = NonNullable<GetPublicUserQuery['User']['get']>;

export type AuthUser = NonNullable<UpdateChangePhoneMutation['User']['updateChangePhone']>;

export type Review = UserReviewsQuery['User']['reviews']['reviews'][number];
