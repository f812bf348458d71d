import equal from 'fast-deep-equal';
import Gavel from 'lucide-react-native/icons/gavel';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { useAppSelector } from '@/app/core/store';
import { type ElasticListing, getListingIconsBrief } from '@/app/domain';
import { colors, spacing, TarvikText } from '@/ui-kit';
import { type DevicePosition, getDistanceText } from './distance';
import { FeedDebugInfo } from './FeedDebugInfo';
import { ListingFeatureIcon } from './ListingFeatureIcon';
import { ListingThumbnail } from './ListingThumbnail';
import { formatListingPrice } from './price';
import { useCachedCategory } from './useCachedCategory';

export interface ListingCardProps {
  listing: ElasticListing;
  showDistance?: boolean;
  currentLocation?: DevicePosition;
  /** Shown instead of the category name. */
  cardTitle?: string;
  isFeedList?: boolean;
}

// Removes the city, which comes before the first comma. The card has space only for the district.
const removeCity = (address: string) => address.slice(address.indexOf('،') + 1).trim();

export const ListingCard = memo(function ListingCard(props: ListingCardProps) {
  const { listing, showDistance, currentLocation, cardTitle, isFeedList } = props;
  const category = useCachedCategory(listing.category);
  const billingPeriod = useAppSelector((state) => state.filter.filters.billing_period);
  const title = cardTitle || category?.[appConfig.lang];
  const price = formatListingPrice(listing, category, billingPeriod);
  const distance = showDistance && currentLocation && getDistanceText(listing.location, currentLocation);

  return (
    <View style={styles.card}>
      <View style={[styles.texts, spacing.p3]}>
        {listing.biddable ? (
          <View style={styles.line}>
            <Gavel size={18} color={colors.YELLOW} />
            <TarvikText fontWeight="regular" color={colors.YELLOW} containerStyle={styles.shrink}>
              {title}
            </TarvikText>
          </View>
        ) : (
          <TarvikText fontWeight="regular">{title}</TarvikText>
        )}
        <TarvikText fontWeight="semiBold" color={colors.PRIMARY}>
          {price.text}
          {price.before && '  '}
          {price.before && <TarvikText customStyle={styles.before}>{price.before}</TarvikText>}
        </TarvikText>
        <View style={styles.features}>
          {getListingIconsBrief(listing).map(({ key, text }) => (
            <View key={key} style={styles.feature}>
              <ListingFeatureIcon name={key} color={colors.GRAY_05} />
              <TarvikText type="body-3" fontWeight="regular" color={colors.GRAY_05}>
                {text}
              </TarvikText>
            </View>
          ))}
        </View>
        {Boolean(listing.address) && (
          <TarvikText
            type="caption-1"
            fontWeight="light"
            color={colors.GRAY_05}
            numberOfLines={1}
            adjustsFontSizeToFit={false}
          >
            {removeCity(listing.address ?? '')}
          </TarvikText>
        )}
        {distance && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {distance}
          </TarvikText>
        )}
        {isFeedList && <FeedDebugInfo listing={listing} />}
      </View>
      <ListingThumbnail listing={listing} style={styles.thumbnail} />
    </View>
  );
}, equal);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 118, borderRadius: 12 },
  texts: { flex: 1, justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  before: { color: colors.GRAY_05, textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  features: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4, columnGap: 8 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  thumbnail: { width: '35%' },
});
