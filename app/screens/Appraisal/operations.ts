import { order } from '@/app/api/ask';
import { orderUntold } from '@/app/api/orderOnce';
import type { Variables } from '@/contract/document';
import { CREATE_APPRAISAL, CREATE_CONSULTANCY } from './documents';

export type NewAppraisal = Variables<'CREATE_APPRAISAL'>['data'];

export const newAppraisal = (data: NewAppraisal) =>
  orderUntold('newAppraisal', () =>
    order('auth', CREATE_APPRAISAL, ({ Requests }) => Requests.newAppraisal !== false, { data }),
  );

export const newConsultancy = (data: Variables<'CREATE_CONSULTANCY'>['data']) =>
  orderUntold('newConsultancy', () =>
    order('auth', CREATE_CONSULTANCY, ({ Requests }) => Requests.newConsultancy !== false, { data }),
  );
