/*
 * Answers listing searches, counts, suggestions and place lookups, and computes listing fields
 * such as addresses and tour links. The find query chooses between service providers, project
 * units, projects and ordinary listings, and passes the last to findListings. That function hands
 * its own filter and price callback to searchListings, which lets stay prices take part in the
 * search. Place ids made by predict are the ones that details can read back.
 */
import type { Resolvers, SearchQueriesFindArgs } from '@/contract/generated/server';
import type { Context } from '../context';
import { cities, districts, findCity, findDistrict, formatPlaceNames, getBounds } from '../market/places';
import type { StoredListing } from '../records';
import { createConditionTest, createListingFilter, searchListings, sortListings } from '../search';
import { calculateStayPrice } from './dailyRent/calendar';
import { getReservedDays } from './dailyRent/reservations';
import { getDistrictPriceHistory } from './districts/prices';
import { createExtendedDetailsGetter } from './extendedDetails';
import { countInterestedUsers, findProjects, findProjectUnits } from './projects';
import { findServiceProviders } from './serviceProviders';

/**
 * In milliseconds, the unit in which findListings steps through the days of a stay.
 */
const DAY = 86400000;

/** Finds listings. A daily-rent search with dates filters and sorts by the price of the stay. */
export function findListings({ world }: Context, args: Partial<SearchQueriesFindArgs>) {
  const { availability, day_date, range_price } = args.daily_renting_filter ?? {};
  const from = day_date?.gte ?? undefined;
  const to = day_date?.lte ?? undefined;
  // Filled by fits while searchListings runs, then read by the price callback and by
  // addStayPrices. Without a valid stay it remains empty, so listings keep their normal price and
  // get no range_price from here.
  const prices = new Map<number, ReturnType<typeof calculateStayPrice>>();
  // Both dates are needed and the end must be later than the start. Otherwise fits checks
  // availability alone and ignores range_price.
  const isStay = from !== undefined && to !== undefined && to > from;
  const isPriceWanted = createConditionTest(range_price ?? {});
  const fits = (listing: StoredListing) => {
    if (availability?.eq && !listing.daily_rentable) return false;
    if (!isStay) return true;
    const reserved = getReservedDays(world, listing.id);
    // The end date is exclusive: a stay from day 1 to day 3 checks days 1 and 2, so a reservation
    // on day 3 doesn't matter. A day is found only if it has exactly the timestamp that the
    // reserved set holds.
    for (let day = from; day < to; day += DAY) if (reserved.has(day)) return false;
    const price = calculateStayPrice(world, listing, from, to);
    prices.set(listing.id, price);
    return isPriceWanted(price.discounted_price);
  };
  const result = searchListings(
    world.listings.values(),
    args,
    args.daily_renting_filter ? fits : undefined,
    ({ id, price }) => prices.get(id)?.discounted_price ?? price,
  );
  const addStayPrices = (listings: StoredListing[]) =>
    world.readListings(listings).map((listing) => {
      const price = prices.get(listing.id);
      if (!price) return listing;
      return { ...listing, range_price: price.discounted_price, original_range_price: price.total_price };
    });
  return {
    listings: addStayPrices(result.listings),
    featured: addStayPrices(result.featured),
    total: result.total,
    services: [],
  };
}

// Checks whether a word starts with the entered text. The Arabic article is optional.
const hasWordStartingWith = (text: string, prefix: string) =>
  [' ', ' ال'].some((start) => ` ${text}`.toLowerCase().includes(start + prefix.trim().toLowerCase()));

function getPlaceBounds(place_id: string) {
  // Reads ids such as "city-21". Any kind other than "city" is looked up among the districts, and
  // an id without a number part matches nothing, which gives null.
  const [kind, id] = place_id.split('-');
  const place = (kind === 'city' ? cities : districts).find((place) => place.id === Number(id));
  if (!place) return null;
  const { northEast, southWest } = getBounds([place]);
  return { northeast: northEast, southwest: southWest };
}

// Sample tours are stored as paths. Add this server's current origin.
const resolveTourLink = (
  { virtual_tour_link: link }: { virtual_tour_link?: string | null },
  _: unknown,
  { origin }: Context,
) => (link?.startsWith('tours/') ? `${origin}/site/${link}` : (link ?? null));

interface PlaceIds {
  city_id?: number | null;
  district_id?: number | null;
}

