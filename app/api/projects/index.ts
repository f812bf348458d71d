import { asList, buildBookableProjectsFilterQuery } from '@/app/core/helpers';
import {
  buildFilterQuery,
  type Condition,
  type ElasticListing,
  type LocationInput,
  type SearchFilter,
} from '@/app/domain';
import type { Answer, Variables } from '@/contract/document';
import { optionalAuthHeader, runQuery } from '../graphql';
import { knownPosition } from '../knownPosition';
import { GET_REAL_ESTATE_PROJECTS } from './documents';

export type RealEstatesProject = NonNullable<
  Answer<'GET_REAL_ESTATE_PROJECTS'>['Search']['find']['projects']
>[number];

/** As a listing search may bring them, with their units. */
export type ProjectWithListings = Omit<RealEstatesProject, 'marker_type'> & { listings: ElasticListing[] };

/** What the project search reads of the search filter. */
export interface ProjectSearch extends SearchFilter {
  city: { city_id: number };
  polygon: LocationInput[] | null;
  bookableProjectsFilter: { developer_id?: number };
}

/** The list of projects holds the whole city, the map what it shows. */
export type ProjectSearchMode = 'list' | undefined;

const find = async (variables: Variables<'GET_REAL_ESTATE_PROJECTS'>) =>
  asList(
    await runQuery('open', GET_REAL_ESTATE_PROJECTS, ({ Search }) => Search.find.projects, variables, {
      headers: optionalAuthHeader(),
    }),
  );

export const getRealEstateProjects = async (
  filter: ProjectSearch,
  mode: ProjectSearchMode,
  category: Condition,
) =>
  find({
    polygon: mode === 'list' ? undefined : filter.polygon,
    whereInput: { ...buildFilterQuery(filter), category, city_id: { eq: filter.city.city_id } },
    my_location: await knownPosition(),
    fromInput: 0,
    bookableProjectsFilter: buildBookableProjectsFilterQuery(filter),
  });

/** One project as the search knows it, with what a page of its units needs. */
export async function getProjectDetail(projectId: number) {
  const [project] = await find({ whereInput: { project_id: { eq: projectId } }, bookableProjectsFilter: {} });
  return project ?? null;
}
