import { TarvikBarChart, TarvikLineChart } from '../charts';
import { colors } from '../theme';
import { say } from './say';

const views = [120, 84, 96, 143, 61, 75, 110];

export function ChartSection() {
  const labels = views.map((_, index) => `${index + 8}\n${say('سبتمبر', 'Sep')}`);
  return (
    <>
      <TarvikBarChart label={say('المشاهدات اليومية', 'Views a day')} labels={labels} data={views} />
      <TarvikLineChart
        label={say('المشاهدات اليومية', 'Views a day')}
        labels={labels}
        data={views}
        backgroundColor={colors.GRAY_01}
      />
      <TarvikLineChart label={say('بلا بيانات', 'Without figures')} labels={[]} data={[]} />
    </>
  );
}
