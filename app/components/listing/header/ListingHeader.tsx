import equal from 'fast-deep-equal';
import Ellipsis from 'lucide-react-native/icons/ellipsis-vertical';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import type { ShownListing } from '@/app/domain';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { useCachedCategory } from '../useCachedCategory';
import { BackButton } from './BackButton';
import { CollapsingHeaderBar, type HeaderScroll, useHeaderScrollInterpolator } from './CollapsingHeaderBar';
import { FavoriteButton } from './FavoriteButton';
import { formatHeaderPrice } from './formatHeaderPrice';
import { OwnerOptions } from './OwnerOptions';
import { RoundButton } from './RoundButton';
import { ShareButton } from './ShareButton';
import { headerSizes, PREVIEW_HEIGHT } from './sizes';

interface ListingHeaderProps extends HeaderScroll {
  listing: ShownListing;
  isOwner: boolean;
  /** If true, the header is always visible. For listings without photos. */
  showHeader?: boolean;
  isPreview?: boolean;
  hideUnpublishedInfo?: boolean;
  /** If true, only the buttons are shown, without a header behind them. */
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
  const category = useCachedCategory(listing.category);
  const interpolateScroll = useHeaderScrollInterpolator({ y, mediaHeight });
  const price = formatHeaderPrice(listing, hideUnpublishedInfo);

  return (
    <>
      {!floats && (
        <CollapsingHeaderBar
          y={y}
          mediaHeight={mediaHeight}
          isOpaque={showHeader}
          style={isPreview ? styles.preview : [styles.besideButtons, isOwner && styles.besideOptions]}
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
        </CollapsingHeaderBar>
      )}
      {!isPreview && (
        <>
          <BackButton elevation={showHeader ? 0 : interpolateScroll(6, 0)} hasShadow={floats} />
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
  // On the preview screen, this header is below another header instead of the status bar, so it needs less
  // space at the top.
  preview: { minHeight: PREVIEW_HEIGHT, paddingTop: 5 },
  besideButtons: { paddingStart: 67, paddingEnd: 112 },
  besideOptions: { paddingEnd: 160 },
  texts: { flex: 1 },
  // If the price is long, the status moves to the next line.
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
