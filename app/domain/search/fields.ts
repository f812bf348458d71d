import type { CategoryFields } from '../categories/types';

interface Texts {
  ar: string;
  en: string;
}
export type Operator = 'eq' | 'gte' | 'lte';
interface Query {
  op: Operator;
  value: number;
}
interface Choice {
  query: Query;
  value: string;
}
interface RangeEnd {
  placeholder: string;
  query: Query;
}

// The `type` of a search field determines its control. "taps", "tags", and "picker" show a list of choices,
// "two-input-range" shows two number inputs, and "radio" shows a switch.
interface ChoiceInput {
  type: 'taps' | 'tags' | 'picker';
  choices: { ar: Choice[]; en: Choice[] };
}
interface RangeInput {
  type: 'two-input-range';
  fields: { ar: RangeEnd[]; en: RangeEnd[] };
}
interface SwitchInput {
  type: 'radio';
  values?: { ar: string[]; en: string[] };
}
type Definition = { order: number; name?: Texts } & (ChoiceInput | RangeInput | SwitchInput);

type ChoiceRow = [op: Operator, value: number, ar: string, en?: string];

const allChoice: ChoiceRow = ['gte', 0, 'الكل', 'All'];

const createNumberChoices = (from: number, to: number): ChoiceRow[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ['eq', from + index, String(from + index)]);

// Defines a filter with choices. The index of the choice is stored, so the choices must have the same order
// in both languages.
function defineChoiceField(
  type: ChoiceInput['type'],
  order: number,
  name: Texts | undefined,
  rows: ChoiceRow[],
): Definition {
  const inLanguage = (pick: (row: ChoiceRow) => string) =>
    rows.map((row) => ({ query: { op: row[0], value: row[1] }, value: pick(row) }));
  return {
    type,
    order,
    ...(name && { name }),
    choices: { ar: inLanguage(([, , ar]) => ar), en: inLanguage(([, , ar, en]) => en ?? ar) },
  };
}

function defineRangeField(order: number, name: Texts, from: Texts, to: Texts): Definition {
  const ends = (lang: keyof Texts): RangeEnd[] => [
    { placeholder: from[lang], query: { op: 'gte', value: 0 } },
    { placeholder: to[lang], query: { op: 'lte', value: 900000000000 } },
  ];
  return { type: 'two-input-range', order, name, fields: { ar: ends('ar'), en: ends('en') } };
}

const definePriceField = (ar: string, en: string) =>
  defineRangeField(
    -3,
    { ar, en },
    { ar: 'السعر الأدنى', en: 'From price' },
    { ar: 'السعر الأعلى', en: 'To price' },
  );

const offAndOn = { ar: ['لا يوجد', 'يوجد'], en: ['Not available', 'Available'] };
const defineToggleField = (order: number, ar: string, en: string): Definition => ({
  type: 'radio',
  order,
  name: { ar, en },
  values: offAndOn,
});

const atLeast: ChoiceRow[] = [allChoice, ['gte', 1, '+1'], ['gte', 2, '+2'], ['gte', 3, '+3']];

const streetWidths = Array.from({ length: 10 }, (_, index): ChoiceRow => {
  const width = 5 * (index + 1);
  return ['gte', width, `أكثر من ${width}`, `More than ${width}`];
});

const meterPrices = [3, 6, 10, 15, 20].map(
  (thousands): ChoiceRow => [
    'lte',
    thousands * 1000,
    `أقل من ${thousands} ألف ريال`,
    `Less than ${thousands}000 SAR`,
  ],
);

const ages = Array.from({ length: 19 }, (_, index): ChoiceRow => {
  const years = index + 2;
  return ['lte', years, `أقل من ${years} سنة`, `Less than ${years} years`];
});

