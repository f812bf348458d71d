import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useScrollOffset } from '@/app/components';
import { PagedList, type PagedListProps } from '@/app/components/lists';
import type { ElasticListing, PublicUser, Review } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, type ListHandle, TabBar, TarvikShadow } from '@/ui-kit';
import { ListingKindFilter } from './ListingKindFilter';
import { OwnerDetails } from './OwnerDetails';
import type { ListingKind } from './useListingCounts';
import { useReviewList } from './useReviewList';
import { useUserListings } from './useUserListings';

// Measures the height of a view. Ignores 0, which is reported while another screen covers this screen.
function useMeasuredHeight() {
  const [height, setHeight] = useState(0);
  const onLayout = ({ nativeEvent: { layout } }: { nativeEvent: { layout: { height: number } } }) => {
    if (layout.height) setHeight(layout.height);
  };
  return [height, onLayout] as const;
}

/**
 * Shows the details, listings, and reviews of a user. The details scroll away, and the tab bar stays below
 * the top bar. Both tabs share one list, so that their scroll positions always match.
 */
export function ProfileTabs({ user }: { user: PublicUser }) {
  const [index, setIndex] = useState(0);
  const [kind, setKind] = useState<ListingKind>();
  const listings = useUserListings(user.user_id, kind);
  const reviews = useReviewList(user.user_id);
  const tab: PagedListProps<ElasticListing | Review> = index === 0 ? listings : reviews;

  const list = useRef<ListHandle>(null);
  const { y, offset, onScroll } = useScrollOffset();
  const [viewHeight, measureView] = useMeasuredHeight();
  const [headerHeight, measureHeader] = useMeasuredHeight();
  const [tabBarHeight, measureTabBar] = useMeasuredHeight();
  const inputRange = [0, Math.max(headerHeight, 1)];
  const interpolateScroll = (from: number, to: number) =>
    y.interpolate({ inputRange, outputRange: [from, to], extrapolate: 'clamp' });

  // After a tab change, scrolls to the first row of the new tab. If the user has scrolled past the profile
  // details above the tabs, the details stay hidden. The offset must be set after every tab change, because
  // browsers restore an earlier scroll position.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the tab changes
  useEffect(() => {
    list.current?.scrollToOffset({ offset: Math.min(offset.current, headerHeight), animated: false });
  }, [index]);

  return (
    <View style={styles.view} onLayout={measureView}>
      <PagedList
        {...tab}
        ref={list}
        onScroll={onScroll}
        scrollEventThrottle={16}
        endThreshold={1}
        // Makes the content tall enough to scroll the user's details out of view, even with only a few rows.
        contentContainerStyle={{ minHeight: viewHeight + headerHeight }}
        ListHeaderComponent={
          <>
            <Animated.View style={{ opacity: interpolateScroll(1, 0), marginBottom: tabBarHeight }}>
              <OwnerDetails user={user} onLayout={measureHeader} />
            </Animated.View>
            {index === 0 && <ListingKindFilter userId={user.user_id} kind={kind} onChange={setKind} />}
          </>
        }
      />
      <Animated.View
        onLayout={measureTabBar}
        style={[
          styles.tabBar,
          { opacity: headerHeight ? 1 : 0, transform: [{ translateY: interpolateScroll(headerHeight, 0) }] },
        ]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: interpolateScroll(0, 1) }]}>
          <TarvikShadow size="md" containerStyle={styles.shadow} />
        </Animated.View>
        <TabBar titles={[strings('ads'), strings('reviews')]} index={index} onPress={setIndex} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  tabBar: { position: 'absolute', top: 0, start: 0, end: 0, backgroundColor: colors.WHITE },
  shadow: { flex: 1, backgroundColor: colors.WHITE },
});
