import { type ComponentType, useCallback, useLayoutEffect, useRef } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedScrollView } from '@/app/components';
import { BackButton, ListingHeader, useListingAnimations } from '@/app/components/listing';
import { NotLoaded } from '@/app/components/lists';
import {
  useAppNavigation,
  useAppRoute,
  useHardwareBackHandler,
  useIsCurrentScreen,
} from '@/app/core/navigation';
import { AboveKeyboard, colors, Loader } from '@/ui-kit';
import { ListingMedia } from '../media/ListingMedia';
import { ListingScreenFooter } from '../reservation/ListingScreenFooter';
import type { ListingSectionProps } from '../types';
import type { useListing } from '../useListing';
import { NeighbourPreview } from './NeighbourPreview';
import { useStepping } from './useStepping';
import { useSwipe } from './useSwipe';

function useBackTo(userId?: number) {
  const navigation = useAppNavigation();
  const { backTo } = useAppRoute<'ListingScreen'>().params;
  const isCurrent = useIsCurrentScreen();
  const goBack = useCallback(() => {
    if (!isCurrent()) return false;
    const go = navigation.navigate as (name: string, params: object) => void;
    if (backTo) go(backTo, { user_id: userId });
    else navigation.goBack();
    return true;
  }, [navigation, backTo, userId, isCurrent]);
  useHardwareBackHandler(goBack);
}

interface ListingPageProps {
  page: ReturnType<typeof useListing>;
  /** The page is drawn for the listing's owner, or for everybody else. The other one takes its place soon. */
  forOwner: boolean;
  /** What stands below the pictures, from top to bottom. */
  sections: Record<string, ComponentType<ListingSectionProps>>;
}

/** A listing amid the list that it came from. */
export function ListingPage({ page, forOwner, sections }: ListingPageProps) {
  const { listing, isOwner, showHeader, hideUnpublishedInfo, isDailyRentable } = page;
  const stepping = useStepping(page, forOwner);
  const swipe = useSwipe({
    onNext: stepping.next && stepping.onNext,
    onPrev: stepping.previous && stepping.onPrev,
  });
  const { scrollHandler, y, mediaHeight, showRelatedAds } = useListingAnimations();
  const scrollViewRef = useRef<ScrollView>(null);
  useBackTo(listing?.user_id);

  // Another listing starts at its top, in the place that the finger moved away.
  const shownId = listing?.id;
  const { translateX } = swipe;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each listing starts anew
  useLayoutEffect(() => {
    scrollViewRef.current?.scrollTo({ y: 0, animated: false });
    // The page may have been away until now, with nobody to tell that it is at its top.
    y.setValue(0);
    translateX.setValue(0);
  }, [shownId, translateX, y]);

  if (!listing || !page.isReadable || isOwner !== forOwner) {
    const loader = <Loader overlay />;
    return (
      <View style={[styles.screen, styles.waiting]}>
        {page.request && (!listing || isOwner === forOwner) ? (
          <NotLoaded request={page.request} placeholder={loader} empty={loader} />
        ) : (
          loader
        )}
        <BackButton />
      </View>
    );
  }

  const hasFloatingBar = (isDailyRentable && !isOwner) || Boolean(listing.biddable);
  return (
    <View style={styles.screen}>
      <ListingHeader
        listing={listing}
        isOwner={isOwner}
        hideUnpublishedInfo={hideUnpublishedInfo}
        showHeader={showHeader}
        y={y}
        mediaHeight={mediaHeight}
      />
      <AboveKeyboard style={styles.page}>
        <Animated.View style={[styles.page, { transform: [{ translateX }] }]}>
          <AnimatedScrollView
            ref={scrollViewRef}
            onScroll={scrollHandler}
            scrollEventThrottle={16}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={hasFloatingBar && styles.aboveFloatingBar}
          >
            {/* All that is typed, chosen or loaded below belongs to this one listing. */}
            <View key={listing.id}>
              <ListingMedia listing={listing} isOwner={isOwner} mediaHeight={mediaHeight} />
              <View {...swipe.panHandlers} style={swipe.style}>
                {Object.entries(sections).map(([name, Section]) => (
                  <Section
                    key={name}
                    listing={listing}
                    listingDetails={page.listingDetails}
                    isListingDetailsLoading={page.isListingDetailsLoading}
                    refetchListingDetails={page.refetchListingDetails}
                    request={page.request}
                    isOwner={isOwner}
                    isDailyRentable={isDailyRentable}
                    hideUnpublishedInfo={hideUnpublishedInfo}
                    showHeader={showHeader}
                    showRelatedAds={showRelatedAds}
                    scrollViewRef={scrollViewRef}
                  />
                ))}
              </View>
            </View>
          </AnimatedScrollView>
          <NeighbourPreview side="left" listing={stepping.previous} />
          <NeighbourPreview side="right" listing={stepping.next} />
        </Animated.View>
      </AboveKeyboard>
      <ListingScreenFooter
        listing={listing}
        isOwner={isOwner}
        index={stepping.index}
        total={stepping.total}
        onPrev={stepping.onPrev}
        onNext={stepping.onNext}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.WHITE },
  waiting: { justifyContent: 'center' },
  page: { flex: 1 },
  aboveFloatingBar: { paddingBottom: 100 },
});
