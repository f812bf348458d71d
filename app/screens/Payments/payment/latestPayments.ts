import { asList } from '@/app/core/helpers';
import { hasUserMessage } from '@/app/core/request';
import { dateTimeFormat } from '@/app/texts';
import { getFees, getRecurringFees } from '../history/operations';

// A day, because the clock of a device may be hours off.
export const RECENT = 86400000;
const SHOWN = 3;

// Nobody is kept from paying because a list of earlier payments is broken. The other one alone would
// deny a payment that stands in this.
function noneIfBroken(error: unknown) {
  if (!hasUserMessage(error)) throw error;
  return [];
}

/** What the user has paid lately, in words, the newest first. */
export async function latestPayments() {
  const lists = await Promise.all([getFees(), getRecurringFees()]).catch(noneIfBroken);
  return lists
    .flatMap((fees) => asList(fees?.list))
    .filter(({ payment_time }) => Date.now() - payment_time * 1000 < RECENT)
    .sort((one, other) => other.payment_time - one.payment_time)
    .slice(0, SHOWN)
    .map(({ content, payment_time, paid_via }) =>
      [content, dateTimeFormat(payment_time * 1000), paid_via].join(' · '),
    );
}
