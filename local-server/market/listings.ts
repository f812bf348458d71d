import { createRandom, type Random } from '../random';
import type { Person, StoredListing } from '../records';
import {
  bookingCategories,
  categories,
  cityTrade,
  directionLevels,
  findCategory,
  lowestRents,
  smallCity,
  trades,
} from './categories';
import { advertiserOf, DAY } from './people';
import { type CityPlace, cities, type DistrictPlace } from './places';
import { spreadFreshest } from './spread';

const FIRST_ID = 5200001;
const allCategories = [...categories, ...bookingCategories];

// Prices are asked in round figures.
function roundPrice(price: number) {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(price)) - 1) / 2;
  return Math.max(50, Math.round(Math.round(price / step) * step));
}

const levelOf = (city: CityPlace, district: DistrictPlace | undefined, random: Random) => {
  const ofCity = (cityTrade[city.id] ?? smallCity).level;
  const ofDirection = directionLevels[district?.directionId ?? 0] ?? 1;
  // Each district has a level of its own, which its id decides.
  const ofDistrict = district ? 0.85 + ((district.id * 7919) % 100) / 333 : 1;
  return ofCity * ofDirection * ofDistrict * random.between(0.82, 1.2);
};

function pickCategory(random: Random) {
  let left = random.next() * 1000;
  for (const category of allCategories) {
    left -= trades[category.id]?.share ?? 0;
    if (left < 0) return category;
  }
  return categories[0] ?? allCategories[0];
}

const roomCounts = (area: number, random: Random) =>
  Math.max(1, Math.min(7, Math.round(area / 55 + random.between(-0.8, 0.8))));

// What a category's forms ask for, and how a listing usually answers.
const answers: Record<string, (random: Random, area: number) => number> = {
  street_width: (random) => random.pick([10, 12, 15, 15, 20, 20, 25, 30, 36, 40, 60]),
  street_direction: (random) => random.whole(1, random.chance(0.1) ? 10 : 8),
  livings: (random, area) => Math.min(5, random.whole(1, area > 250 ? 3 : 2)),
  wc: (random, area) => Math.max(1, Math.min(5, Math.round(area / 80) + random.whole(0, 1))),
  fl: (random) => random.pick([1, 1, 2, 2, 3, 3, 4, 5, 7]),
  age: (random) => (random.chance(0.3) ? 0 : random.whole(1, random.chance(0.3) ? 30 : 12)),
  family: (random) => (random.chance(0.75) ? 1 : 0),
  type: (random) => random.pick([1, 1, 1, 2, 3]),
  apts: (random) => random.whole(4, 24),
  stores: (random) => random.whole(0, 6),
  rooms: (random) => random.whole(0, 5),
  wells: (random) => random.whole(1, 4),
  trees: (random) => random.whole(0, 10),
  water_availability: (random) => (random.chance(0.95) ? 1 : 0),
  electrical_availability: (random) => (random.chance(0.97) ? 1 : 0),
  drainage_availability: (random) => (random.chance(0.7) ? 1 : 0),
  ketchen: (random) => (random.chance(0.85) ? 1 : 0),
  car_entrance: (random) => (random.chance(0.7) ? 1 : 0),
  ac: (random) => (random.chance(0.65) ? 1 : 0),
  furnished: (random) => (random.chance(0.2) ? 1 : 0),
};
const seldom = (random: Random) => (random.chance(0.35) ? 1 : 0);
const own = new Set(['price', 'content', 'area', 'beds', 'meter_price', 'rent_period']);

// Lounges, chalets and furnished flats: let for a year, a month or a night.
const alsoByTheDay = new Set([13, 21, 23]);

interface Draft {
  id: number;
  now: number;
  city: CityPlace;
  owners: Person[];
}

