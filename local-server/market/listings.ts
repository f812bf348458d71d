import { createRandom, type Random } from '../random';
import type { Person, StoredListing } from '../records';
import {
  bookingCategories,
  categories,
  categoryMarkets,
  cityMarkets,
  directionPriceLevels,
  findCategory,
  lowestRents,
  smallCityMarket,
} from './categories';
import { DAY, getAdvertiserIds } from './people';
import { type CityPlace, cities, type DistrictPlace } from './places';
import { spreadListingsOnMap } from './spread';

const FIRST_ID = 5200001;
const allCategories = [...categories, ...bookingCategories];

// Rounds a price to a typical advertised price.
function roundPrice(price: number) {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(price)) - 1) / 2;
  return Math.max(50, Math.round(Math.round(price / step) * step));
}

const getPriceLevel = (city: CityPlace, district: DistrictPlace | undefined, random: Random) => {
  const cityLevel = (cityMarkets[city.id] ?? smallCityMarket).level;
  const directionLevel = directionPriceLevels[district?.directionId ?? 0] ?? 1;
  // Derive a fixed price level for each district from its id.
  const districtLevel = district ? 0.85 + ((district.id * 7919) % 100) / 333 : 1;
  return cityLevel * directionLevel * districtLevel * random.between(0.82, 1.2);
};

function pickCategory(random: Random) {
  let left = random.next() * 1000;
  for (const category of allCategories) {
    left -= categoryMarkets[category.id]?.share ?? 0;
    if (left < 0) return category;
  }
  return categories[0] ?? allCategories[0];
}

const countBedrooms = (area: number, random: Random) =>
  Math.max(1, Math.min(7, Math.round(area / 55 + random.between(-0.8, 0.8))));

// Generators of typical values for the fields of the listing forms.
const fieldValues: Record<string, (random: Random, area: number) => number> = {
  street_width: (random) => random.pick([10, 12, 15, 15, 20, 20, 25, 30, 36, 40, 60]),
  street_direction: (random) => random.integer(1, random.chance(0.1) ? 10 : 8),
  livings: (random, area) => Math.min(5, random.integer(1, area > 250 ? 3 : 2)),
  wc: (random, area) => Math.max(1, Math.min(5, Math.round(area / 80) + random.integer(0, 1))),
  fl: (random) => random.pick([1, 1, 2, 2, 3, 3, 4, 5, 7]),
  age: (random) => (random.chance(0.3) ? 0 : random.integer(1, random.chance(0.3) ? 30 : 12)),
  family: (random) => (random.chance(0.75) ? 1 : 0),
  type: (random) => random.pick([1, 1, 1, 2, 3]),
  apts: (random) => random.integer(4, 24),
  stores: (random) => random.integer(0, 6),
  rooms: (random) => random.integer(0, 5),
  wells: (random) => random.integer(1, 4),
  trees: (random) => random.integer(0, 10),
  water_availability: (random) => (random.chance(0.95) ? 1 : 0),
  electrical_availability: (random) => (random.chance(0.97) ? 1 : 0),
  drainage_availability: (random) => (random.chance(0.7) ? 1 : 0),
  ketchen: (random) => (random.chance(0.85) ? 1 : 0),
  car_entrance: (random) => (random.chance(0.7) ? 1 : 0),
  ac: (random) => (random.chance(0.65) ? 1 : 0),
  furnished: (random) => (random.chance(0.2) ? 1 : 0),
};
const randomFlag = (random: Random) => (random.chance(0.35) ? 1 : 0);
const separatelySetFields = new Set(['price', 'content', 'area', 'beds', 'meter_price', 'rent_period']);

// Categories that can also be rented by the day: lounges, furnished apartments and chalets.
const dailyRentCategories = new Set([13, 21, 23]);

interface ListingSeed {
  id: number;
  now: number;
  city: CityPlace;
  owners: Person[];
}

