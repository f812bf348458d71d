import { useMemo } from 'react';
import { SYSTEM_PEER_IDS } from '@/app/components/chat';
import { appStore, useAppSelector } from '@/app/core/store';
import type { ChatUser } from '@/app/state';

/** The open conversation as it was when something began: when that ends, another may be open. */
export interface Talk {
  userId: number;
  pId: number;
  listingId?: number;
  opened: ChatUser;
}

export const isOpen = ({ opened, userId }: Talk) => {
  const { auth, chat } = appStore.getState();
  return chat.user === opened && auth.user?.user_id === userId;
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
  const opened = useAppSelector((state) => state.chat.user);
  const listingId = useAppSelector((state) => state.chat.listing?.id);
  return useMemo(() => {
    const pId = opened?.user_id;
    if (isHidden || !userId || !opened || pId === undefined || Number.isNaN(pId)) return undefined;
    return { userId, pId, listingId, opened };
  }, [isHidden, userId, opened, listingId]);
}
