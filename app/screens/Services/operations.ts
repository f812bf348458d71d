import { ask, order } from '@/app/api/ask';
import { orderUntold } from '@/app/api/orderOnce';
import type { Variables } from '@/contract/document';
import { CREATE_CONSTRUCTION_REQUEST, STC_CONFIGURATIONS_QUERY } from './documents';

export const requestConstruction = (request: Variables<'CREATE_CONSTRUCTION_REQUEST'>) =>
  orderUntold(['requestConstruction', request.construction?.type], () =>
    order('open', CREATE_CONSTRUCTION_REQUEST, ({ Request }) => Request.create !== false, request),
  );

export const stcConfigurationsQuery = () =>
  ask('open', STC_CONFIGURATIONS_QUERY, ({ Info }) => Info.stc_configurations);
