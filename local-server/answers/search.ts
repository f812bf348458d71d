/*
 * Answers the search queries: listings, counts, related listings, a feed, price statistics and
 * place suggestions. A general search is routed by its arguments to service providers, units,
 * projects or listings. For a daily-rent stay, the listing filter also works out the price of the
 * stay and leaves it in a map, which sorting and the final output read afterwards. Suggested
 * places carry an id that the details query turns back into map bounds.
 */
import type { Resolvers, SearchQueriesFindArgs } from '@/contract/generated/server';
import type { Context } from '../context';
import { boundsAround, cities, districts, findCity, findDistrict, namesOf } from '../market/places';
import type { StoredListing } from '../records';
import { conditionTest, createFilter, search as searchListings, sortListings } from '../search';
import { priceOfStay } from './dailyRent/calendar';
import { reservedDays } from './dailyRent/reservations';
import { priceHistory } from './districts/prices';
import { extendedDetails } from './listingData';
import { findProjects, findUnits, interestedIn } from './projects';
import { serviceProviders } from './serviceProviders';

/**
 * In milliseconds. The days of a stay are stepped through in this unit, so they must fall on the
 * same values as the reserved days.
 */
const DAY = 86400000;

/** Finds listings; a daily-rent search for certain days compares and names the price of that stay. */
export function find({ world }: Context, args: Partial<SearchQueriesFindArgs>) {
  const { availability, day_date, range_price } = args.daily_renting_filter ?? {};
  const from = day_date?.gte ?? undefined;
  const to = day_date?.lte ?? undefined;
  // Filled by the filter below while the search runs, and empty when no stay is asked for. It may
  // also hold listings that the price range then rejected, which does no harm, as only found
  // listings are looked up.
  const prices = new Map<number, ReturnType<typeof priceOfStay>>();
  // Both ends are needed, and the end must come later. Otherwise a daily-rent filter checks only
  // whether the listing can be rented by the day, and the price range is not applied.
  const isStay = from !== undefined && to !== undefined && to > from;
  const isWanted = conditionTest(range_price ?? {});
  const fits = (listing: StoredListing) => {
    if (availability?.eq && !listing.daily_rentable) return false;
    if (!isStay) return true;
    const reserved = reservedDays(world, listing.id);
    // The end day is left out, as the guest leaves then: a stay from the 3rd to the 5th needs the
    // 3rd and the 4th free, and may end on a day that is reserved.
    for (let day = from; day < to; day += DAY) if (reserved.has(day)) return false;
    const price = priceOfStay(world, listing, from, to);
    prices.set(listing.id, price);
    return isWanted(price.discounted_price);
  };
  const found = searchListings(
    world.listings.values(),
    args,
    args.daily_renting_filter ? fits : undefined,
    ({ id, price }) => prices.get(id)?.discounted_price ?? price,
  );
  const priced = (listings: StoredListing[]) =>
    world.readListings(listings).map((listing) => {
      // The stay price goes into a copy, so that it does not remain on a listing that later
      // searches read with other dates.
      const price = prices.get(listing.id);
      if (!price) return listing;
      return { ...listing, range_price: price.discounted_price, original_range_price: price.total_price };
    });
  return {
    listings: priced(found.listings),
    featured: priced(found.featured),
    total: found.total,
    services: [],
  };
}

// Any word may begin with what is typed, its Arabic article left out.
const matches = (text: string, prefix: string) =>
  [' ', ' ال'].some((start) => ` ${text}`.toLowerCase().includes(start + prefix.trim().toLowerCase()));

/**
 * Reads ids of the form "city-21". A kind other than "city" is looked up among the districts, and
 * an id without a number becomes NaN, which equals no place and gives null.
 */
function placeBounds(place_id: string) {
  const [kind, id] = place_id.split('-');
  const place = (kind === 'city' ? cities : districts).find((one) => one.id === Number(id));
  if (!place) return null;
  const { northEast, southWest } = boundsAround([place]);
  return { northeast: northEast, southwest: southWest };
}

// Sample tours are pages of this server, whatever address it has today.
const tourLink = (
  { virtual_tour_link: link }: { virtual_tour_link?: string | null },
  _: unknown,
  { origin }: Context,
) => (link?.startsWith('tours/') ? `${origin}/site/${link}` : (link ?? null));

