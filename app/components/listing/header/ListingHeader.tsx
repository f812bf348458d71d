import equal from 'fast-deep-equal';
import Ellipsis from 'lucide-react-native/icons/ellipsis-vertical';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import type { ShownListing } from '@/app/domain';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { useListingCategory } from '../useListingCategory';
import { BackButton } from './BackButton';
import { FavoriteButton } from './FavoriteButton';
import { HeaderBar, type HeaderMotion, useHeaderMotion } from './HeaderBar';
import { getHeaderPrice } from './headerPrice';
import { OwnerOptions } from './OwnerOptions';
import { RoundButton } from './RoundButton';
import { ShareButton } from './ShareButton';
import { headerSizes, PREVIEW_HEIGHT } from './sizes';

interface ListingHeaderProps extends HeaderMotion {
  listing: ShownListing;
  isOwner: boolean;
  /** The bar is opaque from the start: there are no pictures under it. */
  showHeader?: boolean;
  isPreview?: boolean;
  hideUnpublishedInfo?: boolean;
  /** The page moves under the buttons, and no bar comes down over it. */
  floats?: boolean;
}

export const ListingHeader = memo(function ListingHeader({
  listing,
  isOwner,
  y,
  mediaHeight,
  showHeader,
  isPreview,
  hideUnpublishedInfo = false,
  floats,
}: ListingHeaderProps) {
  const [isOptionsOpen, setIsOptionsOpen] = useState(false);
  const category = useListingCategory(listing.category);
  const follow = useHeaderMotion({ y, mediaHeight });
  const price = getHeaderPrice(listing, hideUnpublishedInfo);

  return (
    <>
      {!floats && (
        <HeaderBar
          y={y}
          mediaHeight={mediaHeight}
          isOpaque={showHeader}
          style={isPreview ? styles.alone : [styles.besideButtons, isOwner && styles.besideOptions]}
        >
          <View style={styles.texts}>
            <TarvikText type={showHeader ? 'body-1' : 'body-2'} numberOfLines={price ? 1 : 2}>
              {category?.[appConfig.lang]}
            </TarvikText>
            <View style={styles.line}>
              {Boolean(price) && (
                <TarvikText type="subtitle-3" color={colors.PRIMARY_07} numberOfLines={1}>
                  {price}
                </TarvikText>
              )}
              {isOwner && Boolean(listing.status) && (
                <TarvikText type="caption-1" color={colors.RED} numberOfLines={1}>
                  {strings(asTranslationKey(`ad_status_${listing.status}`))}
                </TarvikText>
              )}
            </View>
          </View>
        </HeaderBar>
      )}
      {!isPreview && (
        <>
          <BackButton elevation={showHeader ? 0 : follow(6, 0)} hasShadow={floats} />
          <View style={styles.buttons}>
            <ShareButton listing={listing} isOwner={isOwner} hasShadow={floats} />
            <FavoriteButton listing={listing} hasShadow={floats} />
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
  // Below the bar of the preview's own screen.
  alone: { minHeight: PREVIEW_HEIGHT, paddingTop: 5 },
  besideButtons: { paddingStart: 67, paddingEnd: 112 },
  besideOptions: { paddingEnd: 160 },
  texts: { flex: 1 },
  // Between the buttons a long price leaves no room beside it: the status goes below.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  buttons: {
    position: 'absolute',
    top: headerSizes.buttonTop,
    end: 15,
    zIndex: 4,
    flexDirection: 'row',
    gap: 8,
  },
});
