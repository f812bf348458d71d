import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { TarvikDropdown } from '@/ui-kit';

interface CategoryPickerProps {
  selectedCategory?: number;
  onChange: (categoryId: number) => void;
  showLabel?: boolean;
  /** Also offers the choices "all for rent" and "all for sale". */
  withAll?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CategoryPicker({
  selectedCategory = 0,
  onChange,
  showLabel = true,
  withAll = true,
  containerStyle,
}: CategoryPickerProps) {
  const { categories, categoriesWithoutAll } = useCategories();
  const shownCategories = withAll ? categories : categoriesWithoutAll;
  const items = useMemo(
    () => shownCategories.map((category) => ({ label: category[appConfig.lang], value: category.id })),
    [shownCategories],
  );
  const label = strings('category');

  return (
    <TarvikDropdown
      title={showLabel ? label : undefined}
      drawerTitle={label}
      placeholder={label}
      items={items}
      value={selectedCategory}
      onChangeValue={({ value }) => onChange(Number(value))}
      containerStyle={containerStyle}
    />
  );
}
