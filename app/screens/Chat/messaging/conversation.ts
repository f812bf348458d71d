import { useMemo } from 'react';
import { SYSTEM_PEER_IDS } from '@/app/components/chat';
import { getExpiredUserId } from '@/app/core/session';
import { appStore, useAppSelector } from '@/app/core/store';

/**
 * Identifies a conversation. Asynchronous code keeps this object, because another conversation may be open
 * when the code continues.
 */
export interface ConversationIds {
  ownId: number;
  peerId: number;
  listingId?: number;
}

/**
 * Whether a conversation belongs to the signed-in user, or to the user whose session has expired. That user's
 * screens stay open.
 */
export const isOwnConversation = ({ ownId }: ConversationIds) =>
  (appStore.getState().auth.user?.user_id ?? getExpiredUserId()) === ownId;

/**
 * Returns whether to hide the message input. Users can't write to the app's own accounts or to themselves.
 */
export function useShouldHideInput() {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const pId = useAppSelector((state) => state.chat.user?.user_id);
  return pId !== undefined && (SYSTEM_PEER_IDS.includes(pId) || pId === userId);
}

/** Returns the open conversation, or undefined if the user can't write messages there. */
export function useWritableConversation(): ConversationIds | undefined {
  const isHidden = useShouldHideInput();
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  const peerId = useAppSelector((state) => state.chat.user?.user_id);
  const listingId = useAppSelector((state) => state.chat.listing?.id);
  return useMemo(
    () => (isHidden || !ownId || !peerId ? undefined : { ownId, peerId, listingId }),
    [isHidden, ownId, peerId, listingId],
  );
}
