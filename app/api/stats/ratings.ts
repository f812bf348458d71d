import type { Variables } from '@/contract/document';
import { runMutation, runQuery } from '../graphql';
import { ADD_DISTRICT_RATING, GET_DISTRICTS_RATE } from './documents';

export const fetchDistrictRate = (variables: { district_id: number; offset: number }) =>
  runQuery('open', GET_DISTRICTS_RATE, ({ Rating }) => Rating.getDistrictRate, variables);

export const addDistrictRating = (variables: Variables<'ADD_DISTRICT_RATING'>) =>
  runMutation('auth', ADD_DISTRICT_RATING, ({ User }) => User.addDistrictRating !== false, variables);
