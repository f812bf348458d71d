import type { CategoryFields } from './types';

/** Ids of the built-in categories. */
export const categoriesIds = {
  APARTMENT_FOR_RENT: 1,
  LAND_FOR_SALE: 2,
  VILLA_FOR_SALE: 3,
  BIG_FLAT_FOR_RENT: 4,
  VILLA_FOR_RENT: 5,
  APARTMENT_FOR_SALE: 6,
  BUILDING_FOR_SALE: 7,
  STORE_FOR_RENT: 8,
  SMALL_HOUSE_FOR_SALE: 9,
  LOUNGE_FOR_SALE: 10,
  SMALL_HOUSE_FOR_RENT: 11,
  FARM_FOR_SALE: 12,
  LOUNGE_FOR_RENT: 13,
  OFFICE_FOR_RENT: 14,
  LAND_FOR_RENT: 15,
  BUILDING_FOR_RENT: 16,
  WAREHOUSE_FOR_RENT: 17,
  TENT_FOR_RENT: 18,
  ROOM_FOR_RENT: 19,
  STORE_FOR_SALE: 20,
  FURNISHED_APARTMENT_FOR_RENT: 21,
  FLOOR_FOR_SALE: 22,
  CHALET_FOR_RENT: 23,
} as const;

const splitKeys = (text: string) => text.trim().split(/\s+/);

