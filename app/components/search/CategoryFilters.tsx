import { useMemo } from 'react';
import { useBookingCategories, useCategories } from '@/app/api/categories';
import {
  formatFilterChangeValueForGA,
  getCategoryForAnalytics,
  logUserAction,
  toAnalyticsCategoryParams,
} from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { billingPeriodToFieldKey } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { type CategoryFields, getSearchFields, searchFields } from '@/app/domain';
import { type Filters, type FilterValue, resetPriceFilters, updateSingleFilter } from '@/app/state';
import { SearchFieldInput } from './SearchFieldInput';

// The index of "yearly" in the filter for the rent period. Listings use other numbers, see `rentPeriods`.
const YEARLY = 0;

const findField = (key: string) => searchFields.find((field) => field.key === key);
const annualPrice = findField('price_2_payments')?.name;

function getFilterFields(category: number, categories: readonly CategoryFields[], filters: Filters) {
  const fields = getSearchFields(category, categories);
  if (!fields.some(({ key }) => key === 'rent_period')) return fields;
  // Only a yearly rent can be paid in installments.
  const extra = filters.rent_period === YEARLY ? ['billing_period'] : [];
  return getSearchFields(category, categories, extra).sort((first, second) => first.order - second.order);
}

const priceKeys = [0, 1, 2, 3].map(billingPeriodToFieldKey);

/**
 * Shows the filters of the selected category. Each change immediately updates the search filters in the Redux
 * store.
 */
export function CategoryFilters({ collectAnalytics = false }: { collectAnalytics?: boolean }) {
  const dispatch = useAppDispatch();
  const { category, mapMode, filters } = useAppSelector((state) => state.filter);
  const { categories, isCategoryForRent } = useCategories();
  const { bookingCategories } = useBookingCategories();
  const definitions = mapMode === 'daily_rent' ? bookingCategories : categories;
  const fields = useMemo(
    () => getFilterFields(category, definitions, filters),
    [category, definitions, filters],
  );
  const priceKey = billingPeriodToFieldKey(Number(filters.billing_period));

  const handleChange = (key: string, value: FilterValue) => {
    if (key === 'billing_period') dispatch(resetPriceFilters());
    if (collectAnalytics) {
      logUserAction('set_search_param', {
        ...toAnalyticsCategoryParams(getCategoryForAnalytics(category, mapMode)),
        target: key,
        value: formatFilterChangeValueForGA(value),
        old_value: formatFilterChangeValueForGA(filters[key]),
      });
    }
    if (key === 'rent_period') dispatch(updateSingleFilter({ key: 'billing_period', value: undefined }));
    dispatch(updateSingleFilter({ key, value }));
  };

  return fields.map((field) => {
    if (priceKeys.includes(field.key) && field.key !== priceKey) return null;
    const isAnnual = field.key === 'price' && isCategoryForRent(category);
    return (
      <SearchFieldInput
        key={field.key}
        field={field}
        title={isAnnual ? annualPrice?.[appConfig.lang] : undefined}
        value={filters[field.key]}
        onChange={(value) => handleChange(field.key, value)}
      />
    );
  });
}
