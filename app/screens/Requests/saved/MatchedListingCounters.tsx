import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { countByCriteria } from '@/app/api/listing';
import type { SavedSearch } from '@/app/api/requests';
import { useAppNavigation } from '@/app/core/navigation';
import type { ListingSource, WhereInput } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText } from '@/ui-kit';

interface CountersProps {
  search: SavedSearch;
  where: WhereInput;
}

function useCount(name: string, { search, where }: CountersProps, listingTypes?: ListingSource) {
  const { category, district_id } = search;
  const { data } = useQuery({
    queryKey: [name, where, district_id, category],
    queryFn: () =>
      countByCriteria({
        where,
        category: { eq: category },
        districtId: district_id ?? undefined,
        listingTypes,
      }),
  });
  return data;
}

interface CountButtonProps {
  text: string;
  count?: number | null;
  onPress: () => void;
}

const CountButton = ({ text, count, onPress }: CountButtonProps) => (
  <TarvikButton type="outline" color="assistant" title={`${text} (${count})`} onPress={onPress} />
);

/** Shows how many listings match a property request. A press on a count opens the matching listings. */
export function MatchedListingCounters(props: CountersProps) {
  const { search, where } = props;
  const { navigate } = useAppNavigation();
  const counts = [
    { name: 'all', count: useCount('allAdsCount', props) },
    { name: 'unverified_owner', count: useCount('unverifiedOwnerAdsCount', props, 'unverified_owner') },
    { name: 'verified_owner', count: useCount('verifiedOwnerAdsCount', props, 'verified_owner') },
  ] as const;

  const open = (name: (typeof counts)[number]['name']) => {
    const { category, district_id: districtId, location } = search;
    const listingTypes = name === 'all' ? undefined : name;
    navigate('OrdersListScreen', { where, category, districtId, location, listingTypes });
  };
  return (
    <View style={styles.counters}>
      <TarvikText type="body-2" fontWeight="medium">
        {strings('matched_listings')}
      </TarvikText>
      <View style={styles.buttons}>
        {!counts[0].count && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('not_available')}
          </TarvikText>
        )}
        {counts.map(
          ({ name, count }) =>
            Boolean(count) && (
              <CountButton key={name} text={strings(name)} count={count} onPress={() => open(name)} />
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  counters: { gap: 6 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
