import type { StoredListing } from '../records';
import { findCategory } from './categories';

const YEARLY = 3;
// Drawn apart from the others, so they find their places first.
const FEATURED = 8;
// Where all the room is taken, prices may overlap by their edges.
const SHARES = [1, 0.85, 0.7];

// In degrees, the room of a price on the map as it opens. With its period it is longer.
const HEIGHT = 0.02;
const widthOf = ({ rent_period }: StoredListing) => (rent_period && rent_period !== YEARLY ? 0.095 : 0.055);

const areApart = (one: StoredListing, other: StoredListing, share: number) =>
  Math.abs(one.location.lat - other.location.lat) >= share * HEIGHT ||
  Math.abs(one.location.lng - other.location.lng) >= (share * (widthOf(one) + widthOf(other))) / 2;

function findRoom(candidates: StoredListing[]) {
  const found = new Set<StoredListing>();
  for (const share of SHARES) {
    for (const listing of candidates) {
      if ([...found].every((other) => areApart(listing, other, share))) found.add(listing);
    }
  }
  return found;
}

const isOpen = ({ status, published }: StoredListing) => status === 0 && published === 1;
const kindOf = ({ city_id, category }: StoredListing) =>
  `${city_id} ${category > 100} ${findCategory(category)?.is_rent}`;

/**
 * A map shows the freshest listings. Those that leave each other room get the freshest dates
 * of their city and kind, or the prices would cover one another.
 */
export function spreadFreshest(listings: readonly StoredListing[]) {
  const groups = new Map<string, StoredListing[]>();
  for (const listing of listings.filter(isOpen)) {
    const group = groups.get(kindOf(listing));
    if (group) group.push(listing);
    else groups.set(kindOf(listing), [listing]);
  }
  for (const group of groups.values()) {
    group.sort((one, other) => other.refresh - one.refresh);
    const dates = group.map(({ create_time, last_update, refresh }) => ({
      create_time,
      last_update,
      refresh,
    }));
    const featured = group.filter(({ premium }) => premium).slice(0, FEATURED);
    // From west to east more of them find room than in the order of their dates.
    const others = group.toSorted((one, other) => one.location.lng - other.location.lng);
    const spread = findRoom([...featured, ...others]);
    const rest = group.filter((listing) => !spread.has(listing));
    for (const [index, listing] of [...spread, ...rest].entries()) Object.assign(listing, dates[index]);
  }
}
