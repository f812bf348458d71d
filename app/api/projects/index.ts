import { asList, buildBookableProjectsFilterQuery } from '@/app/core/helpers';
import { buildFilterQuery, type Condition, type LocationInput, type SearchFilter } from '@/app/domain';
import type { Answer } from '@/contract/document';
import { ask, knownLogin } from '../ask';
import { knownPosition } from '../knownPosition';
import { GET_REAL_ESTATE_PROJECTS } from './documents';

export type RealEstatesProject = NonNullable<
  Answer<'GET_REAL_ESTATE_PROJECTS'>['Search']['find']['projects']
>[number];

/** What the project search reads of the search filter. */
export interface ProjectSearch extends SearchFilter {
  city: { city_id: number };
  polygon: LocationInput[] | null;
  bookableProjectsFilter: { developer_id?: number };
}

export async function getRealEstateProjects(filter: ProjectSearch, category: Condition) {
  const variables = {
    polygon: filter.polygon,
    whereInput: { ...buildFilterQuery(filter), category, city_id: { eq: filter.city.city_id } },
    my_location: await knownPosition(),
    fromInput: 0,
    bookableProjectsFilter: buildBookableProjectsFilterQuery(filter),
  };
  const headers = knownLogin();
  const found = await ask('open', GET_REAL_ESTATE_PROJECTS, ({ Search }) => Search.find.projects, variables, {
    headers,
  });
  return asList(found);
}
