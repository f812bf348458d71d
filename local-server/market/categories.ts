import { CATEGORIES_PLACEHOLDER } from '@/app/domain/categories/definitions';
import type { CategoryFields } from '@/contract/generated/server';

const commonFields = [
  'price',
  'content',
  'area',
  'beds',
  'livings',
  'wc',
  'family',
  'furnished',
  'ketchen',
  'ac',
  'water_availability',
  'electrical_availability',
];
const amenities = [
  'wifi',
  'washing_machine',
  'smart_tv',
  'self_entry',
  'oven',
  'sleeping',
  'heater',
  'sound_system',
  'grill',
  'outdoor_cooling_system',
  'iron',
  'smoking',
  'special_view',
  'cleaning_service',
  'microwave',
  'shampoo',
  'towels',
  'cctv',
  'instant_booking',
  'insurance',
  'capacity',
];
const outdoors = ['pool', 'fb', 'vb', 'tent', 'playground', 'family_section'];

const createBookingCategory = (
  id: number,
  ar: string,
  en: string,
  analyticsName: string,
  order: number,
  extraFields: string[] = [],
): CategoryFields => ({
  id,
  ar,
  en,
  is_rent: true,
  order,
  commercial: null,
  fields: [...commonFields, ...extraFields],
  search: ['beds', 'price', 'livings', 'wc', 'furnished', 'ketchen'],
  extended_fields: amenities,
  ga_listing_type: 'daily',
  ga_property_category: analyticsName,
});

/** Categories of homes that are booked by the night. Their ids are above 100. */
export const bookingCategories = [
  createBookingCategory(101, 'شاليه', 'Chalet', 'chalet', 1, outdoors),
  createBookingCategory(102, 'استراحة', 'Lounge', 'lounge', 2, outdoors),
  createBookingCategory(103, 'شقة مفروشة', 'Furnished apartment', 'apartment', 3, ['lift', 'fl']),
  createBookingCategory(104, 'فيلا', 'Villa', 'villa', 4, ['pool', 'driver', 'maid']),
  createBookingCategory(105, 'مخيم', 'Camp', 'tent', 5, ['family_section', 'tent']),
];

export const categories: CategoryFields[] = CATEGORIES_PLACEHOLDER;

export type PropertyKind = 'villa' | 'tower' | 'shop' | 'land' | 'retreat';

interface CategoryMarket {
  /** Number of listings of this category per 1000 listings. */
  share: number;
  area: [number, number];
  /** Price in riyals per square meter in an average district of Riyadh. */
  rate: number;
  kind: PropertyKind;
  rooms: boolean;
}

const createMarket = (
  share: number,
  area: [number, number],
  rate: number,
  kind: PropertyKind,
  rooms = false,
): CategoryMarket => ({
  share,
  area,
  rate,
  kind,
  rooms,
});

export const categoryMarkets: Record<number, CategoryMarket> = {
  1: createMarket(215, [65, 210], 330, 'tower', true),
  2: createMarket(135, [300, 1200], 3600, 'land'),
  3: createMarket(130, [200, 600], 6800, 'villa', true),
  4: createMarket(50, [140, 320], 200, 'villa', true),
  5: createMarket(45, [250, 650], 330, 'villa', true),
  6: createMarket(130, [85, 230], 5400, 'tower', true),
  7: createMarket(22, [400, 1500], 7200, 'tower'),
  8: createMarket(35, [20, 250], 700, 'shop'),
  9: createMarket(18, [150, 500], 2600, 'villa', true),
  10: createMarket(10, [600, 3000], 750, 'retreat', true),
  11: createMarket(10, [120, 350], 140, 'villa', true),
  12: createMarket(10, [5000, 90000], 65, 'land'),
  13: createMarket(18, [500, 2000], 42, 'retreat', true),
  14: createMarket(32, [30, 500], 820, 'tower'),
  15: createMarket(9, [400, 5000], 90, 'land'),
  16: createMarket(7, [400, 1500], 620, 'tower'),
  17: createMarket(16, [200, 3000], 165, 'shop'),
  18: createMarket(4, [200, 1500], 30, 'retreat'),
  19: createMarket(16, [15, 40], 520, 'tower'),
  20: createMarket(4, [30, 200], 9500, 'shop'),
  21: createMarket(24, [50, 150], 52, 'tower', true),
  22: createMarket(26, [180, 350], 4300, 'villa', true),
  23: createMarket(8, [400, 1500], 55, 'retreat', true),
  101: createMarket(9, [350, 1500], 1.3, 'retreat', true),
  102: createMarket(6, [500, 1800], 0.8, 'retreat', true),
  103: createMarket(11, [45, 140], 4.2, 'tower', true),
  104: createMarket(4, [250, 600], 3.8, 'villa', true),
  105: createMarket(2, [300, 1500], 0.7, 'retreat'),
};

/** Lowest rent in riyals: per night for bookings, per month for furnished apartments, otherwise per year. */
export const lowestRents: Record<number, number> = {
  1: 8000,
  4: 9000,
  5: 20000,
  8: 8000,
  11: 7000,
  13: 9000,
  14: 9000,
  17: 12000,
  18: 6000,
  19: 4800,
  21: 1000,
  23: 9000,
  101: 200,
  102: 150,
  103: 100,
};

const byId = new Map([...categories, ...bookingCategories].map((category) => [category.id, category]));
export const findCategory = (id: number) => byId.get(id);

/** Property requests may use a group id instead of a category id: -1 is all for rent, -2 all for sale. */
export const isGroupForSale = (id: number) => id === -2;
export const getCategoryIdsOfGroup = (id: number) =>
  categories.filter(({ is_rent }) => is_rent !== isGroupForSale(id)).map((category) => category.id);

/** Number of listings and price level (relative to Riyadh) by city id. Other cities use `smallCityMarket`. */
export const cityMarkets: Record<number, { size: number; level: number }> = {
  21: { size: 9500, level: 1 },
  66: { size: 5600, level: 0.86 },
  18: { size: 1200, level: 0.6 },
  12: { size: 1000, level: 0.78 },
  94: { size: 950, level: 0.82 },
  43: { size: 850, level: 0.62 },
  26: { size: 500, level: 0.45 },
  6: { size: 450, level: 0.42 },
  53: { size: 400, level: 0.42 },
  58: { size: 330, level: 0.42 },
  73: { size: 330, level: 0.46 },
  1: { size: 300, level: 0.5 },
  67: { size: 280, level: 0.4 },
  27: { size: 250, level: 0.74 },
  10: { size: 220, level: 0.5 },
  13: { size: 220, level: 0.42 },
  36: { size: 200, level: 0.5 },
  65: { size: 200, level: 0.42 },
  97: { size: 180, level: 0.45 },
  95: { size: 160, level: 0.4 },
  92: { size: 150, level: 0.42 },
  16: { size: 140, level: 0.95 },
};
export const smallCityMarket = { size: 24, level: 0.32 };

/** Price level by direction (north, east, …) of Riyadh and Jeddah, relative to the city's average. */
export const directionPriceLevels: Record<number, number> = {
  1: 0.62,
  2: 0.6,
  3: 0.95,
  4: 1.35,
  5: 1.12,
  6: 0.8,
};
