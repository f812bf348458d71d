import { ask } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import { CREATE_APPRAISAL, CREATE_CONSULTANCY } from './documents';

export type NewAppraisal = Variables<'CREATE_APPRAISAL'>['data'];

export const newAppraisal = (data: NewAppraisal) =>
  ask('auth', CREATE_APPRAISAL, ({ Requests }) => Requests.newAppraisal, { data });

export const newConsultancy = (data: Variables<'CREATE_CONSULTANCY'>['data']) =>
  ask('auth', CREATE_CONSULTANCY, ({ Requests }) => Requests.newConsultancy, { data });
