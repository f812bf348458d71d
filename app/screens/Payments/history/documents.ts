import type { Document } from '@/contract/document';

const FEES = /* GraphQL */ `
fragment Fees on Fees { list { ...Fee } total }
fragment Fee on Fee { payment_time content payment_id paid_via }`;

export const GET_FEES = /* GraphQL */ `
query getFees($offset: Int) { User { getFees(offset: $offset) { ...Fees } } }
${FEES}` as Document<'GET_FEES'>;

export const GET_RECURRING_FEES = /* GraphQL */ `
query getRecurringFees($offset: Int) { User { getRecurringFees(offset: $offset) { ...Fees } } }
${FEES}` as Document<'GET_RECURRING_FEES'>;
