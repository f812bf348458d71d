import { type Found, runQuery } from '@/app/api/graphql';
import { appConfig } from '@/app/core/config';
import { throwNetworkError } from '@/app/core/request';
import { rejectOnSessionChange } from '@/app/core/session';
import { abortAfterTimeout } from '@/app/core/withTimeout';
import { GET_FEES, GET_RECURRING_FEES } from './documents';

export const getFees = (offset = 0) => runQuery('auth', GET_FEES, ({ User }) => User.getFees, { offset });

export const getRecurringFees = (offset = 0) =>
  runQuery('auth', GET_RECURRING_FEES, ({ User }) => User.getRecurringFees, { offset });

export interface InvoiceId {
  type: 'fee' | 'recurring_fee';
  payment_id: number;
}
export type Payment = InvoiceId & NonNullable<Found<typeof getFees>['list']>[number];

/** The invoice as a page. Its address holds the login token: it is made here and told to nobody. */
export async function fetchInvoice({ type, payment_id }: InvoiceId) {
  const token = appConfig.tokens.auth.current;
  const address = `${appConfig.saTarvikUrl}/invoice?token=${token}&type=${type}&payment_id=${payment_id}`;
  const answer = abortAfterTimeout((signal) =>
    fetch(address, { signal }).then((response) => response.text()),
  );
  const page = await rejectOnSessionChange(answer.catch(throwNetworkError));
  if (!page) throw new Error('The invoice is empty');
  return page;
}
