import MapPinned from 'lucide-react-native/icons/map-pinned';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { AnimatedFlatList, AppLayout, useOnReturnToScreen } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikButton, TopAppBar } from '@/ui-kit';
import { FavouriteDistrictCard } from './FavouriteDistrictCard';
import { type FavouriteDistrict, getFavouriteDistricts } from './operations';

const getKey = ({ id }: FavouriteDistrict) => String(id);

/** Lists the districts for which an office is notified about new requests and listings. */
export function NeighborhoodScreen() {
  const { navigate } = useAppNavigation();
  const favourites = useSignedInQuery({
    queryKey: ['getFavouriteDistricts'],
    queryFn: async () => asList(await getFavouriteDistricts()),
  });
  const request = toRequestState(favourites, 'districts_not_loaded');
  useOnReturnToScreen(request.retry);

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={
        <TopAppBar
          text={strings('my_neighborhood')}
          right={
            <TarvikButton
              type="outline"
              icon={Plus}
              iconSize={14}
              title={strings('add')}
              onPress={() => navigate('AddFavouriteDistrictScreen')}
            />
          }
        />
      }
    >
      <AnimatedFlatList
        data={favourites.data ?? []}
        keyExtractor={getKey}
        renderItem={({ item }) => (
          <FavouriteDistrictCard key={item.id} favouriteDistrict={item} onRemoved={favourites.refetch} />
        )}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <LoadingOrError
            request={request}
            empty={<EmptyStateNotice icon={MapPinned} hint={strings('empty_neighborhood_info')} />}
          />
        }
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ rows: { ...spacing.p4, gap: 12 } });
