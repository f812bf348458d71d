import type {
  Condition,
  LocationInput,
  Maybe,
  Point,
  SearchQueriesFindArgs,
  SortInput,
  WhereInput,
} from '@/contract/generated/server';
import { findCategory, getCategoryIdsOfGroup } from './market/categories';
import { findCity, findDistrict, getDistanceKm } from './market/places';
import type { StoredListing } from './records';

type Test = (listing: StoredListing) => boolean;

const isGiven = <Value>(value: Maybe<Value> | undefined): value is Value =>
  value !== undefined && value !== null;

export function createConditionTest({ eq, gte, lte, inar }: Condition): (value: number) => boolean {
  const allowed = isGiven(inar) ? new Set(inar) : undefined;
  return (value) => {
    if (eq === true && value === 0) return false;
    if (eq === false && value !== 0) return false;
    if (typeof eq === 'number' && value !== eq) return false;
    if (isGiven(gte) && value < gte) return false;
    if (isGiven(lte) && value > lte) return false;
    return !allowed || allowed.has(value);
  };
}

// Search fields that listings don't store. Each is computed from the advertiser.
const advertiserTests: Record<string, Test> = {
  verified_owner: ({ verified, user_type }) => verified === 1 && user_type === 0,
  unverified_owner: ({ verified, user_type }) => verified !== 1 && user_type === 0,
  direct_from_owners: ({ user_type }) => user_type === 0,
};

function createFieldTest(field: string, condition: Condition): Test {
  const isGroup = field === 'category' && Number(condition.eq) < 0;
  const fits = createConditionTest(
    isGroup ? { inar: getCategoryIdsOfGroup(Number(condition.eq)) } : condition,
  );
  const advertiserTest = advertiserTests[field];
  if (advertiserTest) return (listing) => fits(advertiserTest(listing) ? 1 : 0);
  // A user's listings include those they manage for an office.
  if (field === 'user_id') {
    return ({ user_id, employee_user_id }) => fits(user_id) || fits(employee_user_id ?? 0);
  }
  const key = (field === '_id' ? 'id' : field) as keyof StoredListing;
  return (listing) => fits(Number(listing[key] ?? 0));
}

const normalizeArabic = (text: string) =>
  text
    .toLowerCase()
    .replace(/[\u064b-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي');

function createKeywordTest(keyword: string): Test {
  const words = normalizeArabic(keyword).split(/\s+/).filter(Boolean);
  // Caches the searchable text per category and place, which thousands of listings share.
  const textByPlace = new Map<string, string>();
  return (listing) => {
    const key = `${listing.category}/${listing.district_id}/${listing.city_id}`;
    let text = textByPlace.get(key);
    if (text === undefined) {
      const places = [
        findCategory(listing.category),
        findDistrict(listing.district_id),
        findCity(listing.city_id),
      ];
      text = normalizeArabic(places.map((place) => (place ? `${place.ar} ${place.en}` : '')).join(' '));
      textByPlace.set(key, text);
    }
    const listingText = `${listing.id} ${listing.content ? normalizeArabic(listing.content) : ''}`;
    return words.every((word) => text.includes(word) || listingText.includes(word));
  };
}

export function createPolygonTest(
  polygon: readonly LocationInput[],
): (place: { location: Point }) => boolean {
  const lats = polygon.map(({ lat }) => lat);
  const lngs = polygon.map(({ lng }) => lng);
  const [south, north] = [Math.min(...lats), Math.max(...lats)];
  const [west, east] = [Math.min(...lngs), Math.max(...lngs)];
  return ({ location: { lat, lng } }) => {
    if (lat < south || lat > north || lng < west || lng > east) return false;
    let isInside = false;
    let previous = polygon[polygon.length - 1];
    for (const corner of polygon) {
      if (!previous) break;
      const crosses = corner.lat > lat !== previous.lat > lat;
      const crossingLng =
        ((previous.lng - corner.lng) * (lat - corner.lat)) / (previous.lat - corner.lat) + corner.lng;
      if (crosses && lng < crossingLng) isInside = !isInside;
      previous = corner;
    }
    return isInside;
  };
}

export function createListingFilter(
  where: Maybe<WhereInput> | undefined,
  polygon?: Maybe<LocationInput[]>,
): Test {
  const { keyword, ...conditions } = where ?? {};
  const tests = Object.entries(conditions).flatMap(([field, condition]) =>
    condition ? [createFieldTest(field, condition)] : [],
  );
  if (!conditions.status) tests.push(({ status }) => status === 0);
  if (!conditions.published) tests.push(({ published }) => published === 1);
  tests.push(({ private_listing }) => !private_listing);
  if (polygon?.length) tests.push(createPolygonTest(polygon));
  if (keyword?.trim()) tests.push(createKeywordTest(keyword));
  return (listing) => tests.every((test) => test(listing));
}

const getListingPrice = ({ price }: StoredListing) => price;

export function sortListings(
  listings: StoredListing[],
  sort?: Maybe<SortInput>,
  from?: Maybe<Point>,
  priceOf = getListingPrice,
) {
  const [field, order] = Object.entries(sort ?? {})[0] ?? ['refresh', 'desc'];
  const sign = order === 'asc' ? 1 : -1;
  const ranks: Record<string, (listing: StoredListing) => number> = {
    distance: ({ location }) => (from ? getDistanceKm(location, from) : 0),
    price: priceOf,
  };
  const rank = ranks[field] ?? ((listing) => Number(listing[field as keyof StoredListing] ?? 0));
  return listings
    .map((listing) => ({ listing, value: rank(listing) }))
    .sort((first, second) => sign * (first.value - second.value) || second.listing.id - first.listing.id)
    .map(({ listing }) => listing);
}

const MAX_FEATURED = 4;

/** Filters, sorts and paginates listings. `matchesOther` adds a condition that needs other data. */
export function searchListings(
  allListings: Iterable<StoredListing>,
  args: Partial<SearchQueriesFindArgs>,
  matchesOther: Test = () => true,
  priceOf = getListingPrice,
) {
  const { where, polygon, sort, my_location, premium, sov_listings } = args;
  const from = Math.max(0, args.from ?? 0);
  const size = Math.max(0, Math.min(args.size ?? 50, 200));
  const fits = createListingFilter(where, polygon);
  const matches: StoredListing[] = [];
  for (const listing of allListings) if (fits(listing) && matchesOther(listing)) matches.push(listing);
  const sorted = sortListings(matches, sort, my_location, priceOf);
  if (sov_listings) {
    const { city_id, listing_category } = sov_listings;
    // Newest campaign first.
    const promoted = sorted
      .filter(
        (listing) =>
          listing.sov_campaign_id &&
          (!city_id || listing.city_id === city_id) &&
          (!listing_category || listing.category === listing_category),
      )
      .sort((first, second) => (second.sov_campaign_id ?? 0) - (first.sov_campaign_id ?? 0));
    return { listings: promoted.slice(from, from + size), featured: [], total: promoted.length };
  }
  // Only map searches (with a polygon) separate featured listings. Other lists must contain every match.
  const hasFeatured = premium && polygon?.length;
  const featured = hasFeatured ? sorted.filter((listing) => listing.premium).slice(0, MAX_FEATURED) : [];
  const regular = featured.length ? sorted.filter((listing) => !featured.includes(listing)) : sorted;
  // The client's offset also counts the featured rows.
  const start = Math.max(0, from - featured.length);
  return { listings: regular.slice(start, start + size), featured, total: matches.length };
}
