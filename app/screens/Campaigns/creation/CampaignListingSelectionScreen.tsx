import { AppLayout, useOnReturnToScreen } from '@/app/components';
import { ListingSkeletons, ListingSummary } from '@/app/components/listing';
import { PagedList } from '@/app/components/lists';
import { useAppNavigation } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import { useMyListings } from '@/app/screens/MyListings';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikText } from '@/ui-kit';

export function CampaignListingSelectionScreen() {
  const { navigate } = useAppNavigation();
  const { list } = useMyListings({ enabled: true, published: true, sov_campaigned: false });
  useOnReturnToScreen(list.refresh);

  return (
    <AppLayout headerText={strings('promote_listing')} backgroundColor={colors.GRAY_01}>
      <PagedList<ElasticListing>
        list={list}
        ListHeaderComponent={
          <TarvikText type="body-1" containerStyle={spacing.p4}>
            {strings('choose_listing_for_promotion')}
          </TarvikText>
        }
        renderRow={(listing) => (
          <ListingSummary
            listing={listing}
            showRefresh={false}
            onSelect={() => navigate('AddCampaignForm', { listing })}
          />
        )}
        placeholder={<ListingSkeletons />}
      />
    </AppLayout>
  );
}
