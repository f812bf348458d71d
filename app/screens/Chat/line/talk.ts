import { useMemo } from 'react';
import { SYSTEM_PEER_IDS } from '@/app/components/chat';
import { getExpiredUser } from '@/app/core/session';
import { appStore, useAppSelector } from '@/app/core/store';

/** The open conversation as it was when something began: when that ends, another may be open. */
export interface Talk {
  userId: number;
  pId: number;
  listingId?: number;
}

export const isOpen = ({ userId, pId }: Talk) => {
  const { auth, chat } = appStore.getState();
  // The page also waits for whoever's login has run out.
  return (auth.user?.user_id ?? getExpiredUser()) === userId && chat.user?.user_id === pId;
};

/** Nobody writes to the app itself, nor to oneself. */
export function useShouldHideInput() {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const pId = useAppSelector((state) => state.chat.user?.user_id);
  return pId !== undefined && (SYSTEM_PEER_IDS.includes(pId) || pId === userId);
}

/** Nothing where no message can be written. */
export function useTalk(): Talk | undefined {
  const isHidden = useShouldHideInput();
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const pId = useAppSelector((state) => state.chat.user?.user_id);
  const listingId = useAppSelector((state) => state.chat.listing?.id);
  return useMemo(
    () => (isHidden || !userId || !pId ? undefined : { userId, pId, listingId }),
    [isHidden, userId, pId, listingId],
  );
}
