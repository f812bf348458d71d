import { StyleSheet, View } from 'react-native';
import { getMapModeFromCategory } from '@/app/api/categories';
import { CategoryPicker } from '@/app/components';
import { CategoryFilters } from '@/app/components/search';
import { useAppNavigation, useUnsavedInput } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { enterMapMode, setMapMode, updateCategory } from '@/app/state';
import { NewOrderStep } from './NewOrderStep';

export function NewOrderScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.filter.category);
  useUnsavedInput(useAppSelector((state) => JSON.stringify(state.filter.filters)));
  // The categories here name none by the day: one that the map holds would be asked for unseen.
  const isDaily = useAppSelector((state) => state.filter.mapMode === 'daily_rent');

  const choose = (category: number) => {
    if (category === chosen) return;
    const mode = getMapModeFromCategory(category);
    dispatch(isDaily ? enterMapMode(mode) : setMapMode(mode));
    dispatch(updateCategory({ category }));
  };

  function goOn() {
    if (isDaily) dispatch(enterMapMode('for_rent'));
    navigate('NewOrderSelectLocation');
  }

  return (
    <NewOrderStep step={1} onNext={goOn}>
      <View style={styles.fields}>
        <CategoryPicker withAll={false} selectedCategory={chosen} onChange={choose} />
        {chosen > 0 && !isDaily && <CategoryFilters />}
      </View>
    </NewOrderStep>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
