import type { Variables } from '@/contract/document';
import { runQuery } from '../graphql';
import { GET_ADVANCED_STATS, GET_BY_DISTRICT, GET_MOJ_CATEGORIES, GET_MOJ_DISTRICTS } from './documents';

export { getCities } from '../places';

type MojStatsQryInput = NonNullable<Variables<'GET_BY_DISTRICT'>['data']>;

const RIYADH = 21;

export const getByDistrict = (data: MojStatsQryInput) =>
  runQuery('open', GET_BY_DISTRICT, ({ MojStats }) => MojStats.getByDistrict, { data });

export const getAdvancedStats = (variables: { data: MojStatsQryInput }) =>
  runQuery('open', GET_ADVANCED_STATS, ({ MojStats }) => MojStats.getByDistrictAdvanced, variables);

export const getMojCategories = () =>
  runQuery('open', GET_MOJ_CATEGORIES, ({ MojStats }) => MojStats.info?.MojCategories);

export const getDistricts = (variables = { city_id: RIYADH }) =>
  runQuery('open', GET_MOJ_DISTRICTS, ({ Web }) => Web.districts, variables);
