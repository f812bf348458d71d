import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { toRequestState, usePagedList } from '@/app/components/lists';
import { isFinalFailure } from '@/app/core/request';
import { getRealEstateProjectDeveloper, searchDeveloperProjects } from '../operations';

const PAGE_SIZE = 15;

export type PriceSort = 'asc' | 'desc';

export function useDeveloperDetails(developerId: number) {
  const [sortType, setSortType] = useState<PriceSort>();
  const profile = useQuery({
    queryKey: ['getRealEstateProjectDeveloper', developerId],
    queryFn: () => getRealEstateProjectDeveloper({ real_estate_developer_id: developerId }),
  });
  const { data, isError, error } = profile;

  const developerProjects = usePagedList({
    queryKey: ['searchDeveloperProjects', developerId, sortType],
    notLoaded: 'projects_not_loaded',
    fetchPage: (page: number = 1) =>
      searchDeveloperProjects({ developer_id: developerId, limit: PAGE_SIZE, page, sort: sortType }),
    listKey: 'list',
    idKey: 'id',
    nextCursor: ({ has_next_page }, { pages }) => (has_next_page ? pages + 1 : undefined),
  });

  return {
    developer: data ?? undefined,
    isMissing: data === null || (isError && !data && isFinalFailure(error)),
    request: toRequestState(profile, 'page_not_loaded'),
    developerProjects,
    setSortType,
  };
}
