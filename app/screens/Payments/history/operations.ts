import { type ApiResult, runQuery } from '@/app/api/graphql';
import { appConfig } from '@/app/core/config';
import { throwNetworkError } from '@/app/core/request';
import { rejectIfSessionChanged } from '@/app/core/session';
import { abortAfterTimeout } from '@/app/core/timeouts';
import { GET_FEES, GET_RECURRING_FEES } from './documents';

export const getFees = (offset = 0) => runQuery('auth', GET_FEES, ({ User }) => User.getFees, { offset });

export const getRecurringFees = (offset = 0) =>
  runQuery('auth', GET_RECURRING_FEES, ({ User }) => User.getRecurringFees, { offset });

export interface InvoiceId {
  type: 'fee' | 'recurring_fee';
  payment_id: number;
}
export type Payment = InvoiceId & NonNullable<ApiResult<typeof getFees>['list']>[number];

/** Fetches the invoice as HTML. The URL contains the auth token: never log or share it. */
export async function fetchInvoiceHtml({ type, payment_id }: InvoiceId) {
  const token = appConfig.tokens.auth.current;
  const url = `${appConfig.saTarvikUrl}/invoice?token=${token}&type=${type}&payment_id=${payment_id}`;
  const request = abortAfterTimeout((signal) => fetch(url, { signal }).then((response) => response.text()));
  const html = await rejectIfSessionChanged(request.catch(throwNetworkError));
  if (!html) throw new Error('The invoice is empty');
  return html;
}
