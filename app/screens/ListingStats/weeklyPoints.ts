import type { getListingFullStats } from '@/app/api/listing';
import { type DateValue, dayMonthFormat, localDate } from '@/app/texts';

export type ListingFullStats = NonNullable<Awaited<ReturnType<typeof getListingFullStats>>>;

const POINTS = 8;

/** Formats a day for a chart label. Puts the month on a second line, so that a week fits on a phone. */
export const formatDayLabel = (day?: DateValue | null) => dayMonthFormat(day ?? undefined).replace('-', '\n');

/** Returns chart points from the newest day to the oldest. Days without data count as zero. */
export function buildWeeklyChartPoints({ last_week_stats }: Pick<ListingFullStats, 'last_week_stats'>) {
  const days = [...(last_week_stats ?? [])].reverse();
  let date = localDate().add(1, 'day');
  return Array.from({ length: POINTS }, (_, index) => {
    const entry = days[index];
    date = entry?.day ? localDate(entry.day) : date.subtract(1, 'day');
    return {
      label: formatDayLabel(date),
      views: entry?.views ?? 0,
      impressions: entry?.impressions ?? 0,
      leads: entry?.leads ?? 0,
    };
  });
}
