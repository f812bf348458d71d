import Gavel from 'lucide-react-native/icons/gavel';
import { StyleSheet, View } from 'react-native';
import { AppLayout, useOnReturnToScreen } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { CallButtonList, UserImage } from '@/app/components/user';
import { asList } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { getReadablePrice } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';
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
  const biddingId = useListingBidding(listing).biddingDetails?.listing_bidding_id;
  const offers = useSignedInQuery({
    queryKey: ['listBiddingOffers', biddingId],
    queryFn: async () => asList(await listBiddingOffers({ listing_bidding_id: biddingId ?? 0 })),
    enabled: Boolean(biddingId),
  });
  useOnReturnToScreen(() => biddingId && offers.refetch());

  return (
    <AppLayout headerText={strings('offers_made')}>
      <List
        data={offers.data ?? []}
        renderItem={({ item }) => <OfferRow key={item.id} offer={item} />}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(offers, 'offers_not_loaded')}
            placeholder={<ProgressBar indeterminate />}
            empty={<EmptyStateNotice icon={Gavel} title={strings('no_current_offers')} />}
          />
        }
      />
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
});
