import { sendOrThrowDuplicateWarning } from '@/app/api/createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { CREATE_SURVEYING_REQUEST, GET_INFO } from './documents';

export const createSurveyingServiceRequest = (variables: Variables<'CREATE_SURVEYING_REQUEST'>) =>
  sendOrThrowDuplicateWarning(['createSurveyingServiceRequest', variables.request.service], () =>
    runMutation('auth', CREATE_SURVEYING_REQUEST, ({ Surveying }) => Surveying.createRequest, variables),
  );

export const getSurveyingServiceInfo = () =>
  runQuery('open', GET_INFO, ({ Info }) => Info.surveying_services);

export type SurveyingService = NonNullable<ApiResult<typeof getSurveyingServiceInfo>['services']>[number];
