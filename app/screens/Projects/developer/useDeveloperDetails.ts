import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { usePagedList } from '@/app/components/lists';
import { getRealEstateProjectDeveloper, searchDeveloperProjects } from '../operations';

const PAGE_SIZE = 15;

export function useDeveloperDetails(developerId: number) {
  const [sortType, setSortType] = useState<'asc' | 'desc'>();
  const profile = useQuery({
    queryKey: ['getRealEstateProjectDeveloper', developerId],
    queryFn: () => getRealEstateProjectDeveloper({ real_estate_developer_id: developerId }),
  });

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
    profile,
    developerProjects,
    setSortType,
  };
}
