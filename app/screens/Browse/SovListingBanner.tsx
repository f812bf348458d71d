import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import { TarvikImage } from '@/app/components';
import { getSmallPictureUrl, useCachedCategory } from '@/app/components/listing';
import { logScreen } from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import {
  applyPaymentPlanPrice,
  type ElasticListing,
  formatDailyOrMonthlyPeriod,
  getReadablePrice,
} from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, TarvikShadow, TarvikText, transparentColor } from '@/ui-kit';

const tile = getSize(136, 170);

export function SovListingBanner({
  listing,
  listingList,
}: {
  listing: ElasticListing;
  listingList: ElasticListing[];
}) {
  const { push } = useAppNavigation();
  const { isListingOwner } = useUser();
  const category = useCachedCategory(listing.category);
  const billingPeriod = useAppSelector((state) => state.filter.filters.billing_period);
  const { range_price, ...rent } = applyPaymentPlanPrice(listing, billingPeriod);
  const price = [
    getReadablePrice(range_price || rent.price),
    strings('sar'),
    !range_price && formatDailyOrMonthlyPeriod(rent),
  ];
  const uri = getSmallPictureUrl(listing.imgs?.[0] ?? '');

  const open = () => {
    logScreen(`Listing-${listing.id}`, 'Listing Details');
    ecensGATracker().logSelectItem(listing);
    push(isListingOwner(listing) ? 'OwnerListingScreen' : 'ListingScreen', {
      listing,
      listings: listingList,
    });
  };

  return (
    <TarvikShadow size="xs" containerStyle={styles.shape}>
      <BaseTarvikPressable containerStyle={styles.shape} onPress={open}>
        <View style={[{ width: tile.width, height: tile.height }, styles.tile]}>
          <TarvikImage source={{ uri }} style={StyleSheet.absoluteFill} resizeMode="cover" />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
          <View style={styles.badge}>
            <Sparkles size={12} color={colors.PRIMARY} />
            <TarvikText type="caption-2" color={colors.PRIMARY}>
              {strings('featured')}
            </TarvikText>
          </View>
          <TarvikText type="body-3" fontWeight="medium" color={colors.WHITE}>
            {category?.[appConfig.lang]}
          </TarvikText>
          <TarvikText type="body-1" fontWeight="semiBold" color={colors.WHITE}>
            {price.filter(Boolean).join(' ')}
          </TarvikText>
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  shape: { borderRadius: 12 },
  tile: { justifyContent: 'flex-end', padding: 10, backgroundColor: colors.GRAY_04 },
  shade: { backgroundColor: transparentColor(colors.BLACK, 0.25) },
  badge: {
    position: 'absolute',
    top: 8,
    end: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.PRIMARY_01,
  },
});
