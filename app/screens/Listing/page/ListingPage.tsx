import { type ComponentType, useCallback, useLayoutEffect, useRef } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedScrollView } from '@/app/components';
import { BackButton, ListingHeader, useListingAnimations } from '@/app/components/listing';
import { LoadingOrError } from '@/app/components/lists';
import {
  useAppNavigation,
  useAppRoute,
  useGetIsCurrentScreen,
  useHardwareBackHandler,
} from '@/app/core/navigation';
import { colors, KeyboardAvoidingArea, Loader } from '@/ui-kit';
import { ListingMedia } from '../media/ListingMedia';
import { ListingScreenFooter } from '../reservation/ListingScreenFooter';
import type { ListingSectionProps } from '../types';
import type { useListing } from '../useListing';
import { AdjacentListingPreview } from './AdjacentListingPreview';
import { useAdjacentListings } from './useAdjacentListings';
import { useSwipeBetweenListings } from './useSwipeBetweenListings';

function useHandleBackTo(userId?: number) {
  const navigation = useAppNavigation();
  const { backTo } = useAppRoute<'ListingScreen'>().params;
  const isCurrent = useGetIsCurrentScreen();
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
  listingState: ReturnType<typeof useListing>;
  /**
   * True on the owner's screen, false on the public screen. If the wrong one of these two screens was opened
   * for the user, a loader is shown until the right screen opens.
   */
  forOwner: boolean;
  /** Sections below the photos, from top to bottom. */
  sections: Record<string, ComponentType<ListingSectionProps>>;
}

/** Shows a listing. Swiping opens the next or previous listing of the list that the user came from. */
export function ListingPage({ listingState, forOwner, sections }: ListingPageProps) {
  const { listing, isOwner, showHeader, hideUnpublishedInfo, isDailyRentable } = listingState;
  const adjacent = useAdjacentListings(listingState, forOwner);
  const swipe = useSwipeBetweenListings({
    onNext: adjacent.next && adjacent.onNext,
    onPrev: adjacent.previous && adjacent.onPrev,
  });
  const { scrollHandler, y, mediaHeight, showRelatedAds } = useListingAnimations();
  const scrollViewRef = useRef<ScrollView>(null);
  const paymentsRef = useRef<View>(null);
  useHandleBackTo(listing?.user_id);

  // Scrolls to the top and resets the swipe position when another listing is shown.
  const shownId = listing?.id;
  const { translateX, reset } = swipe;
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run again for each listing
  useLayoutEffect(() => {
    scrollViewRef.current?.scrollTo({ y: 0, animated: false });
    // Resets the scroll position by hand, because an unmounted scroll view sends no scroll event.
    y.setValue(0);
    reset();
  }, [shownId, reset, y]);

  if (!listing || !listingState.isReadable || isOwner !== forOwner) {
    const loader = <Loader overlay />;
    return (
      <View style={[styles.screen, styles.waiting]}>
        {listingState.request && (!listing || isOwner === forOwner) ? (
          <LoadingOrError request={listingState.request} placeholder={loader} empty={loader} />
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
      <KeyboardAvoidingArea style={styles.page}>
        <Animated.View style={[styles.page, { transform: [{ translateX }] }]}>
          <AnimatedScrollView
            ref={scrollViewRef}
            onScroll={scrollHandler}
            scrollEventThrottle={16}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={hasFloatingBar && styles.aboveFloatingBar}
          >
            {/* The key resets all sections (input, selections, loaded data) when the listing changes. */}
            <View key={listing.id}>
              <ListingMedia listing={listing} isOwner={isOwner} mediaHeight={mediaHeight} />
              <View {...swipe.panHandlers} style={swipe.style}>
                {Object.entries(sections).map(([name, Section]) => (
                  <Section
                    key={name}
                    listing={listing}
                    listingDetails={listingState.listingDetails}
                    isListingDetailsLoading={listingState.isListingDetailsLoading}
                    refetchListingDetails={listingState.refetchListingDetails}
                    request={listingState.request}
                    isOwner={isOwner}
                    isDailyRentable={isDailyRentable}
                    hideUnpublishedInfo={hideUnpublishedInfo}
                    showHeader={showHeader}
                    showRelatedAds={showRelatedAds}
                    scrollViewRef={scrollViewRef}
                    paymentsRef={paymentsRef}
                  />
                ))}
              </View>
            </View>
          </AnimatedScrollView>
          <AdjacentListingPreview side="left" listing={adjacent.previous} />
          <AdjacentListingPreview side="right" listing={adjacent.next} />
        </Animated.View>
      </KeyboardAvoidingArea>
      <ListingScreenFooter
        listing={listing}
        isOwner={isOwner}
        index={adjacent.index}
        total={adjacent.total}
        onPrev={adjacent.onPrev}
        onNext={adjacent.onNext}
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
