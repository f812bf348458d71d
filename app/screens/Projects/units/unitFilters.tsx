import { strings, type TranslationKey } from '@/app/texts';
import { NumberRangeTextInput, TarvikDropdown, TarvikNumberOptions } from '@/ui-kit';
import type { ProjectUnits } from './useProjectUnits';

interface UnitFieldProps {
  search: ProjectUnits;
}

const maxLabel = '6+';

const createMinimumFilter = (field: 'beds' | 'livings' | 'wc', title: TranslationKey) =>
  function AtLeast({ search: { searchFields, updateSingleSearchField } }: UnitFieldProps) {
    return (
      <TarvikNumberOptions
        title={strings(title)}
        background="gray"
        placeholder={maxLabel}
        value={searchFields[field]?.gte}
        onChangeValue={(gte) => updateSingleSearchField({ [field]: { gte } })}
      />
    );
  };

const createRangeFilter = (
  field: 'price' | 'area',
  title: TranslationKey,
  min: TranslationKey,
  max: TranslationKey,
) =>
  function Range({ search: { searchFields, updateSingleSearchField } }: UnitFieldProps) {
    return (
      <NumberRangeTextInput
        title={strings(title)}
        minPlaceholder={strings(min)}
        maxPlaceholder={strings(max)}
        minValue={searchFields[field]?.gte}
        maxValue={searchFields[field]?.lte}
        onValueChange={({ min: gte, max: lte }) => updateSingleSearchField({ [field]: { gte, lte } })}
      />
    );
  };

export const RoomsFilter = createMinimumFilter('beds', 'fil_rooms');
export const LivingRoomsFilter = createMinimumFilter('livings', 'ejar_contract_living_rooms_count');
export const BathroomsFilter = createMinimumFilter('wc', 'ejar_contract_wc_count');
export const PriceFilter = createRangeFilter('price', 'price', 'price_min', 'price_max');
export const AreaFilter = createRangeFilter('area', 'fil_size', 'size_min', 'size_max');

export function FloorFilter({ search: { searchFields, updateSingleSearchField } }: UnitFieldProps) {
  const floors = [1, 2, 3, 4, 5, 6].map((floor) => ({ label: String(floor), value: floor }));
  return (
    <TarvikDropdown
      type="horizontal"
      title={strings('floors')}
      items={[{ label: strings('all'), value: 0 }, ...floors]}
      value={searchFields.fl?.gte ?? 0}
      onChangeValue={({ value }) => updateSingleSearchField({ fl: { gte: Number(value) } })}
    />
  );
}