const definitions = {
  rent_period: defineChoiceField('taps', -5, { ar: 'مدة عقد الإيجار', en: 'Rent Period' }, [
    ['eq', 3, 'سنوي', 'Yearly'],
    ['eq', 2, 'شهري', 'Monthly'],
  ]),
  billing_period: defineChoiceField('tags', -4, { ar: 'الدفعات', en: 'Payment' }, [
    ['eq', 0, 'دفعة واحدة', '1 Payment'],
    ['eq', 1, 'دفعتان', '2 Payments'],
    ['eq', 2, '4 دفعات', '4 Payments'],
    ['eq', 3, 'دفع شهري', 'Monthly'],
  ]),
  family: defineChoiceField('taps', -2, undefined, [
    ['eq', 0, 'عزاب', 'Single'],
    ['eq', 1, 'عوائل', 'Family'],
  ]),
  price: definePriceField('السعر', 'Price'),
  price_2_payments: definePriceField('السعر السنوي', 'Annual price'),
  price_4_payments: definePriceField('السعر السنوي', 'Annual price'),
  price_12_payments: definePriceField('السعر شهري', 'Price Monthly'),
  apts: defineChoiceField('taps', 1, { ar: 'الشقق', en: 'Apartments' }, [
    allChoice,
    ...createNumberChoices(0, 4),
  ]),
  beds: defineChoiceField('taps', 2, { ar: 'الغرف', en: 'Bedrooms' }, [
    allChoice,
    ...createNumberChoices(1, 5),
    ['gte', 6, '6+'],
  ]),
  type: defineChoiceField('taps', 3, undefined, [
    ['eq', 1, 'سكني', 'Residential'],
    ['eq', 2, 'تجاري', 'Commercial'],
  ]),
  street_direction: defineChoiceField('picker', 4, { ar: 'الواجهة', en: 'Street direction' }, [
    allChoice,
    ['eq', 1, 'شمال', 'North'],
    ['eq', 2, 'شرق', 'East'],
    ['eq', 3, 'غرب', 'West'],
    ['eq', 4, 'جنوب', 'South'],
    ['eq', 5, 'شمالي شرقي', 'Northeast'],
    ['eq', 6, 'جنوب شرقي', 'Southeast'],
    ['eq', 7, 'جنوب غربي', 'Southwest'],
    ['eq', 8, 'شمال غربي', 'Northwest'],
    ['eq', 9, '3 شوارع', '3 Streets'],
    ['eq', 10, '4 شوارع', '4 Streets'],
  ]),
  stores: defineChoiceField('picker', 5, { ar: 'المحلات', en: 'Stores' }, [
    allChoice,
    ...createNumberChoices(1, 4),
  ]),
  livings: defineChoiceField('taps', 6, { ar: 'الصالات', en: 'Living rooms' }, atLeast),
  wc: defineChoiceField('taps', 7, { ar: 'دورات المياة', en: 'WC' }, atLeast),
  area: defineRangeField(
    7,
    { ar: 'المساحة', en: 'Area(m2)' },
    { ar: 'أقل مساحة', en: 'From area' },
    { ar: 'أعلى مساحة', en: 'To area' },
  ),
  street_width: defineChoiceField('picker', 7, { ar: 'عرض الشارع', en: 'Street width' }, [
    allChoice,
    ...streetWidths,
  ]),
  fl: defineChoiceField('picker', 8, { ar: 'رقم الدور', en: 'Floor' }, [
    allChoice,
    ['eq', 1, 'دور أرضي', 'First floor'],
    ['eq', 2, 'دور علوي', 'Second floor'],
    ...createNumberChoices(3, 15),
  ]),
  stairs: defineToggleField(10, 'درج صالة', 'Stairs'),
  meter_price: defineChoiceField('picker', 12, { ar: 'سعر المتر', en: 'Meter price' }, [
    allChoice,
    ...meterPrices,
  ]),
  age: defineChoiceField('picker', 13, { ar: 'عمر العقار', en: 'Age' }, [
    allChoice,
    ['lte', 1, 'أقل من سنة', 'Less than year'],
    ...ages,
  ]),
  driver: defineToggleField(15, 'غرفة سائق', 'Driver room'),
  maid: defineToggleField(16, 'غرفة خادمة', 'Maid room'),
  pool: defineToggleField(17, 'مسبح', 'Pool'),
  furnished: defineToggleField(18, 'مؤثثة', 'Furnished'),
  fb: defineToggleField(19, 'ملعب كرة قدم', 'Football pitch'),
  vb: defineToggleField(20, 'ملعب كرة طائرة', 'Volleyball Court'),
  tent: defineToggleField(21, 'بيت شعر', 'Tent'),
  ketchen: { type: 'radio', order: 23, name: { ar: 'مطبخ', en: 'Kitchen' } },
  playground: defineToggleField(24, 'ملاهي', 'Playground'),
  extra_unit: defineToggleField(25, 'ملحق', 'Extra unit'),
  gh_id: { type: 'radio', order: 26, name: { ar: 'سكن جماعي', en: 'Group Housing' } },
  car_entrance: defineToggleField(28, 'مدخل سيارة', 'Car entrance'),
  basement: defineToggleField(29, 'قبو', 'Basement'),
  lift: defineToggleField(30, 'مصعد', 'Lift'),
  duplex: defineToggleField(34, 'دوبلكس', 'Duplex'),
  ac: defineToggleField(35, 'مكيف', 'Air conditioned'),
  family_section: defineToggleField(1009, 'قسم عوائل', 'Family section'),
  private_roof: defineToggleField(40, 'سطح خاص', 'Private roof'),
  apartment_in_villa: defineToggleField(41, 'في فيلا', 'Apartment in villa'),
  two_entrances: defineToggleField(41, 'مدخلين', 'Two entrances'),
  special_entrance: defineToggleField(41, 'مدخل خاص', 'Special entrances'),
} satisfies Record<string, Definition>;

export type SearchFieldKey = keyof typeof definitions;
export type SearchField = Definition & { key: SearchFieldKey; id: SearchFieldKey };

export const searchFields: SearchField[] = Object.entries<Definition>(definitions).map(
  ([key, definition]) => ({ key: key as SearchFieldKey, id: key as SearchFieldKey, ...definition }),
);

export const findSearchField = (key: string) => searchFields.find((field) => field.key === key);

const isRangeEnd = (value: unknown) => value === null || Number.isFinite(value);

/**
 * Returns whether a stored filter value has the right type. An older version of the app may have stored
 * another type, with which a search finds nothing.
 */
export function isValidSearchValue(key: string, value: unknown): boolean {
  const field = findSearchField(key);
  if (!field) return false;
  if (field.type === 'radio') return typeof value === 'boolean';
  if (field.type === 'two-input-range') {
    return Array.isArray(value) && value.length === 2 && value.every(isRangeEnd);
  }
  return typeof value === 'number' && value in field.choices.ar;
}

/**
 * Returns the filters of a category in the category's order. Leaves out filters that this version of the app
 * doesn't know.
 */
export function getSearchFields(
  categoryId: number,
  categories: readonly CategoryFields[],
  extraKeys: readonly string[] = [],
): SearchField[] {
  const category = categories.find(({ id }) => id === categoryId);
  if (!category) return [];
  return [...category.search, ...extraKeys].flatMap((key) => findSearchField(key) ?? []);
}