function createListing({ id, now, city, owners }: Draft): StoredListing {
  const random = createRandom(id);
  random.next();
  random.next();
  const category = pickCategory(random) ?? categories[0];
  const trade = trades[category?.id ?? 1];
  if (!category || !trade) throw new Error('A category without trade');
  const isBooking = category.id > 100;
  const isByTheDay = isBooking || (alsoByTheDay.has(category.id) && id % 3 === 0);
  const district = city.districts.length ? random.pick(city.districts) : undefined;
  const { position, radius } = district ?? city;
  const owner = random.pick(owners);
  const area = Math.round(random.between(...trade.area) * (random.chance(0.5) ? 0.7 : 1)) || 20;
  const worth = area * trade.rate * levelOf(city, district, random);
  // Above the lowest rent the cheap ones still differ, as they do in the market.
  const price = roundPrice(Math.max(worth, (lowestRents[category.id] ?? 0) + worth / 4));
  const created = now - Math.floor(random.next() ** 2 * 240 * DAY);
  const isSale = !category.is_rent;
  // Offices and land: their form asks for the price of a meter.
  const isLetByMeter = category.id === 14 || category.id === 15;
  const isMonthly = category.id === 21 || (category.is_rent && !isBooking && random.chance(0.06));
  const images = random.whole(5, trade.rooms ? 20 : 8);

  const listing: StoredListing = {
    id,
    category: category.id,
    create_time: created,
    last_update: created + Math.floor((now - created) * random.next() * 0.8),
    refresh: created + Math.floor((now - created) * random.next()),
    has_img: images,
    status: random.chance(0.965) ? 0 : random.pick([1, 1, 3, 10]),
    published: random.chance(0.96) ? 1 : 0,
    premium: owner.paid && random.chance(0.18) ? 1 : 0,
    special: 0,
    boosted: 0,
    price: isMonthly && category.id !== 21 ? roundPrice(price / 11) : price,
    area,
    meter_price: isSale || isLetByMeter ? Math.round(price / area) : 0,
    city_id: city.id,
    direction_id: district?.directionId ?? 0,
    district_id: district?.id ?? 0,
    province_id: 0,
    location: {
      lat: Number((position.lat + random.between(-0.8, 0.8) * radius).toFixed(6)),
      lng: Number((position.lng + random.between(-0.8, 0.8) * radius).toFixed(6)),
    },
    ...advertiserOf(owner),
    user_type: owner.user_type,
    verified: random.chance(0.6) ? 1 : 0,
    has_video: random.chance(0.12) ? 1 : 0,
    unique_listing: random.chance(0.05) ? 1 : 0,
    gh_id: category.id === 16 && random.chance(0.4) ? 70000 + (id % 9999) : 0,
    private_listing: 0,
    hide_contact_details: 0,
    has_extended_details: category.extended_fields.length && (random.chance(0.7) || isByTheDay) ? 1 : 0,
    daily_rentable: isByTheDay ? 1 : 0,
    bookable_unit: 0,
    project_id: 0,
    comments_enabled: true,
    biddable: isSale && random.chance(0.012) ? 1 : 0,
    sov_campaign_id: !isBooking && random.chance(0.015) ? id % 100000 : 0,
  };

  for (const field of category.fields) {
    if (own.has(field) || field.startsWith('price_') || field.startsWith('accept_')) continue;
    Object.assign(listing, { [field]: (answers[field] ?? seldom)(random, area) });
  }
  if (trade.rooms) listing.beds = roomCounts(area, random);
  // A villa lets a flat or two, a building many.
  if (trade.rooms && listing.apts) listing.apts %= 3;
  // And it has three floors.
  if (listing.apartment_in_villa && listing.fl) listing.fl = ((listing.fl - 1) % 3) + 1;
  if (category.is_rent && !isBooking) {
    listing.rent_period = isMonthly ? 2 : 3;
    const instalments = !isMonthly && category.fields.includes('price_2_payments');
    if (instalments && random.chance(0.7)) {
      listing.accept_semiannually = 1;
      listing.price_2_payments = roundPrice(price * 1.03);
      if (random.chance(0.6)) {
        listing.accept_quarterly = 1;
        listing.price_4_payments = roundPrice(price * 1.05);
        // The client offers each way only with the one before.
        if (random.chance(0.6)) {
          listing.accept_monthly = 1;
          listing.price_12_payments = Math.round((price * 1.1) / 12 / 50) * 50 * 12;
          if (random.chance(0.3)) listing.rnpl_monthly_price = Math.round((price * 1.12) / 12);
        }
      }
    }
  }
  if (isBooking) listing.rent_period = 1;
  return listing;
}

export function createListings(people: Person[], now: number): StoredListing[] {
  const [seeker, owner, broker, ...others] = people;
  if (!seeker || !owner || !broker) throw new Error('Nobody lives here');
  const listings: StoredListing[] = [];
  let next = 0;
  for (const city of cities) {
    const size = (cityTrade[city.id] ?? smallCity).size;
    // People advertise in their own city.
    const count = Math.max(3, Math.round((others.length * size) / 26000));
    const owners = others.slice(next, next + count);
    if (owners.length < 3) owners.push(...others.slice(0, 3));
    next += count;
    for (const person of owners) person.city ||= city.id;
    for (let index = 0; index < size; index += 1) {
      listings.push(createListing({ id: FIRST_ID + listings.length, now, city, owners }));
    }
  }
  // The people whom one can sign in as own some of the capital's listings, one of
  // each sort among them.
  const capital = listings.filter(({ city_id }) => city_id === 21);
  const open = capital.filter(({ status, published }) => status === 0 && published === 1);
  const give = (person: Person, some: StoredListing[]) => {
    for (const listing of some) {
      Object.assign(listing, advertiserOf(person), { user_type: person.user_type });
    }
  };
  give(broker, open.slice(0, 24));
  give(owner, open.slice(24, 29));
  give(owner, open.filter(({ daily_rentable }) => daily_rentable).slice(0, 3));
  give(owner, open.filter(({ biddable }) => biddable).slice(0, 1));
  give(
    owner,
    [1, 10].flatMap((status) => capital.filter((listing) => listing.status === status).slice(0, 2)),
  );
  spreadFreshest(listings);
  return listings;
}

/** Villas, land and buildings of the capital that are not offered to everybody. */
export function createPrivateListings(firstId: number, owners: Person[], now: number): StoredListing[] {
  // In riyals, by category.
  const leastPrices: Record<number, number> = { 2: 5000000, 3: 3000000, 7: 8000000 };
  const city = cities.find(({ id }) => id === 21);
  const listings: StoredListing[] = [];
  for (let seed = firstId; city && listings.length < 12; seed += 1) {
    const listing = createListing({ id: seed, now, city, owners });
    const leastPrice = leastPrices[listing.category];
    if (!leastPrice) continue;
    const price = leastPrice + roundPrice(listing.price);
    const radius = ['big', 'small', 'accurate'][listings.length % 3];
    listings.push({
      ...listing,
      id: firstId + listings.length,
      price,
      meter_price: Math.round(price / listing.area),
      status: 0,
      published: 1,
      private_listing: 1,
      location_circle_radius: radius,
    });
  }
  return listings;
}

export const isForRent = (category: number) => findCategory(category)?.is_rent === true && category <= 100;
