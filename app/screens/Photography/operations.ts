import { ask, type Found, order } from '@/app/api/ask';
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
  ask(
    'auth',
    getProfessionalPhotographyConfigurationsQuery,
    ({ ProfessionalPhotography }) => ProfessionalPhotography.getConfigurations,
    listing,
  );

export const createProfessionalPhotographyRequest = (
  data: Variables<'createProfessionalPhotographyRequestMutation'>['data'],
) =>
  order(
    'auth',
    createProfessionalPhotographyRequestMutation,
    ({ ProfessionalPhotography }) => ProfessionalPhotography.create?.id,
    { data },
  );

export const getVirtualTourConfigurations = (listing: { id: number }) =>
  ask(
    'auth',
    getVirtualTourConfigurationsQuery,
    ({ VirtualTours }) => VirtualTours.getConfigurations,
    listing,
  );

export const createVirtualTourRequest = (data: Variables<'createVirtualTourRequestMutation'>['data']) =>
  order('auth', createVirtualTourRequestMutation, ({ VirtualTours }) => VirtualTours.create?.id, { data });

export const getVirtualTourGetAreaAndPrice = (home: Variables<'getVirtualTourGetAreaAndPriceQuery'>) =>
  ask('auth', getVirtualTourGetAreaAndPriceQuery, ({ VirtualTours }) => VirtualTours.getAreaAndPrice, home);

export const getVirtualToursCities = () =>
  ask('open', GET_VIRTUAL_TOURS_CITIES, ({ Info }) => Info.virtualToursCities);

export type PhotographyConfigurations = Found<typeof getProfessionalPhotographyConfigurations>;
export type VirtualTourConfigurations = Found<typeof getVirtualTourConfigurations>;
