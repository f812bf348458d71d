import { inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { bankQuestions } from './bank';
import { awaitedCharges } from './doubts';
import { latestPayments } from './latestPayments';

/** For whoever is about to pay once more: what may have become of the open tries before. */
export async function describeTries(open: readonly string[]) {
  const asking = bankQuestions().filter(({ tried }) => open.some((one) => one.endsWith(tried)));
  const awaited = awaitedCharges().filter(({ sale }) => open.some((one) => one.startsWith(`${sale}#`)));
  const lines = [
    ...asking.map(({ amount }) => strings('bank_still_asks', { amount: inRiyals(amount) })),
    ...awaited.map(({ amount }) => strings('earlier_payment_awaited', { amount: inRiyals(amount) })),
  ];
  if (lines.length) lines.push(strings('both_charged'));
  if (asking.length + awaited.length === open.length) return lines.join('\n');
  const payments = await latestPayments();
  // One that is still under way is listed nowhere.
  const others = payments.length
    ? strings('maybe_paid', { payments: payments.join('\n') })
    : strings('maybe_charged');
  return [...lines, others].join('\n');
}
