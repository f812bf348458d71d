import type { Thread } from '@/app/api/chat';
import { useAppNavigation } from '@/app/core/navigation';
import { isOnlyNumber } from '@/app/domain';
import { checkContentHasPages } from '@/app/state';
import { paramsOf } from './attachment';

/**
 * A hashtag that names no place does nothing. The way back from one leads to the conversation, even
 * when that was opened from the very page.
 */
export function useOpenHashtag(message: Thread) {
  const { push } = useAppNavigation();

  return (hashtag: string) => {
    const tag = hashtag.replace(/[#,]/g, '');
    if (isOnlyNumber(tag)) return push('ListingScreen', { listingId: Number.parseInt(tag, 10) });
    const row = checkContentHasPages(message.content).find(({ hash }) => hash === hashtag);
    if (row?.navigateTo) (push as (name: string, params: object) => void)(row.navigateTo, paramsOf(message));
  };
}
