import type { Variables } from '@/contract/document';
import { ask } from '../ask';
import { GET_ADVANCED_STATS, GET_BY_DISTRICT, GET_MOJ_CATEGORIES, GET_MOJ_DISTRICTS } from './documents';

export { getCities } from '../places';

type MojStatsQryInput = NonNullable<Variables<'GET_BY_DISTRICT'>['data']>;

const RIYADH = 21;

export const getByDistrict = (data: MojStatsQryInput) =>
  ask('open', GET_BY_DISTRICT, ({ MojStats }) => MojStats.getByDistrict, { data });

export const getAdvancedStats = (variables: { data: MojStatsQryInput }) =>
  ask('open', GET_ADVANCED_STATS, ({ MojStats }) => MojStats.getByDistrictAdvanced, variables);

export const getMojCategories = () =>
  ask('open', GET_MOJ_CATEGORIES, ({ MojStats }) => MojStats.info?.MojCategories);

export const getDistricts = (variables = { city_id: RIYADH }) =>
  ask('open', GET_MOJ_DISTRICTS, ({ Web }) => Web.districts, variables);