interface Placed {
  city_id?: number | null;
  district_id?: number | null;
}

const address = ({ city_id, district_id }: Placed, _: unknown, { language }: Context) =>
  namesOf([findCity(city_id), findDistrict(district_id)], language);

export const search: Resolvers = {
  SearchQueries: {
    find: (_, args, context) => {
      const nothing = { listings: [], featured: [], total: 0, services: [] };
      // The order of these checks decides when several filters are sent: status wins over units,
      // and units over projects. Each branch fills in only its own fields over the empty result.
      if (args.status) return { ...nothing, services: serviceProviders(args.polygon) };
      if (args.bookable_unit_filter) return { ...nothing, ...findUnits(context, args) };
      if (args.bookable_project_filter) return { ...nothing, projects: findProjects(args) };
      return find(context, args);
    },
    count: (_, { where, polygon }, { world }) => {
      const fits = createFilter(where, polygon);
      let count = 0;
      for (const listing of world.listings.values()) if (fits(listing)) count += 1;
      return count;
    },
    related: (_, { id, size }, { world }) => {
      // For an unknown id this is undefined. The category comparison below then fails for each
      // listing that has a category, so none of those is offered as related.
      const asked = world.listings.get(id ?? 0);
      const place = (listing: StoredListing) => listing.district_id === asked?.district_id;
      const others = [...world.listings.values()].filter(
        (listing) =>
          listing.id !== asked?.id &&
          listing.category === asked?.category &&
          listing.city_id === asked.city_id &&
          listing.status === 0 &&
          listing.published === 1 &&
          !listing.private_listing,
      );
      const sorted = sortListings(others, { distance: 'asc' }, asked?.location);
      // Both halves keep the order by distance, so listings of the same district come first,
      // nearest first, and the rest of the city fills the remaining places.
      const listings = [...sorted.filter(place), ...sorted.filter((one) => !place(one))].slice(0, size ?? 5);
      return { listings: world.readListings(listings), featured: [], total: listings.length, services: [] };
    },
    feed: (_, { device_id, from, size }, { world }) => {
      // The first four hexadecimal digits of the device id select the listings, so a device gets
      // the same choice on each page. With "0001" the factor is 4, and listing 63 is liked because
      // 252 % 251 is 1. Digits that can't be read count as 0, which gives 3.
      const taste = 3 + (Number.parseInt(device_id.slice(0, 4), 16) || 0);
      const liked = [...world.listings.values()].filter(({ id }) => (id * taste) % 251 < 3);
      const { listings, total } = searchListings(liked, { from, size });
      return { listings: world.readListings(listings), total };
    },
    stats: (_, asked, { world }) => priceHistory(world, asked, { months: 6, periods: 6 }),
    predict: (_, { prefix }, { language }) => {
      // A blank prefix would match each name, because the names are searched with a space in
      // front.
      if (!prefix.trim()) return [];
      const found = [
        ...cities.map((place) => ({ place, kind: 'city', city: undefined })),
        ...districts.map((place) => ({
          place,
          kind: 'district',
          city: cities.find(({ id }) => id === place.cityId),
        })),
      ].filter(({ place }) => matches(place.ar, prefix) || matches(place.en, prefix));
      // Cities stand before districts in the list, so they are the last to be cut off by the limit
      // of eight.
      return found.slice(0, 8).map(({ place, kind, city }) => ({
        place_id: `${kind}-${place.id}`,
        description: namesOf([place, city], language),
      }));
    },
    details: (_, { place_id }) => placeBounds(place_id),
  },
  ElasticListing: {
    address,
    bookable_unit_interested_users_count: ({ id, bookable_unit }, _, { world }) =>
      bookable_unit ? interestedIn(world, id) : null,
    virtual_tour_link: tourLink,
    extended_details: ({ id }, _, { world }) => extendedDetails(world)(id),
  },
  MFullListing: { address },
  PrivateListing: { address, virtual_tour_link: tourLink },
  Listing: {
    address,
    virtual_tour_link: tourLink,
    extended_details: ({ id }, _, { world }) => extendedDetails(world)(id),
  },
};
