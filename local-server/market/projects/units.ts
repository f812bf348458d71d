/*
 * Turns the homes of all projects into stored listings. Homes are numbered consecutively from the
 * first id, project by project, and each is merged with the place, developer and pictures of its
 * project. An additional home in one project thus shifts the ids of all units after it, and with
 * them the dates, positions and first pictures that depend on the id.
 */
import { createRandom } from '../../random';
import type { StoredListing } from '../../records';
import { DAY } from '../people';
import type { Home } from './homes';
import { projects, type StoredProject } from './index';

function createUnitListing(
  project: StoredProject,
  home: Home,
  index: number,
  id: number,
  now: number,
): StoredListing {
  // Seeding with the id gives a unit the same age and offset on each run. The draws follow in a
  // fixed order: age, latitude, longitude.
  const random = createRandom(id);
  random.next();
  random.next();
  const { category, price, area, code, plans, beds, livings, wc, fl } = home;
  const { place, developer, cityId, imgs, title } = project;
  const created = now - random.integer(160, 220) * DAY;
  // The location adds the same 0.004 and -0.003 that createProject uses for icon markers, then up
  // to 0.0014 each way. Units of those projects therefore stay inside the outline, which reaches
  // 0.0015 from its middle.
  const { lat, lng } = place.position;
  // Rotate the project's pictures, so that its units start with different ones.
  const firstPicture = id % imgs.length;
  // Spreading false adds nothing, so plots have no room fields, and villas and plots have neither
  // fl nor lift.
  return {
    id,
    category,
    create_time: created,
    last_update: created + 5 * DAY,
    // Lists show units below newer listings, and the units of a project in the project's order.
    refresh: now - 150 * DAY - index * 60,
    has_img: 1,
    imgs: [...imgs.slice(firstPicture), ...imgs.slice(0, firstPicture)].slice(0, 6),
    status: 0,
    published: 1,
    premium: 0,
    special: 0,
    boosted: 0,
    price,
    area,
    meter_price: Math.round(price / area),
    ...(beds > 0 && { beds, livings, wc, age: 0, ketchen: 1, ac: 1, car_entrance: 1 }),
    ...(fl > 0 && { fl, lift: 1 }),
    water_availability: 1,
    electrical_availability: 1,
    street_width: 15,
    street_direction: (id % 8) + 1,
    city_id: cityId,
    direction_id: (place as { directionId?: number }).directionId ?? 0,
    district_id: place.id === cityId ? 0 : place.id,
    province_id: 0,
    location: {
      lat: Number((lat + 0.004 + random.between(-1, 1) * 0.0014).toFixed(6)),
      lng: Number((lng - 0.003 + random.between(-1, 1) * 0.0014).toFixed(6)),
    },
    user_id: developer.userId,
    user_type: 1,
    employee_user_id: 0,
    mgr_user_id: developer.userId,
    verified: 1,
    has_video: 0,
    unique_listing: 0,
    gh_id: 0,
    private_listing: 0,
    hide_contact_details: 0,
    has_extended_details: 0,
    daily_rentable: 0,
    bookable_unit: 1,
    bookable_unit_plans: plans,
    unit_code: code,
    project_id: project.id,
    content: `الوحدة ${code} في مشروع ${title}. البيع مباشرة من المطور.`,
    comments_enabled: true,
    biddable: 0,
    sov_campaign_id: 0,
  };
}

/** Creates a listing for every unit of every project. */
export const createUnitListings = (firstId: number, now: number): StoredListing[] =>
  projects
    .flatMap((project) => project.homes.map((home, index) => ({ project, home, index })))
    .map(({ project, home, index }, place) => createUnitListing(project, home, index, firstId + place, now));
