/*
 * Sends the requests of the two forms. Each mutation runs inside `sendOrThrowDuplicateWarning`
 * under its own name, so the two kinds of request stay distinct there.
 */
import { sendOrThrowDuplicateWarning } from '@/app/api/createWithoutDuplicates';
import { runMutation } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { CREATE_APPRAISAL, CREATE_CONSULTANCY } from './documents';

export type NewAppraisal = Variables<'CREATE_APPRAISAL'>['data'];

/**
 * The callback yields false for an explicit `false` only; an answer of null still yields true.
 */
export const newAppraisal = (data: NewAppraisal) =>
  sendOrThrowDuplicateWarning('newAppraisal', () =>
    runMutation('auth', CREATE_APPRAISAL, ({ Requests }) => Requests.newAppraisal !== false, { data }),
  );

export const newConsultancy = (data: Variables<'CREATE_CONSULTANCY'>['data']) =>
  sendOrThrowDuplicateWarning('newConsultancy', () =>
    runMutation('auth', CREATE_CONSULTANCY, ({ Requests }) => Requests.newConsultancy !== false, { data }),
  );
