import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { useBookingCategories, useCategories } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { CategoryFields } from '@/app/domain';
import { enterMapMode, updateCategory } from '@/app/state';
import { strings } from '@/app/texts';
import { revealTab, showDialog } from '@/ui-kit';
import { CategoryTag } from './CategoryTag';

// Lounges, furnished apartments and chalets: most of them are let by the day.
const dailyAlertCategories = [13, 21, 23];

function useShownCategories() {
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const category = useAppSelector((state) => state.filter.category);
  const { forRentCategories, forSaleCategories, isCategoryForRent } = useCategories();
  const { bookingCategories } = useBookingCategories();
  if (mapMode === 'daily_rent') return bookingCategories;
  return isCategoryForRent(category) ? forRentCategories : forSaleCategories;
}

// Each search, also one from the list above the map, brings the chosen category into sight. Whoever
// moves the strip after that finds it so on the way back to the map.
function useRevealed(category: number, categories: CategoryFields[]) {
  const searches = useAppSelector((state) => state.listing.searches);
  const strip = useRef<ScrollView>(null);
  const tags = useRef<Record<number, { view: View | null; place?: LayoutRectangle }>>({});
  const revealed = useRef<string>(undefined);

  const revealChosen = useCallback(() => {
    const search = `${category} ${searches}`;
    if (revealed.current === search || !categories.some(({ id }) => id === category)) return;
    const reveal = () => {
      const tag = tags.current[category];
      if (!tag?.place) return false;
      revealTab(strip.current, tag.view, tag.place.x);
      revealed.current = search;
      return true;
    };
    if (reveal()) return;
    // A new tag is measured by then.
    const later = setTimeout(reveal, 500);
    return () => clearTimeout(later);
  }, [category, categories, searches]);
  useFocusEffect(revealChosen);

  return { strip, tags };
}

export function MapCategories() {
  const dispatch = useAppDispatch();
  const category = useAppSelector((state) => state.filter.category);
  const categories = useShownCategories();
  const { strip, tags } = useRevealed(category, categories);

  const browseDailyRental = () => dispatch(enterMapMode('daily_rent'));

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
      ref={strip}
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
            id={item.id}
            name={item[appConfig.lang]}
            isSelected={item.id === category}
            onPress={press}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', paddingHorizontal: 4 } });
