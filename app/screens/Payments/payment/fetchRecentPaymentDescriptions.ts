import { asList } from '@/app/core/helpers';
import { hasUserMessage } from '@/app/core/request';
import { dateTimeFormat } from '@/app/texts';
import { getFees, getRecurringFees } from '../history/operations';

// Payments count as recent for one day (in milliseconds). The app mentions them before the user pays for the
// same thing again. A shorter period could miss payments, because the clock of a device may be hours off.
export const RECENT_PAYMENT_PERIOD = 86400000;
const MAX_SHOWN_PAYMENTS = 3;

// Treats a failed request as "no recent payments", so that the user can still pay. This applies even if only
// one of the two requests fails: in an incomplete list, the user could miss an earlier payment and think that
// it didn't happen.
function ignoreRequestError(error: unknown) {
  if (!hasUserMessage(error)) throw error;
  return [];
}

/** Returns short descriptions of the user's latest payments within the last day, newest first. */
export async function fetchRecentPaymentDescriptions() {
  const lists = await Promise.all([getFees(), getRecurringFees()]).catch(ignoreRequestError);
  return lists
    .flatMap((fees) => asList(fees?.list))
    .filter(({ payment_time }) => Date.now() - payment_time * 1000 < RECENT_PAYMENT_PERIOD)
    .sort((first, second) => second.payment_time - first.payment_time)
    .slice(0, MAX_SHOWN_PAYMENTS)
    .map(({ content, payment_time, paid_via }) =>
      [content, dateTimeFormat(payment_time * 1000), paid_via].join(' · '),
    );
}
