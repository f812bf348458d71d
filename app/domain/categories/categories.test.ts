import { fields } from '../form/fields';
import { searchFields } from '../search/fields';
import { CATEGORIES_PLACEHOLDER } from './definitions';
import { FOR_RENT_CATEGORIES, FOR_SALE_CATEGORIES, groupCategoriesByRentAndSale } from './groups';

const groups = groupCategoriesByRentAndSale(CATEGORIES_PLACEHOLDER);
const ids = (categories: { id: number }[]) => categories.map(({ id }) => id);

test('the built-in categories contain only existing fields and filters', () => {
  const rentOptions = ['accept_monthly', 'accept_quarterly', 'accept_semiannually'];
  const formKeys = new Set<string>([...fields.map(({ id }) => id), ...rentOptions]);
  const searchKeys = new Set<string>(searchFields.map(({ key }) => key));
  const unknown = CATEGORIES_PLACEHOLDER.flatMap((category) => [
    ...[...category.fields, ...category.extended_fields].filter((key) => !formKeys.has(key)),
    ...category.search.filter((key) => !searchKeys.has(key)),
  ]);
  expect(unknown).toEqual([]);
});

test('sorts the categories, and shortens their names inside a group', () => {
  expect(ids(groups.categories)).toEqual([
    -1, -2, 1, 3, 2, 5, 4, 6, 7, 9, 13, 11, 10, 8, 12, 16, 15, 19, 14, 18, 17, 20, 21, 22, 23,
  ]);
  expect(ids(groups.forRentCategories)).toEqual([-1, ...FOR_RENT_CATEGORIES]);
  expect(ids(groups.forSaleCategories)).toEqual([-2, ...FOR_SALE_CATEGORIES]);
  const names = groups.forRentCategories.map(({ ar, en }) => `${ar}/${en}`);
  expect(names.slice(0, 3)).toEqual(['الكل/All For Rent', 'شقة/Apartment', 'فيلا/Villa']);
  expect(names).toContain('شقة مفروشة/Furnished apartment');
});

test.each([
  [101, 'daily_rent'],
  [100, 'for_sale'],
  [5, 'for_rent'],
  [-1, 'for_rent'],
  [-2, 'for_sale'],
  [-3, 'for_sale'],
])('category %d belongs to the map mode %s', (id, mode) => {
  expect(groups.getMapModeFromCategory(id)).toBe(mode);
});

test("returns the ids of a group, which depend on the server's categories", () => {
  expect(groups.getIdsForGroup(-2)).toEqual(FOR_SALE_CATEGORIES);
  expect(groups.getIdsForGroup(-3)).toEqual(FOR_RENT_CATEGORIES);
  const moved = CATEGORIES_PLACEHOLDER.map((category) =>
    category.id === 22 ? { ...category, is_rent: true, order: 0 } : category,
  );
  expect(groupCategoriesByRentAndSale(moved).getIdsForGroup(-1)).toEqual([22, ...FOR_RENT_CATEGORIES]);
});
