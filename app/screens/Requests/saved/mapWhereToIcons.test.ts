import { getSearchFields, type WhereInput } from '@/app/domain';
import { mapWhereToIcons } from './mapWhereToIcons';

const category = {
  id: 1,
  ar: 'شقة',
  en: 'Apartment',
  is_rent: true,
  order: 1,
  fields: [],
  extended_fields: [],
  ga_listing_type: 'rent',
  ga_property_category: 'apartment',
  search: ['beds', 'area', 'price', 'ac', 'pool', 'type'],
};

test.each<[WhereInput, (string | undefined)[]]>([
  [{ beds: { eq: 3 }, area: { gte: 200, lte: 400 } }, ['200 / 400 م²', '3']],
  [{ beds: { gte: 6 }, area: { gte: 0, lte: 1500 } }, ['1,500 م²', '6+']],
  [{ beds: { eq: 9 }, area: { gte: 1200 } }, ['1,200+ م²', undefined]],
  [{ area: {}, price: { gte: 5 }, keyword: 'x', has_img: { eq: 1 } }, ['', 'السعر']],
  [{ ac: { eq: true }, pool: { eq: true }, type: { eq: 2 } }, ['يوجد', 'تجاري', 'مسبح']],
])('a request for %j shows %j', (where, values) => {
  const chips = mapWhereToIcons(where, getSearchFields(1, [category]));
  expect(chips.map(({ value }) => value)).toEqual(values);
  for (const { Icon, name } of chips) expect(Icon && !name).toBeFalsy();
});
