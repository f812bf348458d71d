import type { StoredListing } from '../records';
import { findCategory } from './categories';
import { projects } from './projects';
import { createSpots, type Grid, type Spot, saleGrid } from './spots';

const MONTHLY = 2;
// A search puts the freshest featured homes first: enough of them must be among those with room.
const FEATURED = 60;
// A home keeps a little of its own place, or the map would look like a chessboard.
const OWN_SHARE = 0.2;

// A project stands above the homes: with its name in the place of a price, or with a price that is
// twice as high.
const marks = {
  title_marker: { width: 0.01, height: 0.01, above: 0 },
  icon_marker: { width: 0.058, height: 0.026, above: 0.006 },
};
const isUnderProject = ({ location: { lat, lng } }: Spot) =>
  projects.some(({ location, marker_type }) => {
    const { width, height, above } = marks[marker_type as keyof typeof marks];
    return location && Math.abs(lng - location.lng) < width && Math.abs(lat - location.lat - above) < height;
  });

// Jeddah and Mecca hardly have room for all prices. Theirs stand as close as can be, under projects too.
const isNarrow = ({ district }: Spot) => [66, 94].includes(district.cityId);
const narrow = createSpots({ width: 0.0525, height: 0.0192 }).filter(isNarrow);
const elsewhere = (grid: Grid) => createSpots(grid).filter((spot) => !isNarrow(spot));

// As wide and high as the longest price on the map. It opens with homes for rent, and stands nearer
// when others are chosen. The longer prices for a month come last: they would cover the first ones.
const amongProjects = [...elsewhere(saleGrid).filter((spot) => !isUnderProject(spot)), ...narrow];
const forMonths = createSpots({ width: 0.1025, height: 0.0237 });
const spotsOf = {
  yearly: [...elsewhere({ width: 0.0645, height: 0.0245 }), ...narrow],
  sale: amongProjects,
  daily: amongProjects,
  monthly: forMonths,
  paidMonthly: forMonths,
};

function kindOf({ category, rent_period, price_12_payments }: StoredListing): keyof typeof spotsOf {
  if (category > 100) return 'daily';
  if (!findCategory(category)?.is_rent) return 'sale';
  if (rent_period === MONTHLY) return 'monthly';
  return price_12_payments ? 'paidMonthly' : 'yearly';
}

function settle(homes: StoredListing[], spots: Spot[]) {
  const featured = homes.filter(({ premium }) => premium).slice(0, FEATURED);
  const waiting = new Map<number, StoredListing[]>();
  for (const home of new Set([...featured, ...homes])) {
    const neighbours = waiting.get(home.district_id);
    if (neighbours) neighbours.push(home);
    else waiting.set(home.district_id, [home]);
  }
  const settled = new Set<StoredListing>();
  for (const { location, district } of spots) {
    const home = waiting.get(district.id)?.shift();
    if (!home) continue;
    const place = (side: 'lat' | 'lng') =>
      Number((location[side] + OWN_SHARE * (home.location[side] - district.position[side])).toFixed(6));
    home.location = { lat: place('lat'), lng: place('lng') };
    settled.add(home);
  }
  // As fresh as before among themselves: a list does not go from district to district.
  return homes.filter((home) => settled.has(home));
}

/**
 * A map shows the freshest listings. Some homes of each kind move to where their prices leave each
 * other room, within their districts, and get the freshest dates.
 */
export function spreadFreshest(listings: readonly StoredListing[]) {
  const open = listings
    .filter(({ status, published }) => status === 0 && published === 1)
    .sort((one, other) => other.refresh - one.refresh);
  const dates = open.map(({ create_time, last_update, refresh }) => ({ create_time, last_update, refresh }));
  const settled = Object.entries(spotsOf).flatMap(([kind, spots]) =>
    settle(
      open.filter((listing) => kindOf(listing) === kind),
      spots,
    ),
  );
  for (const [index, listing] of [...new Set([...settled, ...open])].entries()) {
    Object.assign(listing, dates[index]);
  }
}
