import { isDailyRentCategories } from '@/app/core/helpers';
import type { CategoryFields } from './types';

export const FOR_RENT_CATEGORIES = [1, 5, 4, 13, 11, 8, 16, 15, 19, 14, 18, 17, 21, 23];
export const FOR_SALE_CATEGORIES = [3, 2, 6, 7, 9, 10, 12, 20, 22];

// Ids that stand for all categories of a group. The server doesn't know these ids: send it the ids of the
// group's categories instead.
export const CATEGORY_ALL_FOR_RENT = -1;
export const CATEGORY_ALL_FOR_SALE = -2;
export const CATEGORY_ALL_DAILY_RENT = -3;

const allCategoryDefaults = {
  order: 0,
  fields: [],
  search: [],
  extended_fields: [],
  ga_property_category: 'all',
};

const allForRent: CategoryFields = {
  ...allCategoryDefaults,
  id: CATEGORY_ALL_FOR_RENT,
  ar: 'الكل للإيجار',
  en: 'All For Rent',
  commercial: false,
  is_rent: true,
  ga_listing_type: 'rent',
};

const allForSale: CategoryFields = {
  ...allCategoryDefaults,
  id: CATEGORY_ALL_FOR_SALE,
  ar: 'الكل للبيع',
  en: 'All For Sale',
  commercial: false,
  is_rent: false,
  ga_listing_type: 'sale',
};

export const allDailyRentCategory: CategoryFields & { is_commercial: boolean; is_residential: boolean } = {
  ...allCategoryDefaults,
  id: CATEGORY_ALL_DAILY_RENT,
  ar: 'الكل',
  en: 'All',
  is_commercial: false,
  is_residential: false,
  is_rent: false,
  ga_listing_type: 'daily',
};

export const sortByOrder = <Category extends CategoryFields>(categories: readonly Category[]) =>
  [...categories].sort((first, second) => first.order - second.order);

// Removes the group from the category's name: "Apartment for rent" becomes "Apartment".
const shortenNames = (category: CategoryFields, ar: string, en: string): CategoryFields => ({
  ...category,
  ar: category.ar.replace(ar, ''),
  en: category.en.replace(en, ''),
});

export type CategoryGroups = ReturnType<typeof groupCategoriesByRentAndSale>;

export function groupCategoriesByRentAndSale(definitions: readonly CategoryFields[]) {
  const categoriesWithoutAll = sortByOrder(definitions);
  const forRent = categoriesWithoutAll.filter((category) => category.is_rent);
  const forSale = categoriesWithoutAll.filter((category) => !category.is_rent);
  const forRentIds = forRent.map(({ id }) => id);
  const forSaleIds = forSale.map(({ id }) => id);

  const isCategoryForRent = (id: number) => id === CATEGORY_ALL_FOR_RENT || forRentIds.includes(id);
  const isCategoryForSale = (id: number) => id === CATEGORY_ALL_FOR_SALE || forSaleIds.includes(id);
  const getMapModeFromCategory = (id: number) => {
    if (isDailyRentCategories(id)) return 'daily_rent';
    return isCategoryForRent(id) ? 'for_rent' : 'for_sale';
  };

  return {
    categoriesWithoutAll,
    categories: [allForRent, allForSale, ...categoriesWithoutAll],
    forRentCategories: [
      { ...allForRent, ar: 'الكل' },
      ...forRent.map((category) => shortenNames(category, ' للإيجار', ' for rent')),
    ],
    forSaleCategories: [
      { ...allForSale, ar: 'الكل' },
      ...forSale.map((category) => shortenNames(category, ' للبيع', ' for sale')),
    ],
    isCategoryForRent,
    isCategoryForSale,
    getIdsForGroup: (id: number) => (id === CATEGORY_ALL_FOR_SALE ? forSaleIds : forRentIds),
    isDailyRent: isDailyRentCategories,
    getMapModeFromCategory,
  };
}
