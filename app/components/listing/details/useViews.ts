import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getViews, incrementViews } from '@/app/api/listing';
import { appConfig } from '@/app/core/config';

/** How often the listing was seen. This showing counts too, once a run of the app. */
export function useViews(id: number) {
  const { mutate } = useMutation({
    mutationKey: ['incrementViews'],
    mutationFn: incrementViews,
    onSuccess: (_, counted) => {
      appConfig.sessionViews[counted.id] = true;
    },
  });
  useEffect(() => {
    if (id && !appConfig.sessionViews[id]) mutate({ id });
  }, [id, mutate]);

  const { data } = useQuery({
    queryKey: ['getViews', id],
    queryFn: () => getViews(id),
    enabled: Boolean(id),
  });
  return data ?? 0;
}
