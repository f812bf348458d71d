import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useScrollOffset } from '@/app/components';
import { PagedList, type PagedListProps } from '@/app/components/lists';
import type { ElasticListing, PublicUser, Review } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, type ListHandle, TabBar, TarvikShadow } from '@/ui-kit';
import { KindFilter } from './KindFilter';
import { OwnerDetails } from './OwnerDetails';
import type { ListingKind } from './useListingCounts';
import { useReviewList } from './useReviewList';
import { useUserListings } from './useUserListings';

// A covered screen is measured as 0 high.
function useHeight() {
  const [height, setHeight] = useState(0);
  const onLayout = ({ nativeEvent: { layout } }: { nativeEvent: { layout: { height: number } } }) => {
    if (layout.height) setHeight(layout.height);
  };
  return [height, onLayout] as const;
}

/**
 * The owner's details scroll away with the rows, the tab bar stays under the top
 * bar. Both tabs fill one and the same list, so they cannot stand at different offsets.
 */
export function ProfileTabs({ user }: { user: PublicUser }) {
  const [index, setIndex] = useState(0);
  const [kind, setKind] = useState<ListingKind>();
  const listings = useUserListings(user.user_id, kind);
  const reviews = useReviewList(user.user_id);
  const tab: PagedListProps<ElasticListing | Review> = index === 0 ? listings : reviews;

  const list = useRef<ListHandle>(null);
  const { y, offset, onScroll } = useScrollOffset();
  const [viewHeight, measureView] = useHeight();
  const [headerHeight, measureHeader] = useHeight();
  const [tabBarHeight, measureTabBar] = useHeight();
  const inputRange = [0, Math.max(headerHeight, 1)];
  const follow = (from: number, to: number) =>
    y.interpolate({ inputRange, outputRange: [from, to], extrapolate: 'clamp' });

  // The other tab starts with its first row, the details as far gone as they were. Said
  // each time: a browser returns by itself to rows that come back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: on a change of the tab alone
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
        // Long enough, whatever it holds, for the details to stay scrolled away.
        contentContainerStyle={{ minHeight: viewHeight + headerHeight }}
        ListHeaderComponent={
          <>
            <Animated.View style={{ opacity: follow(1, 0), marginBottom: tabBarHeight }}>
              <OwnerDetails user={user} onLayout={measureHeader} />
            </Animated.View>
            {index === 0 && <KindFilter userId={user.user_id} kind={kind} onChange={setKind} />}
          </>
        }
      />
      <Animated.View
        onLayout={measureTabBar}
        style={[
          styles.tabBar,
          { opacity: headerHeight ? 1 : 0, transform: [{ translateY: follow(headerHeight, 0) }] },
        ]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: follow(0, 1) }]}>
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
