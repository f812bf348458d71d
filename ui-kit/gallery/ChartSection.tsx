/*
 * Shows one week of figures as bars and as a line, then a line chart with empty arrays, to check
 * how it looks without data.
 */
import { TarvikBarChart, TarvikLineChart } from '../charts';
import { colors } from '../theme';
import { localized } from './localized';

const views = [120, 84, 96, 143, 61, 75, 110];

export function ChartSection() {
  // One label for each figure, on two lines: index 0 gives day 8, index 6 day 14.
  const labels = views.map((_, index) => `${index + 8}\n${localized('سبتمبر', 'Sep')}`);
  return (
    <>
      <TarvikBarChart label={localized('المشاهدات اليومية', 'Views a day')} labels={labels} data={views} />
      <TarvikLineChart
        label={localized('المشاهدات اليومية', 'Views a day')}
        labels={labels}
        data={views}
        backgroundColor={colors.GRAY_01}
      />
      <TarvikLineChart label={localized('بلا بيانات', 'Without figures')} labels={[]} data={[]} />
    </>
  );
}
