import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMapModeFromCategory } from '@/app/api/categories';
import { CategoryPicker } from '@/app/components';
import { CategoryFilters } from '@/app/components/search';
import { useAppNavigation, useKeepTyped } from '@/app/core/navigation';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { enterMapMode, setMapMode, updateCategory } from '@/app/state';
import { NewOrderStep } from './NewOrderStep';

export function NewOrderScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.filter.category);
  useKeepTyped(useAppSelector((state) => JSON.stringify(state.filter.filters)));

  // The categories here name none by the day: one that the map holds would be asked for unseen.
  useEffect(() => {
    if (appStore.getState().filter.mapMode === 'daily_rent') dispatch(enterMapMode('for_rent'));
  }, [dispatch]);

  const choose = (category: number) => {
    if (category === chosen) return;
    dispatch(setMapMode(getMapModeFromCategory(category)));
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
