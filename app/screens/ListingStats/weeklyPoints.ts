import type { getListingFullStats } from '@/app/api/listing';
import { type DateValue, dayMonthFormat, localDate } from '@/app/texts';

export type ListingFullStats = NonNullable<Awaited<ReturnType<typeof getListingFullStats>>>;

const POINTS = 8;

/** The month stands below the day: side by side, those of a week do not fit on a phone. */
export const dayLabel = (day?: DateValue | null) => dayMonthFormat(day ?? undefined).replace('-', '\n');

/** From the newest day back. Days that the server says nothing about count as zeros. */
export function weeklyPoints({ last_week_stats }: Pick<ListingFullStats, 'last_week_stats'>) {
  const days = [...(last_week_stats ?? [])].reverse();
  let date = localDate().add(1, 'day');
  return Array.from({ length: POINTS }, (_, index) => {
    const entry = days[index];
    date = entry?.day ? localDate(entry.day) : date.subtract(1, 'day');
    return {
      label: dayLabel(date),
      views: entry?.views ?? 0,
      impressions: entry?.impressions ?? 0,
      leads: entry?.leads ?? 0,
    };
  });
}
