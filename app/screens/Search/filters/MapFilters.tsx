import { ScrollView, StyleSheet, View } from 'react-native';
import { useBookingCategories, useCategories } from '@/app/api/categories';
import { CategoryFilters } from '@/app/components/search';
import {
  getAnalyticsCategoriesFieldsFromId,
  getCategoryForAnalytics,
  logUserAction,
  toAnalyticsCategoryParams,
} from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { CATEGORY_ALL_DAILY_RENT } from '@/app/domain';
import {
  closeCallout,
  closeGlobalModal,
  resetSearch,
  setMapMode,
  setPublished,
  updateCategory,
  useUser,
} from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikDropdown, TarvikSwitch } from '@/ui-kit';
import { SearchButton } from '../SearchButton';
import { ExtraFilters } from './ExtraFilters';
import { LocationFilterField } from './LocationFilterField';
import { useKeywordSearchInput } from './useKeywordSearchInput';

export function MapFilters() {
  const dispatch = useAppDispatch();
  const { category, mapMode, published } = useAppSelector((state) => state.filter);
  const { isSubscribed } = useUser();
  const { categories, getMapModeFromCategory } = useCategories();
  const { bookingCategories } = useBookingCategories();
  const keyword = useKeywordSearchInput();
  const analytics = toAnalyticsCategoryParams(getCategoryForAnalytics(category, mapMode));
  const shownCategories = mapMode === 'daily_rent' ? bookingCategories : categories;

  const showOnlyUnpublished = (isOn: boolean) => {
    dispatch(setPublished(!isOn));
    logUserAction('set_search_param', {
      ...analytics,
      target: 'published',
      value: Number(!isOn),
      old_value: Number(published),
    });
  };

  const onCategoryChange = (id: number) => {
    logUserAction('change_category', {
      source: 'search',
      ...toAnalyticsCategoryParams(getAnalyticsCategoriesFieldsFromId(id)),
    });
    dispatch(updateCategory({ category: id }));
    // "All daily rent" exists only in daily rent mode, so the mode stays unchanged.
    if (id !== CATEGORY_ALL_DAILY_RENT) dispatch(setMapMode(getMapModeFromCategory(id)));
  };

  const search = () => {
    keyword.search();
    dispatch(closeGlobalModal());
    dispatch(closeCallout());
  };

  const reset = () => {
    logUserAction('reset_search');
    dispatch(resetSearch());
    keyword.clear();
  };

  return (
    <View style={styles.panel}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.fields}
      >
        <ExtraFilters keyword={keyword} />
        {isSubscribed && (
          <TarvikSwitch
            title={strings('only_marketing_requests')}
            value={!published}
            onValueChange={showOnlyUnpublished}
          />
        )}
        <LocationFilterField analytics={analytics} />
        <TarvikDropdown
          title={strings('property_type')}
          items={shownCategories.map((entry) => ({ label: entry[appConfig.lang], value: entry.id }))}
          value={category}
          onChangeValue={({ value }) => onCategoryChange(Number(value))}
        />
        {category > 0 && <CategoryFilters collectAnalytics />}
      </ScrollView>
      <View style={styles.buttons}>
        <TarvikButton
          type="outline"
          color="assistant"
          title={strings('reset_search')}
          onPress={reset}
          containerStyle={styles.button}
        />
        <SearchButton onPress={search} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  scroll: { flex: 1 },
  fields: { padding: 16, gap: 16 },
  // Keeps the search button visible below the scrolling filters. The button contains the number of found
  // listings, which changes with each filter.
  buttons: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
    backgroundColor: colors.WHITE,
  },
  button: { flex: 1 },
});
