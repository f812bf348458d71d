import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { updateList } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { asList, mergePages } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { Listing, ShownListing } from '@/app/domain';
import { addComment, getListingComments, type ListingComment } from './operations';

const PAGE_SIZE = 5;
const none: ListingComment[] = [];

// Updates `comments_enabled` in all cached copies of the listing. Otherwise the switch would show the old
// setting when the user returns to the listing.
const updateCachedCommentsSetting = (id: number, comments_enabled: boolean) =>
  queryClient.setQueriesData<Listing | null>({ queryKey: ['getById'] }, (listing) =>
    listing?.id === id ? { ...listing, comments_enabled } : listing,
  );

/** Loads a listing's questions. The component must remount (`key={listing.id}`) when the listing changes. */
export function useListingComments({ id, comments_enabled }: ShownListing) {
  const [savedSetting, setSavedSetting] = useState<boolean>();
  const isOn = savedSetting ?? comments_enabled ?? true;

  const pages = useInfiniteQuery({
    queryKey: ['getListingComments', id],
    queryFn: async ({ pageParam }) =>
      (await getListingComments({ listing_id: id, page_size: PAGE_SIZE, last_comment_id: pageParam })) ?? {
        comments: none,
        total: 0,
      },
    initialPageParam: '',
    getNextPageParam: (lastPage) => {
      const comments = asList(lastPage.comments);
      return comments.length < PAGE_SIZE ? undefined : comments.at(-1)?.comment_id;
    },
    enabled: isOn,
  });

  const [requestedSetting, setRequestedSetting] = useState<boolean>();
  const toggle = useSubmit(['switchQuestions', id], async (enabled: boolean) => {
    setRequestedSetting(enabled);
    const updated = await updateList({ id, input: { comments_enabled: enabled } });
    const isNowOn = updated.comments_enabled ?? true;
    updateCachedCommentsSetting(id, isNowOn);
    setSavedSetting(isNowOn);
  });

  const [sentQuestions, setSentQuestions] = useState(none);
  const add = useSubmit(['addComment', id], async (comment: string, onSent: () => void) => {
    const question = await addComment({ comment, listing_id: id });
    setSentQuestions((previous) => [question, ...previous]);
    onSent();
  });

  const comments = useMemo(() => {
    if (!isOn) return none;
    const loaded = mergePages<ListingComment>(pages.data?.pages, 'comments', 'comment_id');
    const loadedIds = new Set(loaded.map(({ comment_id }) => comment_id));
    // Show a loaded question in place of the sent one, because it may contain the answer.
    return [...sentQuestions.filter(({ comment_id }) => !loadedIds.has(comment_id)), ...loaded];
  }, [isOn, sentQuestions, pages.data]);

  return {
    request: toRequestState(pages, 'questions_not_loaded'),
    isLoading: pages.isLoading,
    comments,
    // Shows the new setting while the request is in progress, and the old setting again if the request fails.
    commentsEnabled: (toggle.isPending ? requestedSetting : undefined) ?? isOn,
    toggleListingComments: toggle.submit,
    isToggling: toggle.isPending,
    hasNextPage: pages.hasNextPage,
    fetchNextPage: pages.fetchNextPage,
    isFetchingNextPage: pages.isFetchingNextPage,
    addListingComment: add.submit,
    addCommentLoading: add.isPending,
  };
}
