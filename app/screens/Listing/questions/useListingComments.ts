import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { updateList } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { asList, mergePages } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { Listing, ShownListing } from '@/app/domain';
import { addComment, getListingComments, type ListingComment } from './operations';

const PAGE = 5;
const none: ListingComment[] = [];

// The page's own record stays true when the user comes back to it.
const keepSwitch = (id: number, comments_enabled: boolean) =>
  queryClient.setQueriesData<Listing | null>({ queryKey: ['getById'] }, (listing) =>
    listing?.id === id ? { ...listing, comments_enabled } : listing,
  );

/** The questions of one listing. Mount it anew for another one. */
export function useListingComments({ id, comments_enabled }: ShownListing) {
  const [switched, setSwitched] = useState<boolean>();
  const isOn = switched ?? comments_enabled ?? true;

  const pages = useInfiniteQuery({
    queryKey: ['getListingComments', id],
    queryFn: async ({ pageParam }) =>
      (await getListingComments({ listing_id: id, page_size: PAGE, last_comment_id: pageParam })) ?? {
        comments: none,
        total: 0,
      },
    initialPageParam: '',
    getNextPageParam: (last) => {
      const comments = asList(last.comments);
      return comments.length < PAGE ? undefined : comments.at(-1)?.comment_id;
    },
    enabled: isOn,
  });

  const [chosen, setChosen] = useState<boolean>();
  const toggle = useSubmit(['switchQuestions', id], async (enabled: boolean) => {
    setChosen(enabled);
    const changed = await updateList({ id, input: { comments_enabled: enabled } });
    const isNowOn = changed.comments_enabled ?? true;
    keepSwitch(id, isNowOn);
    setSwitched(isNowOn);
  });

  const [sent, setSent] = useState(none);
  const add = useSubmit(['addComment', id], async (comment: string, onTaken: () => void) => {
    const question = await addComment({ comment, listing_id: id });
    setSent((earlier) => [question, ...earlier]);
    onTaken();
  });

  const comments = useMemo(
    () =>
      isOn
        ? mergePages<ListingComment>(
            [{ comments: sent }, ...(pages.data?.pages ?? [])],
            'comments',
            'comment_id',
          )
        : none,
    [isOn, sent, pages.data],
  );

  return {
    request: toRequestState(pages, 'questions_not_loaded'),
    isLoading: pages.isLoading,
    comments,
    // Shown as chosen while the server is asked; without its consent it goes back.
    commentsEnabled: (toggle.isPending ? chosen : undefined) ?? isOn,
    toggleListingComments: toggle.submit,
    isToggling: toggle.isPending,
    hasNextPage: pages.hasNextPage,
    fetchNextPage: pages.fetchNextPage,
    isFetchingNextPage: pages.isFetchingNextPage,
    addListingComment: add.submit,
    addCommentLoading: add.isPending,
  };
}
