/*
 * Shows one quarter's deals for the district in the filter, with a dropdown for the property type.
 * District, type, year and quarter together form the query, so a change in one of them asks for
 * other figures. The result goes to `MojStatsDetails`; without a result, an error or a note takes
 * its place. The button at the end opens the advanced statistics with the chosen type.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getByDistrict } from '@/app/api/stats';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { getLocalizedPlaceNames } from '@/app/components/places';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { useClockValue } from '@/platform/clock';
import { colors, TarvikButton, TarvikDropdown, TarvikText } from '@/ui-kit';
import { getQuarter } from '../periods';
import { StatsLoader } from '../StatsLoader';
import { MojStatsDetails } from './MojStatsDetails';

// The property types that the user can choose. `value` is the Ministry of Justice's number for the type.
const categories = [
  { value: 0, name: 'land' },
  { value: 3, name: 'apartment' },
  { value: 4, name: 'store' },
] as const;

const quarterNames = ['first_quarter', 'second_quarter', 'third_quarter', 'fourth_quarter'] as const;
/**
 * Takes quarters from 1 to 4, as `getQuarter` returns them, while the array starts at 0: quarter 3
 * reads index 2, "third_quarter".
 */
export const quarterName = (quarter: number) => strings(quarterNames[quarter - 1]);

const getCurrentYear = () => new Date().getFullYear();

/** Shows the deals that the ministry has published for the district in the current quarter. */
export function MojStats() {
  const { navigate } = useAppNavigation();
  const district = useAppSelector((state) => state.filter.geoCode);
  // Keeps the whole entry, because the request needs `value` and the title needs `name`. The
  // dropdown hands back a value, from which the entry is looked up again.
  const [category, setCategory] = useState<(typeof categories)[number]>(categories[0]);
  // The functions themselves are passed, not their results, so the hook can call them. Year and
  // quarter are both in the query key, so a new value leads to a new request.
  const year = useClockValue(getCurrentYear);
  const quarter = useClockValue(getQuarter);
  const query = useQuery({
    queryKey: ['getByDistrict', district?.district_id, category, year, quarter],
    // The type is sent as text, so land goes out as "0" and isn't mistaken for a missing value.
    queryFn: () =>
      getByDistrict({
        district_id: district?.district_id,
        time_range_type: 'quarterly',
        time_range: quarter,
        moj_category: String(category.value),
        year,
      }),
    enabled: Boolean(district),
  });

  const { data } = query;
  // True during the first fetch for a key, also after a change of type. The loader then replaces
  // the dropdown too, but the choice survives, because its state lives in this component. Without
  // a district the query is disabled and not loading, so the code goes on to the layout below.
  if (query.isLoading) return <StatsLoader />;
  return (
    <View style={styles.tab}>
      <TarvikText type="subtitle-3" textAlign="center">
        {`${getLocalizedPlaceNames(district).district ?? ''} - ${strings(category.name)}`}
      </TarvikText>
      <TarvikDropdown
        items={categories.map(({ value, name }) => ({ value, label: strings(name) }))}
        value={category.value}
        onChangeValue={({ value }) =>
          setCategory(categories.find((item) => item.value === value) ?? category)
        }
      />
      {data ? (
        <>
          <TarvikText>{`${quarterName(quarter)} - ${year}`}</TarvikText>
          <MojStatsDetails data={data} />
          <TarvikText type="caption-1" color={colors.GRAY_05}>
            {strings('moj_stats_note')}
          </TarvikText>
        </>
      ) : (
        <LoadingOrError
          request={toRequestState(query, 'stats_not_loaded')}
          empty={
            <TarvikText textAlign="center" color={colors.GRAY_05}>
              {strings('no_enough_data_for_current_input')}
            </TarvikText>
          }
        />
      )}
      <TarvikButton
        type="outline"
        title={strings('advanced_stats')}
        onPress={() => navigate('MojStatsScreen', { category: category.value })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { gap: 16 } });
