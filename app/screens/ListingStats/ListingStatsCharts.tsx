import { ScrollView, StyleSheet } from 'react-native';
import { strings } from '@/app/texts';
import { colors, TarvikLineChart } from '@/ui-kit';
import { buildWeeklyChartPoints, type ListingFullStats } from './weeklyPoints';

const counters = ['views', 'leads', 'impressions'] as const;

export function ListingStatsCharts({ stats }: { stats: ListingFullStats }) {
  const points = buildWeeklyChartPoints(stats);
  return (
    <ScrollView contentContainerStyle={styles.charts}>
      {counters.map((counter) => (
        <TarvikLineChart
          key={counter}
          label={strings(counter)}
          labels={points.map(({ label }) => label)}
          data={points.map((point) => point[counter])}
          backgroundColor={colors.GRAY_01}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ charts: { alignItems: 'center', gap: 20, paddingVertical: 16 } });
