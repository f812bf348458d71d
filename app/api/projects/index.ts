import { asList, buildBookableProjectsFilterQuery } from '@/app/core/helpers';
import {
  buildFilterQuery,
  type Condition,
  type ElasticListing,
  type LocationInput,
  type SearchFilter,
} from '@/app/domain';
import type { ResponseData, Variables } from '@/contract/document';
import { getPositionIfQuick } from '../getPositionIfQuick';
import { getAuthHeaderIfSignedIn, runQuery } from '../graphql';
import { GET_REAL_ESTATE_PROJECTS } from './documents';

export type RealEstatesProject = NonNullable<
  ResponseData<'GET_REAL_ESTATE_PROJECTS'>['Search']['find']['projects']
>[number];

/** A project in the results of a listing search, with its units. */
export type ProjectWithListings = Omit<RealEstatesProject, 'marker_type'> & { listings: ElasticListing[] };

/** The parts of the search filter that a project search uses. */
export interface ProjectSearch extends SearchFilter {
  city: { city_id: number };
  polygon: LocationInput[] | null;
  bookableProjectsFilter: { developer_id?: number };
}

/** "list" searches the whole city. By default, only the part of the city that the map shows is searched. */
export type ProjectSearchMode = 'list' | undefined;

const searchProjects = async (variables: Variables<'GET_REAL_ESTATE_PROJECTS'>) =>
  asList(
    await runQuery('open', GET_REAL_ESTATE_PROJECTS, ({ Search }) => Search.find.projects, variables, {
      headers: getAuthHeaderIfSignedIn(),
    }),
  );

export const getRealEstateProjects = async (
  filter: ProjectSearch,
  mode: ProjectSearchMode,
  category: Condition,
) =>
  searchProjects({
    polygon: mode === 'list' ? undefined : filter.polygon,
    whereInput: { ...buildFilterQuery(filter), category, city_id: { eq: filter.city.city_id } },
    my_location: await getPositionIfQuick(),
    fromInput: 0,
    bookableProjectsFilter: buildBookableProjectsFilterQuery(filter),
  });

/** Fetches one project with the same fields as the project search. */
export async function getProjectDetail(projectId: number) {
  const [project] = await searchProjects({
    whereInput: { project_id: { eq: projectId } },
    bookableProjectsFilter: {},
  });
  return project ?? null;
}
