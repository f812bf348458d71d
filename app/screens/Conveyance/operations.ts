import { ask, order } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import { CREATE_TITLING_REQUEST, GET_DESCRIPTION } from './documents';

export const getDescription = () =>
  ask('open', GET_DESCRIPTION, ({ ListingTitling }) => ListingTitling.getDescription);

export const createRequest = (request: Variables<'CREATE_TITLING_REQUEST'>['request']) =>
  order('auth', CREATE_TITLING_REQUEST, ({ ListingTitling }) => ListingTitling.createRequest?.id, {
    request,
  });
