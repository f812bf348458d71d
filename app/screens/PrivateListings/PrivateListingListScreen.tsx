import Handshake from 'lucide-react-native/icons/handshake';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { AnimatedFlatList, AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { checkVerified } from '@/app/components/auth/identity';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikButton, TopAppBar } from '@/ui-kit';
import { findPrivateListing, type PrivateListing } from './operations';
import { PrivateListingCard } from './PrivateListingCard';

const ROUTE = 'PrivateListingListScreen';
const keyOf = ({ id }: PrivateListing) => String(id);

// Converts a private listing for the listing screen, which loads the missing fields. Sets `published`,
// because the response lacks this field. The server returns only published private listings.
const toShownListing = (listing: PrivateListing) => ({ ...listing, published: 1 }) as unknown as ShownListing;

function PrivateListingList() {
  const { navigate } = useAppNavigation();
  const listingsQuery = useSignedInQuery({
    queryKey: ['findPrivateListing'],
    queryFn: async () => asList((await findPrivateListing())?.listings),
  });
  const listings = listingsQuery.data ?? [];
  const open = (listing: PrivateListing) =>
    navigate('ListingScreen', {
      listing: toShownListing(listing),
      listings: listings.map(toShownListing),
      backTo: ROUTE,
    });

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={
        <TopAppBar
          text={strings('private_listings')}
          right={
            <TarvikButton
              type="outline"
              icon={Plus}
              iconSize={14}
              title={strings('add_private_listing')}
              onPress={() => navigate('PrivateListingTermsScreen')}
              containerStyle={styles.add}
            />
          }
        />
      }
    >
      <AnimatedFlatList
        data={listings}
        keyExtractor={keyOf}
        renderItem={({ item }) => <PrivateListingCard listing={item} onSelect={() => open(item)} />}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(listingsQuery, 'listings_not_loaded')}
            empty={<EmptyStateNotice icon={Handshake} title={strings('no_result_found')} />}
          />
        }
      />
    </AppLayout>
  );
}

export const PrivateListingListScreen = checkAuth(
  checkVerified(PrivateListingList, ROUTE, 'private_listing'),
  ROUTE,
);

const styles = StyleSheet.create({ rows: { ...spacing.p4, gap: 12 }, add: { marginStart: 8 } });
