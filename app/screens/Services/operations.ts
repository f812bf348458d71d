import { sendOrThrowDuplicateWarning } from '@/app/api/createWithoutDuplicates';
import { runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { CREATE_CONSTRUCTION_REQUEST, STC_CONFIGURATIONS_QUERY } from './documents';

export const requestConstruction = (request: Variables<'CREATE_CONSTRUCTION_REQUEST'>) =>
  sendOrThrowDuplicateWarning(['requestConstruction', request.construction?.type], () =>
    runMutation('open', CREATE_CONSTRUCTION_REQUEST, ({ Request }) => Request.create !== false, request),
  );

export const stcConfigurationsQuery = () =>
  runQuery('open', STC_CONFIGURATIONS_QUERY, ({ Info }) => Info.stc_configurations);
