import { formatStayDate } from '@/app/components/booking';
import { dayInMilliseconds } from '@/app/core/helpers';
import { strings } from '@/app/texts';

/**
 * Formats the date until which a stay can be cancelled free of charge. Returns "non-refundable" if
 * `gracePeriod` is 0 or if check-in is less than `gracePeriod` days away.
 */
export function formatCancellationDeadline(checkIn: number, gracePeriod: number, now = Date.now()) {
  const wholeDaysLeft = Math.trunc((checkIn - now) / dayInMilliseconds);
  if (!gracePeriod || wholeDaysLeft < gracePeriod) return strings('non_refundable');
  return `${strings('until')} ${formatStayDate(checkIn - gracePeriod * dayInMilliseconds)}`;
}
