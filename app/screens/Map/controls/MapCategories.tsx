import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { useBookingCategories, useCategories } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { CategoryFields } from '@/app/domain';
import { switchMapModeAndResetSearch, updateCategory } from '@/app/state';
import { strings } from '@/app/texts';
import { scrollToTab, showDialog } from '@/ui-kit';
import { CategoryTag } from './CategoryTag';

// Lounges, furnished apartments, and chalets. Most of them are rented by the day, so the app offers to search
// daily rentals instead.
const dailyAlertCategories = [13, 21, 23];

function useVisibleCategories() {
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const category = useAppSelector((state) => state.filter.category);
  const { forRentCategories, forSaleCategories, isCategoryForRent } = useCategories();
  const { bookingCategories } = useBookingCategories();
  if (mapMode === 'daily_rent') return bookingCategories;
  return isCategoryForRent(category) ? forRentCategories : forSaleCategories;
}

// Scrolls to the selected category after each search, including searches from the list screen. Without a new
// search, the categories keep their scroll position when the user returns to the map.
function useScrollToCategory(category: number, categories: CategoryFields[]) {
  const searches = useAppSelector((state) => state.listing.searches);
  const scrollView = useRef<ScrollView>(null);
  const tags = useRef<Record<number, { view: View | null; place?: LayoutRectangle }>>({});
  const lastRevealedSearch = useRef<string>(undefined);

  const revealCategory = useCallback(() => {
    const search = `${category} ${searches}`;
    if (lastRevealedSearch.current === search || !categories.some(({ id }) => id === category)) return;
    const scrollToTag = () => {
      const tag = tags.current[category];
      if (!tag?.place) return false;
      scrollToTab(scrollView.current, tag.view, tag.place.x);
      lastRevealedSearch.current = search;
      return true;
    };
    if (scrollToTag()) return;
    // The tag of a new category has not been measured yet. Try again after half a second.
    const timer = setTimeout(scrollToTag, 500);
    return () => clearTimeout(timer);
  }, [category, categories, searches]);
  useFocusEffect(revealCategory);

  return { scrollView, tags };
}

export function MapCategories() {
  const dispatch = useAppDispatch();
  const category = useAppSelector((state) => state.filter.category);
  const categories = useVisibleCategories();
  const { scrollView, tags } = useScrollToCategory(category, categories);

  const browseDailyRental = () => dispatch(switchMapModeAndResetSearch('daily_rent'));

  const press = (id: number) => {
    const choose = () => dispatch(updateCategory({ category: id }));
    if (!dailyAlertCategories.includes(id)) return choose();
    showDialog({
      title: strings('browse_daily_rental'),
      message: strings('daily_categories_alert'),
      cancelable: false,
      buttons: {
        positive: { text: strings('browse_daily_rental'), onPress: browseDailyRental },
        neutral: { text: strings('later'), onPress: choose },
      },
    });
  };

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      accessibilityRole="radiogroup"
    >
      {categories.map((item) => (
        <View
          key={item.id}
          ref={(view) => {
            tags.current[item.id] = { ...tags.current[item.id], view };
          }}
          onLayout={({ nativeEvent }) => {
            const tag = tags.current[item.id];
            if (tag) tag.place = nativeEvent.layout;
          }}
        >
          <CategoryTag
            name={item[appConfig.lang]}
            isSelected={item.id === category}
            onPress={() => press(item.id)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', paddingHorizontal: 4 } });
