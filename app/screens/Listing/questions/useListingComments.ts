import { useInfiniteQuery, useMutation } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { updateList } from '@/app/api/listing';
import { mergePages } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import type { Listing } from '@/app/domain';
import type { ShownListing } from '../types';
import { addComment, getListingComments, type ListingComment } from './operations';

const PAGE = 5;
const none: ListingComment[] = [];

async function saveSwitch(id: number, enabled: boolean) {
  const listing = await updateList({ id, input: { comments_enabled: enabled } });
  if (!listing) throw new Error('The listing was not changed');
  return listing.comments_enabled ?? true;
}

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
    getNextPageParam: ({ comments }) => (comments.length < PAGE ? undefined : comments.at(-1)?.comment_id),
    enabled: isOn,
  });

  const toggle = useMutation({
    mutationKey: ['updateList'],
    mutationFn: (enabled: boolean) => saveSwitch(id, enabled),
    onSuccess: (enabled) => {
      keepSwitch(id, enabled);
      setSwitched(enabled);
    },
  });

  const [sent, setSent] = useState(none);
  const add = useMutation({
    mutationKey: ['addComment'],
    mutationFn: async (comment: string) => {
      const question = await addComment({ comment, listing_id: id });
      if (!question) throw new Error('The question was not taken');
      return question;
    },
    onSuccess: (question) => setSent((earlier) => [question, ...earlier]),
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
    isLoading: pages.isLoading,
    comments,
    // Shown as chosen while the server is asked; without its consent it goes back.
    commentsEnabled: toggle.isPending ? toggle.variables : isOn,
    toggleListingComments: toggle.mutate,
    isToggling: toggle.isPending,
    hasNextPage: pages.hasNextPage,
    fetchNextPage: pages.fetchNextPage,
    isFetchingNextPage: pages.isFetchingNextPage,
    addListingComment: add.mutateAsync,
    addCommentLoading: add.isPending,
  };
}
