import { useMemo } from 'react';
import { appConfig } from '@/app/core/config';
import { appStore, useAppSelector } from '@/app/core/store';
import type { Listing, User } from '@/app/domain';
import { updateUser } from './auth';
import { fetchAuthState, fetchLocalToken } from './restoreSession';

export type UserRecord = Partial<User>;
type ListingOwnerIds = Pick<Partial<Listing>, 'user_id' | 'employee_user_id'>;

export function getUserImageUrl(user?: { img?: string | null } | null) {
  return user?.img ? `${appConfig.s3Url}/users/${user.img}` : `${appConfig.s3Assets}/beta/images/user.png`;
}

const paidColors: Record<number, 'YELLOW_05' | 'BLUE_05'> = { 2: 'YELLOW_05', 3: 'BLUE_05' };
const isSeenRecently = (lastSeen?: number | null) =>
  Boolean(lastSeen) && Math.floor(Date.now() / 1000 - Number(lastSeen)) <= 180;

function updateAuthUser(fields: UserRecord) {
  const { user } = appStore.getState().auth;
  if (user) appStore.dispatch(updateUser({ user: { ...user, ...fields } }));
}

/**
 * Returns information about the given user, or about the signed-in user by default. `user`, `isListingOwner`,
 * `isListingManager`, `isManager`, and `isEmployee` always refer to the signed-in user.
 */
export function useUser(otherUser?: UserRecord | null) {
  const user = useAppSelector((state) => state.auth.user);
  const subject: UserRecord | null = otherUser ?? user;
  const isUserSeenInLastThreeMinute = useMemo(() => isSeenRecently(subject?.last_seen), [subject]);
  const paid = subject?.paid ?? 0;

  return {
    user,
    color: paidColors[paid] ?? ('BLACK' as const),
    isPremium: paid === 2,
    isProfessional: paid === 3,
    isPremiumOrProfessional: paid === 2 || paid === 3,
    isSubscribed: paid > 0,
    isIamVerified: Boolean(subject?.iam_verified),
    isCommittedToFees: Boolean(subject?.fee),
    isVerifiedOffice: subject?.type === 1,
    isVerified: subject?.verified === 1,
    hasAds: Number(subject?.listings ?? 0) > 0,
    image: getUserImageUrl(subject),
    isUserSeenInLastThreeMinute,
    officeLocation: subject?.office_location,
    hasDailyRentable: subject?.has_daily_rentable,
    isListingOwner: (listing: ListingOwnerIds) =>
      Boolean(user) && (user?.user_id === listing.user_id || user?.user_id === listing.employee_user_id),
    isListingManager: (listing: ListingOwnerIds) => Boolean(user) && user?.user_id === listing.user_id,
    isManager: user?.manager_id === user?.user_id,
    isEmployee: Boolean(user?.manager_id) && user?.manager_id !== user?.user_id,
    updateAuthUser,
    fetchLocalToken,
    fetchAuthState,
    getUserImageUrl,
  };
}
