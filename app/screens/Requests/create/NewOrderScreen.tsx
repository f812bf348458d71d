import { StyleSheet, View } from 'react-native';
import { getMapModeFromCategory } from '@/app/api/categories';
import { CategoryPicker } from '@/app/components';
import { CategoryFilters } from '@/app/components/search';
import { useAppNavigation, useMarkUnsavedInput } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { setMapMode, switchMapModeAndResetSearch, updateCategory } from '@/app/state';
import { NewOrderStep } from './NewOrderStep';

export function NewOrderScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const chosenCategory = useAppSelector((state) => state.filter.category);
  useMarkUnsavedInput(useAppSelector((state) => JSON.stringify(state.filter.filters)));
  // True if the user was searching for daily rentals on the map. This screen doesn't offer them, so the
  // search is reset. Otherwise the new property request would contain the daily rental category from the map.
  const isDaily = useAppSelector((state) => state.filter.mapMode === 'daily_rent');

  const chooseCategory = (category: number) => {
    if (category === chosenCategory) return;
    const mode = getMapModeFromCategory(category);
    dispatch(isDaily ? switchMapModeAndResetSearch(mode) : setMapMode(mode));
    dispatch(updateCategory({ category }));
  };

  function openNextStep() {
    if (isDaily) dispatch(switchMapModeAndResetSearch('for_rent'));
    navigate('NewOrderSelectLocation');
  }

  return (
    <NewOrderStep step={1} onNext={openNextStep}>
      <View style={styles.fields}>
        <CategoryPicker withAll={false} selectedCategory={chosenCategory} onChange={chooseCategory} />
        {chosenCategory > 0 && !isDaily && <CategoryFilters />}
      </View>
    </NewOrderStep>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
