import { buildWeeklyChartPoints } from './weeklyPoints';

test('returns the days from newest to oldest, with zeros for missing days', () => {
  const last_week_stats = ['2026-02-27', '2026-02-28', '2026-03-01'].map((day, index) => ({
    day,
    views: index + 1,
    impressions: null,
    leads: 0,
  }));
  const points = buildWeeklyChartPoints({ last_week_stats });
  expect(points.map(({ label }) => Number.parseInt(label, 10))).toEqual([1, 28, 27, 26, 25, 24, 23, 22]);
  expect(points.map(({ views }) => views)).toEqual([3, 2, 1, 0, 0, 0, 0, 0]);
  expect(last_week_stats[0]?.views).toBe(1);
});
