import type { GetUserQuery, UpdateChangePhoneMutation, UserReviewsQuery } from '@/contract/generated';

/** The signed-in user's own record. */
export type User = NonNullable<GetUserQuery['User']['get']>;

/** What everybody may know of a user. */
export type PublicUser = Partial<User> & Pick<User, 'user_id'>;

export type AuthUser = NonNullable<UpdateChangePhoneMutation['User']['updateChangePhone']>;

export type Review = UserReviewsQuery['User']['reviews']['reviews'][number];
