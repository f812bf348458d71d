import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { CallButtonList, UserImage } from '@/app/components/user';
import { asList } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { getReadablePrice } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, List, ProgressBar, TarvikText } from '@/ui-kit';
import { type BiddingOffer, listBiddingOffers } from './operations';
import { useListingBidding } from './useListingBidding';

function OfferRow({ offer: { user, offer_amount } }: { offer: BiddingOffer }) {
  const bidder = { ...user, user_id: user.user_id ?? 0 };
  return (
    <View style={styles.row}>
      <UserImage user={bidder} size={40} />
      <View style={styles.texts}>
        <TarvikText type="body-2" fontWeight="semiBold" numberOfLines={1} adjustsFontSizeToFit={false}>
          {user.name}
        </TarvikText>
        <TarvikText type="body-3" color={colors.PRIMARY_07}>
          {getReadablePrice(offer_amount)}
        </TarvikText>
      </View>
      <CallButtonList user={bidder} CustomButtonComponent={BaseTarvikPressable} />
    </View>
  );
}

export function ListingBiddingOffersListScreen() {
  const { listing } = useAppRoute<'ListingBiddingOffersListScreen'>().params;
  const userId = useUser().user?.user_id;
  const saleId = useListingBidding(listing).biddingDetails?.listing_bidding_id;
  const { data: offers, isLoading } = useQuery({
    queryKey: ['listBiddingOffers', saleId, userId],
    queryFn: async () => asList(await listBiddingOffers({ listing_bidding_id: saleId ?? 0 })),
    enabled: Boolean(saleId),
  });

  return (
    <AppLayout headerText={strings('offers_made')}>
      {isLoading && <ProgressBar indeterminate />}
      {offers?.length === 0 ? (
        <View style={styles.empty}>
          <TarvikText textAlign="center" color={colors.GRAY_05}>
            {strings('no_current_offers')}
          </TarvikText>
        </View>
      ) : (
        <List
          data={offers ?? []}
          renderItem={({ item }) => <OfferRow key={item.id} offer={item} />}
          keyExtractor={({ id }) => String(id)}
        />
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.GRAY_01,
  },
  texts: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
