import { appConfig } from '@/app/core/config';
import { buildBookableProjectsFilterQuery } from '@/app/core/helpers';
import { apiRequest } from '@/app/core/request';
import { rescue } from '@/app/core/rescue';
import { buildFilterQuery, type Condition, type LocationInput, type SearchFilter } from '@/app/domain';
import type { RealEstatesProject } from '@/contract/generated';
import { knownPosition } from '../knownPosition';
import { GET_REAL_ESTATE_PROJECTS } from './documents';

/** What the project search reads of the search filter. */
export interface ProjectSearch extends SearchFilter {
  city: { city_id: number };
  polygon: LocationInput[] | null;
  bookableProjectsFilter: { developer_id?: number };
}

export async function getRealEstateProjects(filter: ProjectSearch, category: Condition) {
  const token = appConfig.tokens.auth.current;
  const data = await apiRequest<{ Search: { find: { projects: RealEstatesProject[] } } }>({
    url: appConfig.openUri,
    body: {
      query: GET_REAL_ESTATE_PROJECTS,
      variables: {
        polygon: filter.polygon,
        whereInput: { ...buildFilterQuery(filter), category, city_id: { eq: filter.city.city_id } },
        my_location: await knownPosition(),
        fromInput: 0,
        bookableProjectsFilter: buildBookableProjectsFilterQuery(filter),
      },
    },
    headers: token ? { token } : {},
  });
  return rescue(() => data.Search.find.projects) ?? [];
}
