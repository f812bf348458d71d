import { writeDay } from '@/app/components/booking';
import { dayInMilliseconds } from '@/app/core/helpers';
import { strings } from '@/app/texts';

/** Until when a stay can be cancelled free of charge; the grace period is the last days before it. */
export function writeCancellation(checkIn: number, gracePeriod: number, now = Date.now()) {
  const wholeDaysLeft = Math.trunc((checkIn - now) / dayInMilliseconds);
  if (!gracePeriod || wholeDaysLeft < gracePeriod) return strings('non_refundable');
  return `${strings('until')} ${writeDay(checkIn - gracePeriod * dayInMilliseconds)}`;
}