/** Built-in categories, used until the categories from the server are loaded. */
export const CATEGORIES_PLACEHOLDER: CategoryFields[] = [
  {
    id: 1,
    ar: 'شقة للإيجار',
    en: 'Apartment for rent',
    is_rent: true,
    order: 1,
    commercial: null,
    fields: splitKeys(`
      price content street_width area family rent_period price_2_payments price_4_payments
      price_12_payments beds livings wc fl age furnished ketchen extra_unit car_entrance lift ac
      water_availability electrical_availability drainage_availability private_roof apartment_in_villa
      two_entrances special_entrance accept_monthly accept_quarterly accept_semiannually
    `),
    search: splitKeys(`
      rent_period price_2_payments price_4_payments price_12_payments beds family price furnished livings
      wc car_entrance fl age ac private_roof apartment_in_villa two_entrances special_entrance
    `),
    extended_fields: splitKeys(`
      separated_electrical_meter separated_water_meter fiber_optic special_parking ac_type roof_villa
      laundry_room apartment_in_project project_name balcony master_bedroom master_bedroom_count
      bedrooms_count guestsrooms_count driversrooms_count other_rooms_count external_area internal_area
    `),
    ga_listing_type: 'rent',
    ga_property_category: 'apartment',
  },
  {
    id: 2,
    ar: 'أرض للبيع',
    en: 'Land for sale',
    is_rent: false,
    order: 3,
    commercial: true,
    fields: splitKeys(`
      price content street_direction type street_width area meter_price water_availability
      electrical_availability drainage_availability
    `),
    search: splitKeys('type meter_price price area street_direction street_width'),
    extended_fields: splitKeys('fiber_optic raw_land'),
    ga_listing_type: 'sale',
    ga_property_category: 'land',
  },
  {
    id: 3,
    ar: 'فيلا للبيع',
    en: 'Villa for sale',
    is_rent: false,
    order: 2,
    commercial: true,
    fields: splitKeys(`
      price content street_direction beds apts livings wc street_width stairs age driver maid pool
      furnished tent backyard ketchen extra_unit car_entrance basement lift duplex area water_availability
      electrical_availability drainage_availability
    `),
    search: splitKeys(`
      stairs apts price beds livings wc car_entrance driver maid pool furnished area age street_direction
      ketchen street_width basement duplex
    `),
    extended_fields: splitKeys(`
      fiber_optic ac_type accept_bank roof_villa laundry_room project_name upper_extension lower_extension
      balcony master_bedroom apartments_count floors_count master_bedroom_count bedrooms_count
      guestsrooms_count driversrooms_count other_rooms_count external_area internal_area
    `),
    ga_listing_type: 'sale',
    ga_property_category: 'villa',
  },
  {
    id: 4,
    ar: 'دور للإيجار',
    en: 'Big flat for rent',
    is_rent: true,
    order: 5,
    commercial: null,
    fields: splitKeys(`
      price content street_width street_direction beds livings wc fl age furnished car_entrance ac area
      water_availability electrical_availability drainage_availability apartment_in_villa two_entrances
      special_entrance
    `),
    search: splitKeys(`
      beds livings wc fl area car_entrance age price ac apartment_in_villa two_entrances special_entrance
    `),
    extended_fields: splitKeys(`
      separated_electrical_meter separated_water_meter fiber_optic special_parking ac_type laundry_room
      apartment_in_project project_name balcony master_bedroom apartments_count floors_count
      master_bedroom_count bedrooms_count guestsrooms_count driversrooms_count other_rooms_count
      external_area internal_area
    `),
    ga_listing_type: 'rent',
    ga_property_category: 'flat',
  },
  {
    id: 5,
    ar: 'فيلا للإيجار',
    en: 'Villa for rent',
    is_rent: true,
    order: 4,
    commercial: null,
    fields: splitKeys(`
      price content street_direction beds livings wc street_width stairs age driver maid pool furnished
      tent backyard ketchen extra_unit car_entrance basement lift duplex ac area water_availability
      electrical_availability drainage_availability
    `),
    search: splitKeys(`
      stairs beds livings wc price car_entrance driver maid pool furnished area age street_direction
      ketchen street_width duplex basement ac
    `),
    extended_fields: splitKeys(`
      fiber_optic ac_type accept_bank roof_villa project_name upper_extension lower_extension balcony
      master_bedroom master_bedroom_count bedrooms_count guestsrooms_count driversrooms_count
      other_rooms_count external_area internal_area
    `),
    ga_listing_type: 'rent',
    ga_property_category: 'villa',
  },
  {
    id: 6,
    ar: 'شقة للبيع',
    en: 'Apartment for sale',
    is_rent: false,
    order: 6,
    commercial: true,
    fields: splitKeys(`
      price content street_direction beds livings wc street_width fl age furnished ketchen extra_unit
      car_entrance lift area water_availability electrical_availability drainage_availability private_roof
      apartment_in_villa two_entrances special_entrance
    `),
    search: splitKeys(`
      beds livings wc price car_entrance fl age area private_roof apartment_in_villa two_entrances
      special_entrance
    `),
    extended_fields: splitKeys(`
      fiber_optic special_parking ac_type accept_bank roof_villa laundry_room apartment_in_project
      project_name balcony master_bedroom master_bedroom_count bedrooms_count guestsrooms_count
      driversrooms_count other_rooms_count external_area internal_area
    `),
    ga_listing_type: 'sale',
    ga_property_category: 'apartment',
  },
  {
    id: 7,
    ar: 'عمارة للبيع',
    en: 'Building for sale',
    is_rent: false,
    order: 7,
    commercial: true,
    fields: splitKeys(`
      price content street_direction type street_width apts furnished age stores rooms basement area
      water_availability electrical_availability drainage_availability
    `),
    search: splitKeys('type price area apts stores street_width age street_direction'),
    extended_fields: [],
    ga_listing_type: 'sale',
    ga_property_category: 'building',
  },
  {
    id: 8,
    ar: 'محل للإيجار',
    en: 'Store for rent',
    is_rent: true,
    order: 12,
    commercial: true,
    fields: splitKeys(`
      price content street_direction street_width age area water_availability electrical_availability
      drainage_availability
    `),
    search: splitKeys('price street_width area'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'store',
  },
  {
    id: 9,
    ar: 'بيت للبيع',
    en: 'Small house for sale',
    is_rent: false,
    order: 8,
    commercial: null,
    fields: splitKeys(`
      price content street_direction beds livings wc street_width age driver maid furnished tent backyard
      ketchen extra_unit car_entrance area water_availability electrical_availability
      drainage_availability
    `),
    search: splitKeys('beds livings area tent furnished age street_direction price street_width'),
    extended_fields: [],
    ga_listing_type: 'sale',
    ga_property_category: 'house',
  },
  {
    id: 10,
    ar: 'استراحة للبيع',
    en: 'Lounge for sale',
    is_rent: false,
    order: 11,
    commercial: null,
    fields: splitKeys(`
      price content street_direction livings wc street_width pool fb vb tent age playground beds
      family_section area water_availability electrical_availability drainage_availability
    `),
    search: splitKeys('price area street_width age'),
    extended_fields: [],
    ga_listing_type: 'sale',
    ga_property_category: 'lounge',
  },
  {
    id: 11,
    ar: 'بيت للإيجار',
    en: 'Small house for rent',
    is_rent: true,
    order: 10,
    commercial: null,
    fields: splitKeys(`
      price content street_direction beds livings wc street_width age driver maid furnished tent backyard
      ketchen extra_unit car_entrance area water_availability electrical_availability
      drainage_availability
    `),
    search: splitKeys(`
      beds livings area tent furnished age street_direction ketchen price street_width
    `),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'house',
  },
  {
    id: 12,
    ar: 'مزرعة للبيع',
    en: 'Farm for sale',
    is_rent: false,
    order: 13,
    commercial: null,
    fields: splitKeys(`
      price content street_width tent wells trees area meter_price water_availability
      electrical_availability drainage_availability
    `),
    search: splitKeys('meter_price area price'),
    extended_fields: [],
    ga_listing_type: 'sale',
    ga_property_category: 'farm',
  },
  {
    id: 13,
    ar: 'استراحة للإيجار',
    en: 'Lounge for rent',
    is_rent: true,
    order: 9,
    commercial: null,
    fields: splitKeys(`
      price content street_width age livings beds wc pool fb vb tent ketchen playground family_section
      area water_availability electrical_availability drainage_availability accept_monthly
      accept_quarterly accept_semiannually price_2_payments price_4_payments price_12_payments
    `),
    search: splitKeys('family_section price area pool fb vb tent ketchen playground'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'lounge',
  },
  {
    id: 14,
    ar: 'مكتب للإيجار',
    en: 'Office for rent',
    is_rent: true,
    order: 17,
    commercial: true,
    fields: splitKeys(`
      price content street_direction street_width age furnished area meter_price water_availability
      electrical_availability drainage_availability
    `),
    search: splitKeys('furnished price meter_price street_width area'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'office',
  },
  {
    id: 15,
    ar: 'أرض للإيجار',
    en: 'Land for rent',
    is_rent: true,
    order: 15,
    commercial: true,
    fields: splitKeys(`
      price content street_direction type street_width area meter_price water_availability
      electrical_availability drainage_availability
    `),
    search: splitKeys('meter_price type area street_direction street_width'),
    extended_fields: splitKeys('fiber_optic raw_land'),
    ga_listing_type: 'rent',
    ga_property_category: 'land',
  },
  {
    id: 16,
    ar: 'عمارة للإيجار',
    en: 'Building for rent',
    is_rent: true,
    order: 14,
    commercial: true,
    fields: splitKeys(`
      price content street_direction type street_width apts furnished age stores rooms basement area
      water_availability electrical_availability drainage_availability
    `),
    search: splitKeys('type area apts stores street_width age street_direction price'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'building',
  },
  {
    id: 17,
    ar: 'مستودع للإيجار',
    en: 'Warehouse for rent',
    is_rent: true,
    order: 19,
    commercial: null,
    fields: splitKeys(`
      price content street_direction street_width age area water_availability electrical_availability
      drainage_availability
    `),
    search: splitKeys('price street_width area'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'warehouse',
  },
  {
    id: 18,
    ar: 'مخيم للإيجار',
    en: 'Tent for rent',
    is_rent: true,
    order: 18,
    commercial: null,
    fields: splitKeys(`
      price content area rent_period price_2_payments price_4_payments price_12_payments family_section
      water_availability electrical_availability drainage_availability accept_monthly accept_quarterly
      accept_semiannually
    `),
    search: splitKeys('rent_period price_2_payments price_4_payments price_12_payments family_section'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'tent',
  },
  {
    id: 19,
    ar: 'غرفة للإيجار',
    en: 'Room for rent',
    is_rent: true,
    order: 16,
    commercial: null,
    fields: splitKeys(`
      price content street_width area rent_period price_2_payments price_4_payments price_12_payments age
      furnished ketchen water_availability electrical_availability drainage_availability accept_monthly
      accept_quarterly accept_semiannually
    `),
    search: splitKeys('rent_period price_2_payments price_4_payments price_12_payments ketchen price'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'room',
  },
  {
    id: 20,
    ar: 'محل للبيع',
    en: 'Store for sale',
    is_rent: false,
    order: 20,
    commercial: null,
    fields: splitKeys(`
      price content street_direction street_width age area water_availability electrical_availability
      drainage_availability
    `),
    search: splitKeys('price street_width area'),
    extended_fields: [],
    ga_listing_type: 'sale',
    ga_property_category: 'store',
  },
  {
    id: 21,
    ar: 'شقة مفروشة',
    en: 'Furnished apartment for rent',
    is_rent: true,
    order: 21,
    commercial: null,
    fields: splitKeys(`
      price content street_width area rent_period price_2_payments price_4_payments price_12_payments
      family beds livings fl age extra_unit car_entrance ac water_availability electrical_availability
      drainage_availability accept_monthly accept_quarterly accept_semiannually
    `),
    search: splitKeys(`
      price rent_period price_2_payments price_4_payments price_12_payments family livings fl age
      extra_unit car_entrance ac
    `),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'furnished-apartment',
  },
  {
    id: 22,
    ar: 'دور للبيع',
    en: 'Floor for sale',
    is_rent: false,
    order: 22,
    commercial: null,
    fields: splitKeys(`
      price content area street_direction street_width beds livings wc fl age car_entrance
      water_availability electrical_availability drainage_availability apartment_in_villa two_entrances
      special_entrance
    `),
    search: splitKeys('price area livings age fl car_entrance'),
    extended_fields: splitKeys(`
      fiber_optic special_parking ac_type accept_bank laundry_room apartment_in_project project_name
      balcony master_bedroom apartments_count floors_count master_bedroom_count bedrooms_count
      guestsrooms_count driversrooms_count other_rooms_count external_area internal_area
    `),
    ga_listing_type: 'sale',
    ga_property_category: 'floor',
  },
  {
    id: 23,
    ar: 'شاليه للإيجار',
    en: 'Chalet for rent',
    is_rent: true,
    order: 23,
    commercial: null,
    fields: splitKeys(`
      price content street_width age livings beds wc pool fb vb tent ketchen playground family_section
      area water_availability electrical_availability drainage_availability accept_monthly
      accept_quarterly accept_semiannually price_2_payments price_4_payments price_12_payments
    `),
    search: splitKeys('family_section price area pool fb vb tent ketchen playground'),
    extended_fields: [],
    ga_listing_type: 'rent',
    ga_property_category: 'chalet',
  },
];
