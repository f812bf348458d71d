import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { fetchListSearches, type SavedSearch } from '@/app/api/requests';
import { AnimatedFlatList, AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TopAppBar } from '@/ui-kit';
import { SearchDetails } from './SearchDetails';

const keyOf = ({ create_time }: SavedSearch) => String(create_time);
const renderSearch = ({ item }: { item: SavedSearch }) => (
  <SearchDetails key={item.create_time} search={item} />
);

function MyOrders() {
  const { navigate } = useAppNavigation();
  const query = useSignedInQuery({
    queryKey: ['fetchListSearches'],
    queryFn: async () => asList(await fetchListSearches()),
  });

  const newOrder = (
    <TarvikButton
      type="outline"
      color="assistant"
      icon={Plus}
      iconSize={18}
      title={strings('new_order')}
      onPress={() => navigate('NewOrderScreen')}
      containerStyle={styles.newOrder}
    />
  );
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('my_orders')} right={newOrder} />}
    >
      <AnimatedFlatList
        data={query.data ?? []}
        renderItem={renderSearch}
        keyExtractor={keyOf}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(query, 'requests_not_loaded')}
            empty={<EmptyStateNotice icon={ClipboardList} hint={strings('no_alerts_msg')} />}
          />
        }
      />
    </AppLayout>
  );
}

export const MyOrdersScreen = checkAuth(MyOrders, 'MyOrdersScreen');

const styles = StyleSheet.create({ newOrder: { borderWidth: 0 }, rows: { paddingBottom: 12 } });
