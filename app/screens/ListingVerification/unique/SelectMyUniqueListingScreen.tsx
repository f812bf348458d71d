import House from 'lucide-react-native/icons/house';
import { FlatList } from 'react-native';
import { fetchUniqueListings, reportUniqueListing } from '@/app/api/listing';
import { AppLayout, useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { ListingSummary } from '@/app/components/listing';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, showDialog, spacing, TarvikText } from '@/ui-kit';

/**
 * Asks which of the user's "unique listings" was copied, and reports the copy. A unique listing should be the
 * only listing of its property in the app.
 */
export function SelectMyUniqueListingScreen() {
  const { listing: reported } = useAppRoute<'SelectMyUniqueListingScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const query = useSignedInQuery({
    queryKey: ['fetchUniqueListings'],
    queryFn: async () => asList((await fetchUniqueListings())?.listings),
  });
  // Adds `published`, which this query doesn't return although all these listings are published.
  const listings = (query.data ?? []).map(
    (listing) => ({ ...listing, published: 1 }) as unknown as ElasticListing,
  );

  const { submit } = useSubmit(['reportUniqueListing', reported.id], async (listing_id: number) => {
    await reportUniqueListing({ listing_id, reported_listing_id: reported.id });
    endForm('reported', goBack);
  });

  const confirmReport = (id: number) =>
    showDialog({
      title: strings('tarvik'),
      message: strings('report_confirmation'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('no') },
        positive: { text: strings('yes'), onPress: () => submit(id) },
      },
    });

  return (
    <AppLayout headerText={strings('unique_listing_header')} backgroundColor={colors.GRAY_01}>
      <FlatList
        data={listings}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ListingSummary listing={item} showRefresh={false} onSelect={() => confirmReport(item.id)} />
        )}
        ListHeaderComponent={
          listings.length ? (
            <TarvikText textAlign="center" containerStyle={spacing.p4}>
              {strings('report_unique_listing_screen_click_message')}
            </TarvikText>
          ) : null
        }
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(query, 'listings_not_loaded')}
            placeholder={<Loader overlay />}
            empty={<EmptyStateNotice icon={House} title={strings('no_unique_listing')} />}
          />
        }
      />
    </AppLayout>
  );
}
