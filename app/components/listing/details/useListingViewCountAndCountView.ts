import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getViews, incrementViews } from '@/app/api/listing';
import { appConfig } from '@/app/core/config';

/** Counts the current view, once per app start, and returns how often the listing was viewed. */
export function useListingViewCountAndCountView(listingId: number) {
  const { mutate } = useMutation({
    mutationKey: ['incrementViews'],
    mutationFn: incrementViews,
    onSuccess: (_, variables) => {
      appConfig.sessionViews[variables.id] = true;
    },
  });
  useEffect(() => {
    if (listingId && !appConfig.sessionViews[listingId]) mutate({ id: listingId });
  }, [listingId, mutate]);

  const { data } = useQuery({
    queryKey: ['getViews', listingId],
    queryFn: () => getViews(listingId),
    enabled: Boolean(listingId),
  });
  return data ?? 0;
}
