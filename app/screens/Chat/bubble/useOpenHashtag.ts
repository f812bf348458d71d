import type { Thread } from '@/app/api/chat';
import { useAppNavigation } from '@/app/core/navigation';
import { isOnlyNumber } from '@/app/domain';
import { checkContentHasPages } from '@/app/state';
import { getParamsForHashtagTarget } from './getParamsForHashtagTarget';

/**
 * Returns a function that opens the screen for a hashtag. Unknown hashtags do nothing. Uses `push`, so that
 * going back always returns to this conversation, even if the same screen is already open below the chat.
 */
export function useOpenHashtag(message: Thread) {
  const { push } = useAppNavigation();

  return (hashtag: string) => {
    const tag = hashtag.replace(/[#,]/g, '');
    if (isOnlyNumber(tag)) return push('ListingScreen', { listingId: Number.parseInt(tag, 10) });
    const row = checkContentHasPages(message.content).find(({ hash }) => hash === hashtag);
    if (row?.navigateTo)
      (push as (name: string, params: object) => void)(row.navigateTo, getParamsForHashtagTarget(message));
  };
}
