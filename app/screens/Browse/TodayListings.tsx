import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { StyleSheet, View } from 'react-native';
import { CategoryPicker } from '@/app/components';
import { ListingRows } from '@/app/components/listing';
import { EmptyStateNotice } from '@/app/components/lists';
import { CityPicker } from '@/app/components/places';
import { getSize } from '@/ui-kit';
import { useFetchTodayListings } from './useFeaturedListings';

/** Shows listings added in the last 24 hours, regardless of the map's region. */
export function TodayListings() {
  const { list, city, setCity, category, setCategory } = useFetchTodayListings();
  return (
    <View style={styles.tab}>
      <View style={styles.fields}>
        <CategoryPicker
          withAll={false}
          showLabel={false}
          selectedCategory={category}
          onChange={setCategory}
          containerStyle={styles.field}
        />
        <CityPicker showLabel={false} selectedCity={city} onChange={setCity} containerStyle={styles.field} />
      </View>
      <ListingRows
        list={list}
        backTo="FeaturedListingsScreen"
        empty={<EmptyStateNotice icon={CalendarClock} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  fields: {
    flexDirection: 'row',
    gap: getSize(10, 10).width,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 8,
  },
  field: { flex: 1 },
});
