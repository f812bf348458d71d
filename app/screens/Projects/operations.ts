import { type ApiResult, getAuthHeaderIfSignedIn, runMutation, runQuery } from '@/app/api/graphql';
import type { WhereInput } from '@/app/domain';
import type { Variables } from '@/contract/document';
import {
  CREATE_PROJECT_LEAD,
  GET_PROJECT_DETAILS,
  GET_PROJECT_DEVELOPER_INFO,
  GET_PROJECT_PHONE,
  GET_PROJECT_WHATSAPP,
  INCREMENT_PROJECT_VIEWS,
  MUTATION_PROJECT_BOOK_UNIT,
  REGISTER_PROJECT_INTEREST,
  SEARCH_DEVELOPER_PROJECTS,
  SEARCH_PROJECT_LISTING,
} from './documents';

interface ProjectIdVariables {
  project_id: number;
}

export type UnitSort = NonNullable<Variables<'SEARCH_PROJECT_LISTING'>['sortInput']>;

/** Fetches one page of a project's units. `total` is the number of units on all pages. */
export const fetchProjectUnits = (
  projectId: number,
  searchFields: WhereInput,
  sortInput: UnitSort,
  from = 0,
) =>
  runQuery(
    'open',
    SEARCH_PROJECT_LISTING,
    ({ Search }) => ({
      listings: Search.find.projects?.[0]?.listings ?? [],
      total: Search.find.total,
    }),
    {
      whereInput: { ...searchFields, project_id: { eq: projectId } },
      sortInput: { ...sortInput },
      fromInput: from,
    },
    { headers: getAuthHeaderIfSignedIn() },
  );

export const projectBookUnit = (variables: ProjectIdVariables & { listing_id: number }) =>
  runMutation(
    'auth',
    MUTATION_PROJECT_BOOK_UNIT,
    ({ RealEstateProjectOperations }) => RealEstateProjectOperations.bookUnit !== false,
    variables,
  );

export const getProjectDetailsV3 = (variables: ProjectIdVariables) =>
  runQuery('open', GET_PROJECT_DETAILS, ({ RealEstateProjects }) => RealEstateProjects.getProject, variables);

export const getProjectPhone = (variables: ProjectIdVariables) =>
  runQuery('open', GET_PROJECT_PHONE, ({ RealEstateProjects }) => RealEstateProjects.getPhone, variables);

export const getProjectWhatsapp = (variables: ProjectIdVariables) =>
  runQuery(
    'open',
    GET_PROJECT_WHATSAPP,
    ({ RealEstateProjects }) => RealEstateProjects.getWhatsapp,
    variables,
  );

export const showInterestInProject = (variables: ProjectIdVariables) =>
  runMutation(
    'auth',
    REGISTER_PROJECT_INTEREST,
    ({ RealEstateProjectOperations }) => RealEstateProjectOperations.showInterestInProject,
    variables,
  );

export const getRealEstateProjectDeveloper = (variables: Variables<'GET_PROJECT_DEVELOPER_INFO'>) =>
  runQuery(
    'open',
    GET_PROJECT_DEVELOPER_INFO,
    ({ RealEstateDeveloper }) => RealEstateDeveloper.get,
    variables,
  );

export const searchDeveloperProjects = (variables: Variables<'SEARCH_DEVELOPER_PROJECTS'>) =>
  runQuery(
    'open',
    SEARCH_DEVELOPER_PROJECTS,
    ({ RealEstateProjects }) => RealEstateProjects.searchDeveloperProjects,
    variables,
  );

export const createProjectLead = (projectId: number) =>
  runMutation('auth', CREATE_PROJECT_LEAD, ({ Listing }) => Listing.createProjectLead !== false, {
    project_id: projectId,
  });

export const incrementProjectViews = (projectId: number) =>
  runMutation(
    'open',
    INCREMENT_PROJECT_VIEWS,
    ({ RealEstateProjects }) => RealEstateProjects.incrementViews !== false,
    {
      project_id: projectId,
    },
  );

export type ProjectUnit = ApiResult<typeof fetchProjectUnits>['listings'][number];
export type RealEstateProjectDetails = ApiResult<typeof getProjectDetailsV3>;
export type DeveloperProfile = ApiResult<typeof getRealEstateProjectDeveloper>;
export type DeveloperProject = NonNullable<ApiResult<typeof searchDeveloperProjects>['list']>[number];
export type ProjectMedia = NonNullable<RealEstateProjectDetails['preview_video']>[number];
type MetaData = NonNullable<RealEstateProjectDetails['meta_data']>;
export type ProjectMeta = NonNullable<MetaData['features']>[number];
export type ProjectWarranty = NonNullable<MetaData['warranty_and_maintenance']>[number];
