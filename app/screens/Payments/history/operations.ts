import { ask, type Found } from '@/app/api/ask';
import { appConfig } from '@/app/core/config';
import { unlessDead } from '@/app/core/inTime';
import { withinLogin } from '@/app/core/login';
import { failUnanswered } from '@/app/core/request';
import { GET_FEES, GET_RECURRING_FEES } from './documents';

export const getFees = (offset = 0) => ask('auth', GET_FEES, ({ User }) => User.getFees, { offset });

export const getRecurringFees = (offset = 0) =>
  ask('auth', GET_RECURRING_FEES, ({ User }) => User.getRecurringFees, { offset });

export interface InvoiceId {
  type: 'fee' | 'recurring_fee';
  payment_id: number;
}
export type Payment = InvoiceId & NonNullable<Found<typeof getFees>['list']>[number];

/** The invoice as a page. Its address holds the login token: it is made here and told to nobody. */
export async function fetchInvoice({ type, payment_id }: InvoiceId) {
  const token = appConfig.tokens.auth.current;
  const address = `${appConfig.saTarvikUrl}/invoice?token=${token}&type=${type}&payment_id=${payment_id}`;
  const answer = unlessDead((signal) => fetch(address, { signal }).then((response) => response.text()));
  const page = await withinLogin(answer.catch(failUnanswered));
  if (!page) throw new Error('The invoice is empty');
  return page;
}