const resolveAddress = ({ city_id, district_id }: PlaceIds, _: unknown, { language }: Context) =>
  formatPlaceNames([findCity(city_id), findDistrict(district_id)], language);

export const search: Resolvers = {
  SearchQueries: {
    find: (_, args, context) => {
      // The branches below are tried in order and the first filter present wins. These defaults
      // fill the fields that the chosen branch doesn't set.
      const nothing = { listings: [], featured: [], total: 0, services: [] };
      if (args.status) return { ...nothing, services: findServiceProviders(args.polygon) };
      if (args.bookable_unit_filter) return { ...nothing, ...findProjectUnits(context, args) };
      if (args.bookable_project_filter) return { ...nothing, projects: findProjects(args) };
      return findListings(context, args);
    },
    count: (_, { where, polygon }, { world }) => {
      const fits = createListingFilter(where, polygon);
      let count = 0;
      for (const listing of world.listings.values()) if (fits(listing)) count += 1;
      return count;
    },
    related: (_, { id, size }, { world }) => {
      // For an unknown id the origin is undefined. The category comparison then fails before
      // origin.city_id is read, so the result is empty instead of an error.
      const origin = world.listings.get(id ?? 0);
      const isInSameDistrict = (listing: StoredListing) => listing.district_id === origin?.district_id;
      const others = [...world.listings.values()].filter(
        (listing) =>
          listing.id !== origin?.id &&
          listing.category === origin?.category &&
          listing.city_id === origin.city_id &&
          listing.status === 0 &&
          listing.published === 1 &&
          !listing.private_listing,
      );
      // Sorting has to come before the split by district: filter keeps the order, so both groups
      // stay nearest first. Listings in other districts appear only if the origin's own district
      // can't fill the requested size.
      const sorted = sortListings(others, { distance: 'asc' }, origin?.location);
      const listings = [
        ...sorted.filter(isInSameDistrict),
        ...sorted.filter((listing) => !isInSameDistrict(listing)),
      ].slice(0, size ?? 5);
      // The total counts the listings returned here, at most size or 5, and not all the matches.
      return { listings: world.readListings(listings), featured: [], total: listings.length, services: [] };
    },
    feed: (_, { device_id, from, size }, { world }) => {
      // The first four characters of the device id, read as hexadecimal, give each device a
      // repeatable selection; unreadable ones count as 0. "000a" gives seed 13, and listing 58 is
      // then selected, because 58 * 13 = 754 leaves a remainder of 1.
      const tasteSeed = 3 + (Number.parseInt(device_id.slice(0, 4), 16) || 0);
      const liked = [...world.listings.values()].filter(({ id }) => (id * tasteSeed) % 251 < 3);
      const { listings, total } = searchListings(liked, { from, size });
      return { listings: world.readListings(listings), total };
    },
    stats: (_, query, { world }) => getDistrictPriceHistory(world, query, { months: 6, periods: 6 }),
    predict: (_, { prefix }, { language }) => {
      // A blank prefix would match every place, because hasWordStartingWith would then look for
      // just a space.
      if (!prefix.trim()) return [];
      // Cities are listed before districts, so they take the eight places first. District
      // suggestions carry their city, which is added to the description.
      const places = [
        ...cities.map((place) => ({ place, kind: 'city', city: undefined })),
        ...districts.map((place) => ({
          place,
          kind: 'district',
          city: cities.find(({ id }) => id === place.cityId),
        })),
      ].filter(({ place }) => hasWordStartingWith(place.ar, prefix) || hasWordStartingWith(place.en, prefix));
      return places.slice(0, 8).map(({ place, kind, city }) => ({
        place_id: `${kind}-${place.id}`,
        description: formatPlaceNames([place, city], language),
      }));
    },
    details: (_, { place_id }) => getPlaceBounds(place_id),
  },
  ElasticListing: {
    address: resolveAddress,
    bookable_unit_interested_users_count: ({ id, bookable_unit }, _, { world }) =>
      bookable_unit ? countInterestedUsers(world, id) : null,
    virtual_tour_link: resolveTourLink,
    extended_details: ({ id }, _, { world }) => createExtendedDetailsGetter(world)(id),
  },
  MFullListing: { address: resolveAddress },
  PrivateListing: { address: resolveAddress, virtual_tour_link: resolveTourLink },
  Listing: {
    address: resolveAddress,
    virtual_tour_link: resolveTourLink,
    extended_details: ({ id }, _, { world }) => createExtendedDetailsGetter(world)(id),
  },
};