function createListing({ id, now, city, owners }: ListingSeed): StoredListing {
  const random = createRandom(id);
  random.next();
  random.next();
  const category = pickCategory(random) ?? categories[0];
  const market = categoryMarkets[category?.id ?? 1];
  if (!category || !market) throw new Error('The category has no prices');
  const isBooking = category.id > 100;
  const isDailyRent = isBooking || (dailyRentCategories.has(category.id) && id % 3 === 0);
  const district = city.districts.length ? random.pick(city.districts) : undefined;
  const { position, radius } = district ?? city;
  const owner = random.pick(owners);
  const area = Math.round(random.between(...market.area) * (random.chance(0.5) ? 0.7 : 1)) || 20;
  const estimatedValue = area * market.rate * getPriceLevel(city, district, random);
  // Add part of the estimated value to the lowest rent, so that cheap homes don't all cost the same.
  const price = roundPrice(Math.max(estimatedValue, (lowestRents[category.id] ?? 0) + estimatedValue / 4));
  const created = now - Math.floor(random.next() ** 2 * 240 * DAY);
  const isSale = !category.is_rent;
  // The forms for offices and land for rent ask for the price per meter.
  const isRentedByMeter = category.id === 14 || category.id === 15;
  const isMonthly = category.id === 21 || (category.is_rent && !isBooking && random.chance(0.06));
  const images = random.integer(5, market.rooms ? 20 : 8);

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
    meter_price: isSale || isRentedByMeter ? Math.round(price / area) : 0,
    city_id: city.id,
    direction_id: district?.directionId ?? 0,
    district_id: district?.id ?? 0,
    province_id: 0,
    location: {
      lat: Number((position.lat + random.between(-0.8, 0.8) * radius).toFixed(6)),
      lng: Number((position.lng + random.between(-0.8, 0.8) * radius).toFixed(6)),
    },
    ...getAdvertiserIds(owner),
    user_type: owner.user_type,
    verified: random.chance(0.6) ? 1 : 0,
    has_video: random.chance(0.12) ? 1 : 0,
    unique_listing: random.chance(0.05) ? 1 : 0,
    gh_id: category.id === 16 && random.chance(0.4) ? 70000 + (id % 9999) : 0,
    private_listing: 0,
    hide_contact_details: 0,
    has_extended_details: category.extended_fields.length && (random.chance(0.7) || isDailyRent) ? 1 : 0,
    daily_rentable: isDailyRent ? 1 : 0,
    bookable_unit: 0,
    project_id: 0,
    comments_enabled: true,
    biddable: isSale && random.chance(0.012) ? 1 : 0,
    sov_campaign_id: !isBooking && random.chance(0.015) ? id % 100000 : 0,
  };

  for (const field of category.fields) {
    if (separatelySetFields.has(field) || field.startsWith('price_') || field.startsWith('accept_')) continue;
    Object.assign(listing, { [field]: (fieldValues[field] ?? randomFlag)(random, area) });
  }
  if (market.rooms) listing.beds = countBedrooms(area, random);
  // Villas have at most two apartments.
  if (market.rooms && listing.apts) listing.apts %= 3;
  // Apartments in a villa are on floors 1 to 3.
  if (listing.apartment_in_villa && listing.fl) listing.fl = ((listing.fl - 1) % 3) + 1;
  if (category.is_rent && !isBooking) {
    listing.rent_period = isMonthly ? 2 : 3;
    const hasInstallments = !isMonthly && category.fields.includes('price_2_payments');
    if (hasInstallments && random.chance(0.7)) {
      listing.accept_semiannually = 1;
      listing.price_2_payments = roundPrice(price * 1.03);
      if (random.chance(0.6)) {
        listing.accept_quarterly = 1;
        listing.price_4_payments = roundPrice(price * 1.05);
        // The client offers monthly payments only together with quarterly payments.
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
  if (!seeker || !owner || !broker) throw new Error('The sample accounts are missing');
  const listings: StoredListing[] = [];
  let next = 0;
  for (const city of cities) {
    const size = (cityMarkets[city.id] ?? smallCityMarket).size;
    // Each city has its own advertisers.
    const count = Math.max(3, Math.round((others.length * size) / 26000));
    const owners = others.slice(next, next + count);
    if (owners.length < 3) owners.push(...others.slice(0, 3));
    next += count;
    for (const person of owners) person.city ||= city.id;
    for (let index = 0; index < size; index += 1) {
      listings.push(createListing({ id: FIRST_ID + listings.length, now, city, owners }));
    }
  }
  // Assign listings in Riyadh to the sample accounts. The owner also gets closed, daily-rent and quick-sale
  // ones.
  const riyadhListings = listings.filter(({ city_id }) => city_id === 21);
  const publishedListings = riyadhListings.filter(({ status, published }) => status === 0 && published === 1);
  const assignListings = (person: Person, assigned: StoredListing[]) => {
    for (const listing of assigned) {
      Object.assign(listing, getAdvertiserIds(person), { user_type: person.user_type });
    }
  };
  assignListings(broker, publishedListings.slice(0, 24));
  assignListings(owner, publishedListings.slice(24, 29));
  assignListings(owner, publishedListings.filter(({ daily_rentable }) => daily_rentable).slice(0, 3));
  assignListings(owner, publishedListings.filter(({ biddable }) => biddable).slice(0, 1));
  assignListings(
    owner,
    [1, 10].flatMap((status) => riyadhListings.filter((listing) => listing.status === status).slice(0, 2)),
  );
  spreadListingsOnMap(listings);
  return listings;
}

/** Creates private listings: villas, land and buildings in Riyadh that public searches don't return. */
export function createPrivateListings(firstId: number, owners: Person[], now: number): StoredListing[] {
  // Lowest prices in riyals, by category.
  const lowestPrices: Record<number, number> = { 2: 5000000, 3: 3000000, 7: 8000000 };
  const city = cities.find(({ id }) => id === 21);
  const listings: StoredListing[] = [];
  for (let seed = firstId; city && listings.length < 12; seed += 1) {
    const listing = createListing({ id: seed, now, city, owners });
    const lowestPrice = lowestPrices[listing.category];
    if (!lowestPrice) continue;
    const price = lowestPrice + roundPrice(listing.price);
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

export const isLongTermRental = (category: number) =>
  findCategory(category)?.is_rent === true && category <= 100;
