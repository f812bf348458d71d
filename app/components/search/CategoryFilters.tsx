import { useMemo } from 'react';
import { useBookingCategories, useCategories } from '@/app/api/categories';
import {
  categoryParams,
  formatFilterChangeValueForGA,
  getCategoryForAnalytics,
  logUserAction,
} from '@/app/core/analytics';
import { appConfig } from '@/app/core/config';
import { billingPeriodToFieldKey } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { type CategoryFields, getSearchFields, searchFields } from '@/app/domain';
import { type Filters, type FilterValue, resetPriceFilters, updateSingleFilter } from '@/app/state';
import { SearchFieldInput } from './SearchFieldInput';

// The filter's first choice. A listing says it with another number: see `rentPeriods`.
const YEARLY = 0;

const findField = (key: string) => searchFields.find((field) => field.key === key);
const annualPrice = findField('price_2_payments')?.name;

function fieldsOf(category: number, categories: readonly CategoryFields[], filters: Filters) {
  const fields = getSearchFields(category, categories);
  if (!fields.some(({ key }) => key === 'rent_period')) return fields;
  // Only who pays for a year can do it in parts.
  const extra = filters.rent_period === YEARLY ? ['billing_period'] : [];
  return getSearchFields(category, categories, extra).sort((first, second) => first.order - second.order);
}

const priceKeys = [0, 1, 2, 3].map(billingPeriodToFieldKey);

/** The fields that the chosen category is searched by. They write into the search filter. */
export function CategoryFilters({ collectAnalytics = false }: { collectAnalytics?: boolean }) {
  const dispatch = useAppDispatch();
  const { category, mapMode, filters } = useAppSelector((state) => state.filter);
  const { categories, isCategoryForRent } = useCategories();
  const { bookingCategories } = useBookingCategories();
  const definitions = mapMode === 'daily_rent' ? bookingCategories : categories;
  const fields = useMemo(() => fieldsOf(category, definitions, filters), [category, definitions, filters]);
  const priceKey = billingPeriodToFieldKey(Number(filters.billing_period));

  const handleChange = (key: string, value: FilterValue) => {
    if (key === 'billing_period') dispatch(resetPriceFilters());
    if (collectAnalytics) {
      logUserAction('set_search_param', {
        ...categoryParams(getCategoryForAnalytics(category, mapMode)),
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
