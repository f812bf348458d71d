import type { StoredListing } from '../records';
import { findCategory } from './categories';
import { projects } from './projects';
import { createGridSpots, type Grid, type GridSpot, saleGrid } from './spots';

const MONTHLY = 2;
// Number of featured homes that get a position first, because searches return featured homes first.
const FEATURED_HOMES = 60;
// Share of a home's original offset that is kept, so that the map doesn't look like a grid.
const OFFSET_SHARE = 0.2;

// The area that a project's marker covers, in degrees. Homes below the marker would be hidden.
const markerAreas = {
  title_marker: { width: 0.01, height: 0.01, above: 0 },
  icon_marker: { width: 0.058, height: 0.026, above: 0.006 },
};
const isUnderProject = ({ location: { lat, lng } }: GridSpot) =>
  projects.some(({ location, marker_type }) => {
    const { width, height, above } = markerAreas[marker_type as keyof typeof markerAreas];
    return location && Math.abs(lng - location.lng) < width && Math.abs(lat - location.lat - above) < height;
  });

// Jeddah and Mecca have little space, so prices are placed closer there, even under project markers.
const isInDenseCity = ({ district }: GridSpot) => [66, 94].includes(district.cityId);
const denseSpots = createGridSpots({ width: 0.0525, height: 0.0192 }).filter(isInDenseCity);
const createSparseSpots = (grid: Grid) => createGridSpots(grid).filter((spot) => !isInDenseCity(spot));

const saleSpots = [...createSparseSpots(saleGrid).filter((spot) => !isUnderProject(spot)), ...denseSpots];
const monthlySpots = createGridSpots({ width: 0.1025, height: 0.0237 });
// Positions by kind of price. Each grid fits the length of its prices and the zoom at which the map shows
// them. Monthly prices are the longest. They come last, because the map would otherwise show them over the
// others.
const spotsByPrice = {
  yearly: [...createSparseSpots({ width: 0.0645, height: 0.0245 }), ...denseSpots],
  sale: saleSpots,
  daily: saleSpots,
  monthly: monthlySpots,
  paidMonthly: monthlySpots,
};

function getPriceKind({
  category,
  rent_period,
  price_12_payments,
}: StoredListing): keyof typeof spotsByPrice {
  if (category > 100) return 'daily';
  if (!findCategory(category)?.is_rent) return 'sale';
  if (rent_period === MONTHLY) return 'monthly';
  return price_12_payments ? 'paidMonthly' : 'yearly';
}

function placeHomes(homes: StoredListing[], spots: GridSpot[]) {
  const featured = homes.filter(({ premium }) => premium).slice(0, FEATURED_HOMES);
  const homesByDistrict = new Map<number, StoredListing[]>();
  for (const home of new Set([...featured, ...homes])) {
    const neighbours = homesByDistrict.get(home.district_id);
    if (neighbours) neighbours.push(home);
    else homesByDistrict.set(home.district_id, [home]);
  }
  const placedHomes = new Set<StoredListing>();
  for (const { location, district } of spots) {
    const home = homesByDistrict.get(district.id)?.shift();
    if (!home) continue;
    const place = (side: 'lat' | 'lng') =>
      Number((location[side] + OFFSET_SHARE * (home.location[side] - district.position[side])).toFixed(6));
    home.location = { lat: place('lat'), lng: place('lng') };
    placedHomes.add(home);
  }
  // Keep the original order, so that lists don't group the homes by district.
  return homes.filter((home) => placedHomes.has(home));
}

/**
 * Moves some homes of each kind within their districts, so that their prices don't overlap on the map, and
 * gives them the newest dates. The map shows the newest listings.
 */
export function spreadListingsOnMap(listings: readonly StoredListing[]) {
  const publishedListings = listings
    .filter(({ status, published }) => status === 0 && published === 1)
    .sort((first, second) => second.refresh - first.refresh);
  const dates = publishedListings.map(({ create_time, last_update, refresh }) => ({
    create_time,
    last_update,
    refresh,
  }));
  const placedHomes = Object.entries(spotsByPrice).flatMap(([kind, spots]) =>
    placeHomes(
      publishedListings.filter((listing) => getPriceKind(listing) === kind),
      spots,
    ),
  );
  for (const [index, listing] of [...new Set([...placedHomes, ...publishedListings])].entries()) {
    Object.assign(listing, dates[index]);
  }
}
