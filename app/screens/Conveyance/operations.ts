import { runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { CREATE_TITLING_REQUEST, GET_DESCRIPTION } from './documents';

export const getDescription = () =>
  runQuery('open', GET_DESCRIPTION, ({ ListingTitling }) => ListingTitling.getDescription);

export const createRequest = (request: Variables<'CREATE_TITLING_REQUEST'>['request']) =>
  runMutation('auth', CREATE_TITLING_REQUEST, ({ ListingTitling }) => ListingTitling.createRequest?.id, {
    request,
  });
