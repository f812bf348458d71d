import { CATEGORIES_PLACEHOLDER } from '@/app/domain/categories/definitions';
import type { CategoryFields } from '@/contract/generated/server';

const stay = [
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

const booking = (
  id: number,
  ar: string,
  en: string,
  word: string,
  order: number,
  more: string[] = [],
): CategoryFields => ({
  id,
  ar,
  en,
  is_rent: true,
  order,
  commercial: null,
  fields: [...stay, ...more],
  search: ['beds', 'price', 'livings', 'wc', 'furnished', 'ketchen'],
  extended_fields: amenities,
  ga_listing_type: 'daily',
  ga_property_category: word,
});

/** Homes that are booked by the night. Their ids lie above 100. */
export const bookingCategories = [
  booking(101, 'شاليه', 'Chalet', 'chalet', 1, outdoors),
  booking(102, 'استراحة', 'Lounge', 'lounge', 2, outdoors),
  booking(103, 'شقة مفروشة', 'Furnished apartment', 'apartment', 3, ['lift', 'fl']),
  booking(104, 'فيلا', 'Villa', 'villa', 4, ['pool', 'driver', 'maid']),
  booking(105, 'مخيم', 'Camp', 'tent', 5, ['family_section', 'tent']),
];

export const categories: CategoryFields[] = CATEGORIES_PLACEHOLDER;

export type Kind = 'villa' | 'tower' | 'shop' | 'land' | 'retreat';

interface Trade {
  /** Listings of this category among 1000. */
  share: number;
  area: [number, number];
  /** Riyals a square metre in an average district of the capital. */
  rate: number;
  kind: Kind;
  rooms: boolean;
}

const trade = (share: number, area: [number, number], rate: number, kind: Kind, rooms = false): Trade => ({
  share,
  area,
  rate,
  kind,
  rooms,
});

export const trades: Record<number, Trade> = {
  1: trade(215, [65, 210], 330, 'tower', true),
  2: trade(135, [300, 1200], 3600, 'land'),
  3: trade(130, [200, 600], 6800, 'villa', true),
  4: trade(50, [140, 320], 200, 'villa', true),
  5: trade(45, [250, 650], 330, 'villa', true),
  6: trade(130, [85, 230], 5400, 'tower', true),
  7: trade(22, [400, 1500], 7200, 'tower'),
  8: trade(35, [20, 250], 700, 'shop'),
  9: trade(18, [150, 500], 2600, 'villa', true),
  10: trade(10, [600, 3000], 750, 'retreat', true),
  11: trade(10, [120, 350], 140, 'villa', true),
  12: trade(10, [5000, 90000], 65, 'land'),
  13: trade(18, [500, 2000], 42, 'retreat', true),
  14: trade(32, [30, 500], 820, 'tower'),
  15: trade(9, [400, 5000], 90, 'land'),
  16: trade(7, [400, 1500], 620, 'tower'),
  17: trade(16, [200, 3000], 165, 'shop'),
  18: trade(4, [200, 1500], 30, 'retreat'),
  19: trade(16, [15, 40], 520, 'tower'),
  20: trade(4, [30, 200], 9500, 'shop'),
  21: trade(24, [50, 150], 52, 'tower', true),
  22: trade(26, [180, 350], 4300, 'villa', true),
  23: trade(8, [400, 1500], 55, 'retreat', true),
  101: trade(9, [350, 1500], 1.3, 'retreat', true),
  102: trade(6, [500, 1800], 0.8, 'retreat', true),
  103: trade(11, [45, 140], 4.2, 'tower', true),
  104: trade(4, [250, 600], 3.8, 'villa', true),
  105: trade(2, [300, 1500], 0.7, 'retreat'),
};

/** Riyals for a year, a month of furnished flats and a night of what is booked: nobody lets for less. */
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

/** A saved request for no certain category names its group: -1 all for rent, -2 all for sale. */
export const isGroupForSale = (id: number) => id === -2;
export const idsOfGroup = (id: number) =>
  categories.filter(({ is_rent }) => is_rent !== isGroupForSale(id)).map((category) => category.id);

/** Listings in thousands, and prices beside the capital's. Other cities are small. */
export const cityTrade: Record<number, { size: number; level: number }> = {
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
export const smallCity = { size: 24, level: 0.32 };

/** Directions of the two large cities, beside their average. */
export const directionLevels: Record<number, number> = { 1: 0.62, 2: 0.6, 3: 0.95, 4: 1.35, 5: 1.12, 6: 0.8 };
