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
import { AgreementsButton, ConveyanceButton, PhotographyButton } from './orderTiles';
import { RefreshButton } from './RefreshButton';

const Tiles = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <ListingTitle>{title}</ListingTitle>
    <View style={styles.tiles}>{children}</View>
  </View>
);

/** All that an owner can do with the listing, and who has written about it. */
export function ListingServices(details: ListingSectionProps) {
  const { listing } = details;
  const { listings } = useAppRoute<'OwnerListingScreen'>().params;
  if (listing.private_listing) return null;
  return (
    <View>
      <ListingBoost {...details} />
      {Boolean(listing.daily_rentable) && (
        <Tiles title={strings('daily_rent_listing_services')}>
          <EditDailyRentalPriceButton listing={listing} />
          <EditReservedDays listing={listing} />
          <EditDailyRentalOptionsButton listing={listing} />
        </Tiles>
      )}
      <Tiles title={strings('listing_services')}>
        <RefreshButton listing={listing} listings={listings} />
        <WebFeatureButton listing={listing} />
        <ExtendedListingButton categoryId={listing.category} listingId={listing.id} />
        <ReportCallButton listing={listing} />
        <ListingStatsButton {...details} />
        <BoostListingButton listing={listing} />
        <GroupHousingButton listing={listing} />
        <UniqueListingButton {...details} />
        <PhotographyButton listing={listing} />
        <ConveyanceButton listing={listing} />
        <AgreementsButton listing={listing} />
      </Tiles>
      <AdMessages listingId={listing.id} />
      <ListingScreenDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8, paddingHorizontal: 16 },
});
