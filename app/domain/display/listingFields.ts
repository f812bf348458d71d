export enum ListingFieldValueType {
  NUMBER = 0,
  RANGE = 1,
  TEXT = 2,
  BOOLEAN = 3,
}

type Icon = readonly [set: string, glyph: string];

export interface ListingFieldDisplay {
  label: { ar: string; en: string };
  /** A text in which "%s" is replaced by the value, or a list with one label for each value. */
  values: { ar: string | string[]; en: string | string[] };
  valueType: ListingFieldValueType;
  icon?: Icon;
}

const { NUMBER, RANGE, TEXT, BOOLEAN } = ListingFieldValueType;

const createDisplay = (
  valueType: ListingFieldValueType,
  ar: string,
  en: string,
  values: ListingFieldDisplay['values'] = { ar: '%s', en: '%s' },
  icon?: Icon,
): ListingFieldDisplay => ({ label: { ar, en }, values, valueType, icon });

const yesNo = (ar: string, en: string) => createDisplay(BOOLEAN, ar, en);

/** The label, value texts, and icon for each detail of a listing. */
export const listingFields = {
  family: createDisplay(TEXT, 'الفئة', 'type', { ar: ['عزاب', 'عوائل'], en: ['Singles', 'Family'] }),
  wc: createDisplay(NUMBER, 'دورات مياه', 'Restrooms', undefined, ['far', 'bath']),
  type: createDisplay(TEXT, 'الغرض', 'Type', {
    ar: ['غير محدد', 'سكني', 'تجاري', 'سكني أو تجاري'],
    en: ['Not Defiend', 'Residential', 'Commercial', 'Commercial or residential'],
  }),
  stairs: yesNo('درج صالة', 'Stairs'),
  driver: yesNo('غرفة سائق', "Driver's Room"),
  backyard: yesNo('حوش', 'Backyard'),
  basement: yesNo('قبو', 'Basement'),
  livings: createDisplay(NUMBER, 'الصالات', 'Living Rooms', undefined, ['far', 'couch']),
  ac: yesNo('مكيفات', 'Airconditioners'),
  pool: yesNo('مسبح', 'Pool'),
  ketchen: yesNo('مطبخ', 'Kitchen'),
  lift: yesNo('مصعد', 'Elevator'),
  duplex: yesNo('دبلكس', 'Duplex'),
  fl: createDisplay(RANGE, 'الدور', 'Floor', { ar: ['أرضي', 'علوي'], en: ['Ground', 'Upper Ground'] }),
  apts: createDisplay(NUMBER, 'الشقق', 'Apartments'),
  beds: createDisplay(NUMBER, 'غرف النوم', 'Bedrooms', undefined, ['far', 'bed']),
  car_entrance: yesNo('مدخل سيارة', 'Car Entrance'),
  vb: yesNo('ملعب كرة طائرة', 'Volleyball Playground'),
  fb: yesNo('ملعب كرة قدم', 'Football Playground'),
  playground: yesNo('ملعب', 'Playground'),
  family_section: yesNo('قسم عوائل', 'Family Section'),
  maid: yesNo('غرفة خادمة', "Maid's Room"),
  extra_unit: yesNo('ملحق', 'Appendix'),
  wells: createDisplay(NUMBER, 'الآبار', 'Wells'),
  trees: createDisplay(NUMBER, 'النخل', 'Palm Trees'),
  meter_price: createDisplay(NUMBER, 'سعر المتر', 'Price Per Meter', { ar: '%s ريال', en: '%s Riyal' }),
  tent: createDisplay(NUMBER, 'مشب', 'Tents'),
  area: createDisplay(NUMBER, 'المساحة', 'Area', { ar: '%s م²', en: '%s' }),
  age: createDisplay(RANGE, 'عمر العقار', 'Real estate age', { ar: ['جديد'], en: ['New'] }),
  furnished: yesNo('مؤثثة', 'Furnished'),
  stores: createDisplay(NUMBER, 'المحلات', 'Stores'),
  rooms: createDisplay(NUMBER, 'الغرف', 'Rooms'),
  street_direction: createDisplay(TEXT, 'الواجهة', 'Street direction', {
    ar: [
      'غير محدد',
      'شمال',
      'شرق',
      'غرب',
      'جنوب',
      'شمال شرقي',
      'جنوب شرقي',
      'جنوب غربي',
      'شمال غربي',
      '3 شوارع',
      '4 شوارع',
    ],
    en: [
      'Not Defiend',
      'North',
      'East',
      'West',
      'South',
      'Northeast',
      'Southeast',
      'Southwest',
      'Northwest',
      '3 Streets',
      '4 Streets',
    ],
  }),
  street_width: createDisplay(NUMBER, 'عرض الشارع', 'Street width', { ar: '%s م', en: '%s meter' }, [
    'far',
    'road',
  ]),
  rent_period: createDisplay(RANGE, 'مدة الإيجار', 'Rent period'),
  width: createDisplay(NUMBER, 'العرض', 'Width', { ar: '%s م', en: '%s m' }),
  length: createDisplay(NUMBER, 'الطول', 'Length', { ar: '%s م', en: '%s m' }),
  water_availability: yesNo('توفر الماء', 'Water'),
  electrical_availability: yesNo('توفر الكهرباء', 'Electricity'),
  private_roof: yesNo('سطح خاص', 'Private Roof'),
  apartment_in_villa: yesNo('في فيلا', 'In Villa'),
  two_entrances: yesNo('مدخلين', 'Two Entrances'),
  special_entrance: yesNo('مدخل خاص', 'Special Entrance'),
} satisfies Record<string, ListingFieldDisplay>;

export type DisplayKey = keyof typeof listingFields;
