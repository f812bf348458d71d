import ChartColumn from 'lucide-react-native/icons/chart-column';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { ListNotice } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikBarChart } from '@/ui-kit';
import { dayLabel } from './weeklyPoints';

const counters = ['views', 'impressions', 'leads'] as const;

/** The days that came with the listing's details. */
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
              labels={days.map(({ day }) => dayLabel(day))}
              data={data}
            />
          ))
        ) : (
          <ListNotice icon={ChartColumn} title={strings('no_result_found')} />
        )}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ charts: { alignItems: 'center', gap: 24, paddingVertical: 16 } });
