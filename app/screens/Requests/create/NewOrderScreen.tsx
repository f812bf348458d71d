import { StyleSheet, View } from 'react-native';
import { getMapModeFromCategory } from '@/app/api/categories';
import { CategoryPicker } from '@/app/components';
import { CategoryFilters } from '@/app/components/search';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { enterMapMode, setMapMode, updateCategory } from '@/app/state';
import { NewOrderStep } from './NewOrderStep';

export function NewOrderScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.filter.category);
  const mapMode = useAppSelector((state) => state.filter.mapMode);

  const choose = (category: number) => {
    if (category === chosen) return;
    const mode = getMapModeFromCategory(category);
    // The dates of a stay must not go on narrowing a search for a home.
    dispatch(mapMode === 'daily_rent' ? enterMapMode(mode) : setMapMode(mode));
    dispatch(updateCategory({ category }));
  };

  return (
    <NewOrderStep step={1} onNext={() => navigate('NewOrderSelectLocation')}>
      <View style={styles.fields}>
        <CategoryPicker withAll={false} selectedCategory={chosen} onChange={choose} />
        {chosen > 0 && <CategoryFilters />}
      </View>
    </NewOrderStep>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
