import ChartColumn from 'lucide-react-native/icons/chart-column';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { EmptyStateNotice } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikBarChart } from '@/ui-kit';
import { formatDayLabel } from './weeklyPoints';

const counters = ['views', 'impressions', 'leads'] as const;

/**
 * Shows charts of a listing's daily stats. The stats come from the route params, so nothing is loaded here.
 */
export function ListingStatsScreen() {
  const days = useAppRoute<'ListingStatsScreen'>().params.listingDetails?.stats ?? [];
  const charts = counters
    .map((counter) => ({ counter, data: days.map((day) => day[counter] ?? 0) }))
    .filter(({ data }) => data.some(Boolean));
  return (
    <AppLayout headerText={strings('listing_stats')}>
      <ScrollView contentContainerStyle={styles.charts}>
        {charts.length ? (
          charts.map(({ counter, data }) => (
            <TarvikBarChart
              key={counter}
              label={strings(counter)}
              labels={days.map(({ day }) => formatDayLabel(day))}
              data={data}
            />
          ))
        ) : (
          <EmptyStateNotice icon={ChartColumn} title={strings('no_result_found')} />
        )}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ charts: { alignItems: 'center', gap: 24, paddingVertical: 16 } });
