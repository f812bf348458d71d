import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { ListingSkeletons, ListingSummary } from '@/app/components/listing';
import { PagedList, usePagedList } from '@/app/components/lists';
import type { ElasticListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, ProgressBar } from '@/ui-kit';
import { getFeed } from './operations';

const PAGE_SIZE = 50;

/** Lists the listings recommended for this device, with debug info such as each listing's score. */
export function UserFeedScreen() {
  const feed = usePagedList({
    queryKey: ['userFeed'],
    notLoaded: 'listings_not_loaded',
    fetchPage: (from: number = 0) => getFeed({ from, size: PAGE_SIZE }),
    listKey: 'listings',
    nextCursor: (_, { pages }) => PAGE_SIZE * pages,
    isEndless: true,
    gcTime: 0,
  });
  const { rows } = feed;
  const renderRow = useCallback(
    (listing: ElasticListing) => <ListingSummary listing={listing} listings={rows} single isFeedList />,
    [rows],
  );
  return (
    <AppLayout headerText={strings('user_feed')} backgroundColor={colors.GRAY_01}>
      <View style={styles.progress}>{feed.request.isFetching && <ProgressBar indeterminate />}</View>
      <PagedList list={feed} renderRow={renderRow} placeholder={<ListingSkeletons />} endThreshold={0.3} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ progress: { height: 3 } });
