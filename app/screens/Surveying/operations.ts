import { ask, type Found, order } from '@/app/api/ask';
import { orderUntold } from '@/app/api/orderOnce';
import type { Variables } from '@/contract/document';
import { CREATE_SURVEYING_REQUEST, GET_INFO } from './documents';

export const createSurveyingServiceRequest = (variables: Variables<'CREATE_SURVEYING_REQUEST'>) =>
  orderUntold(['createSurveyingServiceRequest', variables.request.service], () =>
    order('auth', CREATE_SURVEYING_REQUEST, ({ Surveying }) => Surveying.createRequest, variables),
  );

export const getSurveyingServiceInfo = () => ask('open', GET_INFO, ({ Info }) => Info.surveying_services);

export type SurveyingService = NonNullable<Found<typeof getSurveyingServiceInfo>['services']>[number];
