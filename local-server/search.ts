import type {
  Condition,
  LocationInput,
  Maybe,
  Point,
  SearchQueriesFindArgs,
  SortInput,
  WhereInput,
} from '@/contract/generated/server';
import { findCategory, idsOfGroup } from './market/categories';
import { distanceKm, findCity, findDistrict } from './market/places';
import type { StoredListing } from './records';

type Test = (listing: StoredListing) => boolean;

const given = <Value>(value: Maybe<Value> | undefined): value is Value =>
  value !== undefined && value !== null;

export function conditionTest({ eq, gte, lte, inar }: Condition): (value: number) => boolean {
  const allowed = given(inar) ? new Set(inar) : undefined;
  return (value) => {
    if (eq === true && value === 0) return false;
    if (eq === false && value !== 0) return false;
    if (typeof eq === 'number' && value !== eq) return false;
    if (given(gte) && value < gte) return false;
    if (given(lte) && value > lte) return false;
    return !allowed || allowed.has(value);
  };
}

// These do not stand in a listing: they say who offers it, and how well it is known.
const sources: Record<string, Test> = {
  verified_owner: ({ verified, user_type }) => verified === 1 && user_type === 0,
  unverified_owner: ({ verified, user_type }) => verified !== 1 && user_type === 0,
  direct_from_owners: ({ user_type }) => user_type === 0,
};

function fieldTest(field: string, condition: Condition): Test {
  const isGroup = field === 'category' && Number(condition.eq) < 0;
  const fits = conditionTest(isGroup ? { inar: idsOfGroup(Number(condition.eq)) } : condition);
  const source = sources[field];
  if (source) return (listing) => fits(source(listing) ? 1 : 0);
  // Somebody's are also those that they look after for an office.
  if (field === 'user_id') {
    return ({ user_id, employee_user_id }) => fits(user_id) || fits(employee_user_id ?? 0);
  }
  const key = (field === '_id' ? 'id' : field) as keyof StoredListing;
  return (listing) => fits(Number(listing[key] ?? 0));
}

const normalized = (text: string) =>
  text
    .toLowerCase()
    .replace(/[\u064b-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي');

function keywordTest(keyword: string): Test {
  const words = normalized(keyword).split(/\s+/).filter(Boolean);
  // Thousands of listings share a category and a place.
  const known = new Map<string, string>();
  return (listing) => {
    const key = `${listing.category}/${listing.district_id}/${listing.city_id}`;
    let text = known.get(key);
    if (text === undefined) {
      const places = [
        findCategory(listing.category),
        findDistrict(listing.district_id),
        findCity(listing.city_id),
      ];
      text = normalized(places.map((place) => (place ? `${place.ar} ${place.en}` : '')).join(' '));
      known.set(key, text);
    }
    const own = `${listing.id} ${listing.content ? normalized(listing.content) : ''}`;
    return words.every((word) => text.includes(word) || own.includes(word));
  };
}

export function polygonTest(polygon: readonly LocationInput[]): (place: { location: Point }) => boolean {
  const lats = polygon.map(({ lat }) => lat);
  const lngs = polygon.map(({ lng }) => lng);
  const [south, north] = [Math.min(...lats), Math.max(...lats)];
  const [west, east] = [Math.min(...lngs), Math.max(...lngs)];
  return ({ location: { lat, lng } }) => {
    if (lat < south || lat > north || lng < west || lng > east) return false;
    let isInside = false;
    let before = polygon[polygon.length - 1];
    for (const corner of polygon) {
      if (!before) break;
      const crosses = corner.lat > lat !== before.lat > lat;
      const at = ((before.lng - corner.lng) * (lat - corner.lat)) / (before.lat - corner.lat) + corner.lng;
      if (crosses && lng < at) isInside = !isInside;
      before = corner;
    }
    return isInside;
  };
}

export function createFilter(where: Maybe<WhereInput> | undefined, polygon?: Maybe<LocationInput[]>): Test {
  const { keyword, ...conditions } = where ?? {};
  const tests = Object.entries(conditions).flatMap(([field, condition]) =>
    condition ? [fieldTest(field, condition)] : [],
  );
  if (!conditions.status) tests.push(({ status }) => status === 0);
  if (!conditions.published) tests.push(({ published }) => published === 1);
  tests.push(({ private_listing }) => !private_listing);
  if (polygon?.length) tests.push(polygonTest(polygon));
  if (keyword?.trim()) tests.push(keywordTest(keyword));
  return (listing) => tests.every((test) => test(listing));
}

const ownPrice = ({ price }: StoredListing) => price;

export function sortListings(
  listings: StoredListing[],
  sort?: Maybe<SortInput>,
  from?: Maybe<Point>,
  priceOf = ownPrice,
) {
  const [field, order] = Object.entries(sort ?? {})[0] ?? ['refresh', 'desc'];
  const sign = order === 'asc' ? 1 : -1;
  const ranks: Record<string, (listing: StoredListing) => number> = {
    distance: ({ location }) => (from ? distanceKm(location, from) : 0),
    price: priceOf,
  };
  const rank = ranks[field] ?? ((listing) => Number(listing[field as keyof StoredListing] ?? 0));
  return listings
    .map((listing) => ({ listing, value: rank(listing) }))
    .sort((first, second) => sign * (first.value - second.value) || second.listing.id - first.listing.id)
    .map(({ listing }) => listing);
}

const FEATURED = 4;

/** The parts of a search that need nothing but the listings themselves. */
export function search(
  all: Iterable<StoredListing>,
  args: Partial<SearchQueriesFindArgs>,
  also: Test = () => true,
  priceOf = ownPrice,
) {
  const { where, polygon, sort, my_location, premium, sov_listings } = args;
  const from = Math.max(0, args.from ?? 0);
  const size = Math.max(0, Math.min(args.size ?? 50, 200));
  const fits = createFilter(where, polygon);
  const matches: StoredListing[] = [];
  for (const listing of all) if (fits(listing) && also(listing)) matches.push(listing);
  const sorted = sortListings(matches, sort, my_location, priceOf);
  if (sov_listings) {
    const { city_id, listing_category } = sov_listings;
    // The latest campaign leads.
    const promoted = sorted
      .filter(
        (listing) =>
          listing.sov_campaign_id &&
          (!city_id || listing.city_id === city_id) &&
          (!listing_category || listing.category === listing_category),
      )
      .sort((one, other) => (other.sov_campaign_id ?? 0) - (one.sov_campaign_id ?? 0));
    return { listings: promoted.slice(from, from + size), featured: [], total: promoted.length };
  }
  // They stand out on a map. A list of all matches shows none apart, and must miss none.
  const hasFeatured = premium && polygon?.length;
  const featured = hasFeatured ? sorted.filter((listing) => listing.premium).slice(0, FEATURED) : [];
  const rest = featured.length ? sorted.filter((listing) => !featured.includes(listing)) : sorted;
  // Whoever asks for the next page has counted the featured rows, too.
  const start = Math.max(0, from - featured.length);
  return { listings: rest.slice(start, start + size), featured, total: matches.length };
}
