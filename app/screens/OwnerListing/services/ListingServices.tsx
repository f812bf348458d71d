import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdMessages } from '@/app/components/chat';
import { ListingScreenDivider, ListingTitle } from '@/app/components/listing';
import { useAppRoute } from '@/app/core/navigation';
import type { ListingSectionProps } from '@/app/screens/Listing';
import { strings } from '@/app/texts';
import { EditDailyRentalOptionsButton, EditDailyRentalPriceButton, EditReservedDays } from './dailyRentTiles';
import { ListingBoost } from './ListingBoost';
import {
  BoostListingButton,
  ExtendedListingButton,
  GroupHousingButton,
  ListingStatsButton,
  ReportCallButton,
  UniqueListingButton,
  WebFeatureButton,
} from './listingTiles';
import { RefreshButton } from './RefreshButton';
import { AgreementsButton, PhotographyButton, TitleDeedTransferButton } from './requestTiles';

const TileSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <ListingTitle>{title}</ListingTitle>
    <View style={styles.tiles}>{children}</View>
  </View>
);

/** Shows the services that an owner can use for a listing, and the messages about the listing. */
export function ListingServices(details: ListingSectionProps) {
  const { listing } = details;
  const { listings } = useAppRoute<'OwnerListingScreen'>().params;
  if (listing.private_listing) return null;
  return (
    <View>
      <ListingBoost {...details} />
      {Boolean(listing.daily_rentable) && (
        <TileSection title={strings('daily_rent_listing_services')}>
          <EditDailyRentalPriceButton listing={listing} />
          <EditReservedDays listing={listing} />
          <EditDailyRentalOptionsButton listing={listing} />
        </TileSection>
      )}
      <TileSection title={strings('listing_services')}>
        <RefreshButton listing={listing} listings={listings} />
        <WebFeatureButton listing={listing} />
        <ExtendedListingButton categoryId={listing.category} listingId={listing.id} />
        <ReportCallButton listing={listing} />
        <ListingStatsButton {...details} />
        <BoostListingButton listing={listing} />
        <GroupHousingButton listing={listing} />
        <UniqueListingButton {...details} />
        <PhotographyButton listing={listing} />
        <TitleDeedTransferButton listing={listing} />
        <AgreementsButton listing={listing} />
      </TileSection>
      <AdMessages listingId={listing.id} />
      <ListingScreenDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8, paddingHorizontal: 16 },
});
