import ChartColumn from 'lucide-react-native/icons/chart-column';
import { getListingFullStats } from '@/app/api/listing';
import { AppLayout } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader, TarvikTabView } from '@/ui-kit';
import { ListingFullStatsTable } from './ListingFullStatsTable';
import { ListingStatsCharts } from './ListingStatsCharts';

export function ListingFullStatsScreen() {
  const { id } = useAppRoute<'ListingFullStatsScreen'>().params.listing;
  const query = useSignedInQuery({
    queryKey: ['getListingFullStats', id],
    queryFn: () => getListingFullStats(id),
  });
  const stats = query.data;
  return (
    <AppLayout headerText={strings('detailed_listing_stats')}>
      {stats ? (
        <TarvikTabView
          items={[
            { title: strings('all_listing_stats'), component: <ListingFullStatsTable stats={stats} /> },
            { title: strings('weekly_stats'), component: <ListingStatsCharts stats={stats} /> },
          ]}
        />
      ) : (
        <LoadingOrError
          request={toRequestState(query, 'stats_not_loaded')}
          placeholder={<Loader overlay />}
          empty={<EmptyStateNotice icon={ChartColumn} title={strings('no_result_found')} />}
        />
      )}
    </AppLayout>
  );
}
