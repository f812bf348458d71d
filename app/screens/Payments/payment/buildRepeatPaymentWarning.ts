import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { getPaymentsToConfirmOnBankPage } from './bankConfirmations';
import { fetchRecentPaymentDescriptions } from './fetchRecentPaymentDescriptions';
import { getPendingCharges } from './unresolvedPaymentAttempts';

/**
 * Builds the warning shown before the user pays again. Mentions earlier payments that may have succeeded,
 * although their result is unknown.
 */
export async function buildRepeatPaymentWarning(attemptIds: readonly string[]) {
  const pendingConfirmations = getPaymentsToConfirmOnBankPage().filter(({ attemptId }) =>
    attemptIds.some((id) => id.endsWith(attemptId)),
  );
  const pendingCharges = getPendingCharges().filter(({ purchaseKey }) =>
    attemptIds.some((id) => id.startsWith(`${purchaseKey}#`)),
  );
  const sentences = [
    ...pendingConfirmations.map(({ amount }) => strings('bank_still_asks', { amount: formatRiyals(amount) })),
    ...pendingCharges.map(({ amount }) =>
      strings('earlier_payment_awaited', { amount: formatRiyals(amount) }),
    ),
  ];
  if (sentences.length) sentences.push(strings('both_charged'));
  if (pendingConfirmations.length + pendingCharges.length === attemptIds.length) return sentences.join('\n');
  const payments = await fetchRecentPaymentDescriptions();
  // The payment lists don't contain pending payments, so empty lists don't prove that nothing was charged.
  const otherPaymentsText = payments.length
    ? strings('maybe_paid', { payments: payments.join('\n') })
    : strings('maybe_charged');
  return [...sentences, otherPaymentsText].join('\n');
}
