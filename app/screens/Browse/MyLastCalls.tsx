import { useMutation, useQuery } from '@tanstack/react-query';
import Phone from 'lucide-react-native/icons/phone';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { getRecentCalls, removeRecentCalls } from '@/app/api/users';
import { useOnReturnToScreen } from '@/app/components';
import { ListingSummary } from '@/app/components/listing';
import { EmptyStateNotice } from '@/app/components/lists';
import type { ElasticListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { List, Loader, TarvikButton } from '@/ui-kit';

const getCallKey = ({ id }: { id: number }) => String(id);

/** Shows the listings whose advertisers the user called from this device. */
export function MyLastCalls() {
  const { data, isLoading, refetch } = useQuery({
    queryKey: ['getRecentCalls'],
    queryFn: getRecentCalls,
    networkMode: 'always',
  });
  // The user may have called from a listing that they opened here.
  useOnReturnToScreen(refetch);
  const { mutate: removeAll } = useMutation({
    mutationKey: ['removeRecentCalls'],
    mutationFn: removeRecentCalls,
    onSuccess: () => refetch(),
  });
  // Safe cast: a listing row reads only fields that recent calls have too.
  const calls = data as unknown as ElasticListing[] | undefined;
  const renderCall = useCallback(
    ({ item }: { item: ElasticListing }) => (
      <ListingSummary listing={item} single listings={calls} backTo="MyFavoritesScreen" />
    ),
    [calls],
  );

  if (isLoading) return <Loader />;
  return (
    <List
      data={calls}
      renderItem={renderCall}
      keyExtractor={getCallKey}
      contentContainerStyle={styles.rows}
      ListEmptyComponent={<EmptyStateNotice icon={Phone} />}
      ListFooterComponent={
        <TarvikButton
          title={strings('delete_all')}
          color="attention"
          onPress={() => removeAll()}
          containerStyle={styles.remove}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: 8 }, remove: { margin: 16 } });
