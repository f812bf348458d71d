/*
 * Holds the GraphQL mutations of the two forms. The name in each cast is the key from which the
 * operations derive the type of `data`.
 */
import type { Document } from '@/contract/document';

export const CREATE_APPRAISAL = /* GraphQL */ `
mutation newAppraisal($data: NewAppraisalInput!) {
  Requests { newAppraisal(data: $data) }
}` as Document<'CREATE_APPRAISAL'>;

export const CREATE_CONSULTANCY = /* GraphQL */ `
mutation newConsultancy($data: NewConsultancyInput!) {
  Requests { newConsultancy(data: $data) }
}` as Document<'CREATE_CONSULTANCY'>;
