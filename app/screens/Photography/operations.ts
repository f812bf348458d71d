import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import {
  createProfessionalPhotographyRequestMutation,
  createVirtualTourRequestMutation,
  GET_VIRTUAL_TOURS_CITIES,
  getProfessionalPhotographyConfigurationsQuery,
  getVirtualTourConfigurationsQuery,
  getVirtualTourGetAreaAndPriceQuery,
} from './documents';

export const getProfessionalPhotographyConfigurations = (listing: { id: number }) =>
  runQuery(
    'auth',
    getProfessionalPhotographyConfigurationsQuery,
    ({ ProfessionalPhotography }) => ProfessionalPhotography.getConfigurations,
    listing,
  );

export const createProfessionalPhotographyRequest = (
  data: Variables<'createProfessionalPhotographyRequestMutation'>['data'],
) =>
  runMutation(
    'auth',
    createProfessionalPhotographyRequestMutation,
    ({ ProfessionalPhotography }) => ProfessionalPhotography.create?.id,
    { data },
  );

export const getVirtualTourConfigurations = (listing: { id: number }) =>
  runQuery(
    'auth',
    getVirtualTourConfigurationsQuery,
    ({ VirtualTours }) => VirtualTours.getConfigurations,
    listing,
  );

export const createVirtualTourRequest = (data: Variables<'createVirtualTourRequestMutation'>['data']) =>
  runMutation('auth', createVirtualTourRequestMutation, ({ VirtualTours }) => VirtualTours.create?.id, {
    data,
  });

export const getVirtualTourGetAreaAndPrice = (home: Variables<'getVirtualTourGetAreaAndPriceQuery'>) =>
  runQuery(
    'auth',
    getVirtualTourGetAreaAndPriceQuery,
    ({ VirtualTours }) => VirtualTours.getAreaAndPrice,
    home,
  );

export const getVirtualToursCities = () =>
  runQuery('open', GET_VIRTUAL_TOURS_CITIES, ({ Info }) => Info.virtualToursCities);

export type PhotographyConfigurations = ApiResult<typeof getProfessionalPhotographyConfigurations>;
export type VirtualTourConfigurations = ApiResult<typeof getVirtualTourConfigurations>;
