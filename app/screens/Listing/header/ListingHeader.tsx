import equal from 'fast-deep-equal';
import Ellipsis from 'lucide-react-native/icons/ellipsis-vertical';
import { memo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useListingCategory } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import type { ShownListing } from '../types';
import { BackButton } from './BackButton';
import { FavoriteButton } from './FavoriteButton';
import { OwnerOptions } from './OwnerOptions';
import { getHeaderPrice } from './price';
import { RoundButton } from './RoundButton';
import { ShareButton } from './ShareButton';
import { headerSizes, MAX_HEIGHT, PREVIEW_HEIGHT } from './sizes';

interface ListingHeaderProps {
  listing: ShownListing;
  isOwner: boolean;
  y: Animated.Value;
  mediaHeight: Animated.Value;
  /** The bar is opaque from the start: there are no pictures under it. */
  showHeader?: boolean;
  isPreview?: boolean;
  hideUnpublishedInfo?: boolean;
}

export const ListingHeader = memo(function ListingHeader({
  listing,
  isOwner,
  y,
  mediaHeight,
  showHeader,
  isPreview,
  hideUnpublishedInfo = false,
}: ListingHeaderProps) {
  const [isOptionsOpen, setIsOptionsOpen] = useState(false);
  const category = useListingCategory(listing.category);
  const [progress] = useState(() => Animated.divide(y, mediaHeight));
  const follow = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolateRight: 'clamp' });

  return (
    <>
      <Animated.View
        style={[
          styles.bar,
          isPreview ? styles.alone : styles.besideButtons,
          { opacity: showHeader ? 1 : follow(0, 1), transform: [{ translateY: follow(-MAX_HEIGHT, 0) }] },
        ]}
      >
        <View style={styles.texts}>
          <TarvikText type={showHeader ? 'body-1' : 'body-2'} numberOfLines={1}>
            {category?.[appConfig.lang]}
          </TarvikText>
          <TarvikText type="subtitle-3" color={colors.PRIMARY_07} numberOfLines={1}>
            {getHeaderPrice(listing, hideUnpublishedInfo)}
          </TarvikText>
        </View>
        {isOwner && Boolean(listing.status) && (
          <TarvikText type="body-3" color={colors.RED}>
            {strings(asTranslationKey(`ad_status_${listing.status}`))}
          </TarvikText>
        )}
      </Animated.View>
      {!isPreview && (
        <>
          <BackButton elevation={showHeader ? 0 : follow(6, 0)} />
          <View style={styles.buttons}>
            <ShareButton listing={listing} isOwner={isOwner} />
            <FavoriteButton listing={listing} />
            {isOwner && (
              <RoundButton
                icon={Ellipsis}
                label={strings('options')}
                onPress={() => setIsOptionsOpen(true)}
              />
            )}
          </View>
        </>
      )}
      {isOwner && (
        <OwnerOptions listing={listing} visible={isOptionsOpen} onDismiss={() => setIsOptionsOpen(false)} />
      )}
    </>
  );
}, equal);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 3,
    height: MAX_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 6,
    backgroundColor: colors.WHITE,
    boxShadow: '0 2px 10px #0c152014',
  },
  // Below the bar of the preview's own screen.
  alone: { height: PREVIEW_HEIGHT },
  besideButtons: { paddingStart: 67, paddingEnd: 112 },
  texts: { flex: 1 },
  buttons: {
    position: 'absolute',
    top: headerSizes.buttonTop,
    end: 15,
    zIndex: 4,
    flexDirection: 'row',
    gap: 8,
  },
});
