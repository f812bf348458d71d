import House from 'lucide-react-native/icons/house';
import { FlatList } from 'react-native';
import { fetchUniqueListings, reportUniqueListing } from '@/app/api/listing';
import { AppLayout, useSubmit } from '@/app/components';
import { useEndForm } from '@/app/components/form';
import { ListingSummary } from '@/app/components/listing';
import { ListNotice, NotLoaded, toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, showDialog, spacing, TarvikText } from '@/ui-kit';

/** The user names the unique listing that the reported one copies. */
export function SelectMyUniqueListingScreen() {
  const { listing: reported } = useAppRoute<'SelectMyUniqueListingScreen'>().params;
  const { goBack } = useAppNavigation();
  const endForm = useEndForm();
  const query = useOwnQuery({
    queryKey: ['fetchUniqueListings'],
    queryFn: async () => asList((await fetchUniqueListings())?.listings),
  });
  // These records are shorter than other lists' and leave out that they are published.
  const listings = (query.data ?? []).map((one) => ({ ...one, published: 1 }) as unknown as ElasticListing);

  const { submit } = useSubmit(['reportUniqueListing', reported.id], async (listing_id: number) => {
    await reportUniqueListing({ listing_id, reported_listing_id: reported.id });
    endForm('reported', goBack);
  });

  const ask = (id: number) =>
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
          <ListingSummary listing={item} showRefresh={false} onSelect={() => ask(item.id)} />
        )}
        ListHeaderComponent={
          listings.length ? (
            <TarvikText textAlign="center" containerStyle={spacing.p4}>
              {strings('report_unique_listing_screen_click_message')}
            </TarvikText>
          ) : null
        }
        ListEmptyComponent={
          <NotLoaded
            request={toRequestState(query, 'listings_not_loaded')}
            placeholder={<Loader overlay />}
            empty={<ListNotice icon={House} title={strings('no_unique_listing')} />}
          />
        }
      />
    </AppLayout>
  );
}
