/*
 * Builds all projects once, when the module loads, and offers a lookup by id. The large cities are
 * ranked by market size, each gets a number of plots, and each plot becomes a project with homes,
 * prices, pictures and texts. Two numbers steer the result: the id seeds the random source and
 * picks the mix of homes, while the position among all plots selects the name, developer, status
 * and marker type. Inserting or reordering plots therefore changes the projects that come after
 * them.
 */
import type { Point, RealEstateProjectDetails, RealEstatesProject } from '@/contract/generated/server';
import { createRandom, type Random } from '../../random';
import { cityMarkets } from '../categories';
import { type CityPlace, cities, type Place } from '../places';
import { saleGrid, snapToGrid } from '../spots';
import { type Developer, findDeveloperOfProject } from './developers';
import { pickProjectFeatures } from './features';
import { APARTMENT, createHomes, FLOOR, type Home, LAND, VILLA } from './homes';
import { findLandmarksNear } from './landmarks';
import { projectNames } from './names';

/** A project with additional fields that are never sent to clients. */
export type StoredProject = RealEstatesProject &
  RealEstateProjectDetails & {
    price_from: number;
    listing_categories: number[];
    cityId: number;
    place: Place;
    developer: Developer;
    homes: Home[];
  };

const colors = ['#775400', '#262758', null, '#1d5c4d'];
const UNITS_OF_FIRST_PROJECT = 124;
/** Maximum number of projects per city. */
const MAX_PROJECTS_PER_CITY = 12;

/**
 * The corners run from south-west over north-west and north-east to south-east, and the first one
 * isn't repeated at the end. With the default half, the square is 0.003 degrees high, about 330 m.
 */
const createOutline = ({ lat, lng }: Point, half = 0.0015): Point[] => [
  { lat: lat - half, lng: lng - half },
  { lat: lat + half, lng: lng - half },
  { lat: lat + half, lng: lng + half },
  { lat: lat - half, lng: lng + half },
];

/**
 * The id decides the mix, except for the first project, which gets exactly 124 flats. Ids
 * divisible by 3 have flats only; the others have villas, with floors and land added by further
 * remainders. Project 5 gets villas and floors, because 5 % 3 is 2, 5 % 4 is 1 and 5 % 7 is 5.
 */
function createProjectHomes(random: Random, id: number, isFirst: boolean, priceLevel: number) {
  const createSomeHomes = (category: number, from: number, to: number) =>
    createHomes(random, category, random.integer(from, to), priceLevel);
  if (isFirst) return createHomes(random, APARTMENT, UNITS_OF_FIRST_PROJECT, priceLevel);
  if (id % 3 === 0) return createSomeHomes(APARTMENT, 32, 60);
  return [
    ...createSomeHomes(VILLA, 14, 36),
    ...(id % 4 === 1 ? createSomeHomes(FLOOR, 6, 12) : []),
    ...(id % 7 === 3 ? createSomeHomes(LAND, 5, 9) : []),
  ];
}

function createDescription(
  title: string,
  en: string,
  place: Place,
  city: Place,
  homes: Home[],
  isOffPlan: boolean,
) {
  const areas = homes.map(({ area }) => area);
  // Math.min and Math.max of an empty list would give infinite values. That can't happen here,
  // because each mix in createProjectHomes asks for at least 14 homes.
  const [least, most] = [Math.min(...areas), Math.max(...areas)];
  const count = homes.length;
  return {
    description:
      `${title} مجمع سكني مسوّر في حي ${place.ar}، ${city.ar}، يضم ${count} وحدة بمساحات من ${least} إلى ${most} م². ` +
      'صُممت الوحدات حول ضوء النهار والخصوصية: مداخل مستقلة، ونوافذ لا تطل على الجيران، ومجالس قريبة من الباب. ' +
      (isOffPlan
        ? 'البيع على الخارطة بدفعات مرتبطة بنسبة الإنجاز، والتسليم خلال أربعة وعشرين شهرًا.'
        : 'الوحدات جاهزة للسكن، والإفراغ خلال أسبوع من توقيع العقد.'),
    description_en:
      `${en} is a gated community in ${place.en}, ${city.en}: ${count} homes of ${least} to ${most} m². ` +
      'They are planned around daylight and privacy: entrances of their own, windows that do not face the neighbors, and a majlis near the door. ' +
      (isOffPlan
        ? 'Sold off plan, in installments that follow the construction progress. Handover within twenty-four months.'
        : 'Ready to move in; the title deed is transferred within a week of signing.'),
  };
}

interface ProjectPlot {
  id: number;
  city: CityPlace;
  place: Place;
  /** Index of the project among all projects. */
  order: number;
}

function createProject({ id, city, place, order }: ProjectPlot): StoredProject {
  const random = createRandom(id);
  // Drops the first four values of the sequence. Another number of skips would give each project
  // other homes and prices.
  for (let skipped = 0; skipped < 4; skipped += 1) random.next();
  const [title, title_en] = projectNames[order % projectNames.length] ?? ['', ''];
  const developer = findDeveloperOfProject(order);
  // The price level is an argument, so its random factor is drawn before the homes are. A city
  // without market data counts as level 0.5.
  const homes = createProjectHomes(
    random,
    id,
    order === 0,
    (cityMarkets[city.id]?.level ?? 0.5) * random.between(0.9, 1.25),
  );
  const prices = homes.map(({ price }) => price);
  const areas = homes.map(({ area }) => area);
  const count = (category: number) => homes.filter((home) => home.category === category).length;
  const scene = count(APARTMENT) ? 'tower' : 'villa';
  // Picture numbers run from 1 to 40, and steps of 7 keep the pictures of one project apart: id
  // 2103 gives 24 for index 0 and 31 for index 1.
  const picture = (index: number) => `${scene}-${((id + index * 7) % 40) + 1}.jpg`;
  const inside = ['living', 'kitchen', 'bedroom', 'majlis', 'bathroom'].map(
    (room, index) => `${room}-${((id + index * 11) % 40) + 1}.jpg`,
  );
  const isOffPlan = order % 5 < 2;
  const marker_type = order % 2 ? 'title_marker' : 'icon_marker';
  // Title markers snap to the grid that sale prices use, and icon markers get a fixed offset from
  // the middle of the place. The point is needed even if the location below is null or 0/0,
  // because landmark distances are measured from it.
  const middle =
    marker_type === 'title_marker'
      ? snapToGrid(place.position, saleGrid)
      : { lat: place.position.lat + 0.004, lng: place.position.lng - 0.003 };
  // Some projects are announced without a location.
  const location = order % 9 === 7 ? null : order % 9 === 4 && order > 9 ? { lat: 0, lng: 0 } : middle;
  const lowest = Math.min(...prices);

  // Remainders of the order vary the content independently of each other: order 2 has three videos
  // (3 % 4) but no virtual tour (3 % 3). Where two states match, SOON wins over SOLD, as for order
  // 54. The features are drawn after the homes, from the same random source.
  return {
    id,
    cityId: city.id,
    place,
    developer,
    homes,
    title,
    title_en,
    ...createDescription(title, title_en, place, city, homes, isOffPlan),
    location,
    polygon: location?.lat ? createOutline(middle) : [],
    cover_img: picture(0),
    imgs: [picture(0), ...inside.slice(0, 2), picture(1), ...inside.slice(2), picture(2)],
    icon: `emblem-${id}.png`,
    features: [],
    menu_images: [picture(0)],
    marker_type,
    marker_color: colors[order % colors.length],
    bookable: true,
    condition: 'new',
    introducing_document: order % 6 === 5 ? null : `brochure-${id}.pdf`,
    preview_video: [0, 3, 5].slice(0, (order + 1) % 4).map((index) => ({
      title,
      link: 'videos/tour.webm',
      thumbnail: picture(index),
    })),
    virtual_tour: [0, 1].slice(0, (order + 1) % 3).map((index) => ({
      title: index ? 'النموذج الثاني' : 'النموذج الأول',
      link: `site/tours/${id + index}`,
      thumbnail: inside[index],
    })),
    number_of_apartments: count(APARTMENT),
    number_of_floors: count(FLOOR),
    number_of_villas: count(VILLA),
    number_of_lands: count(LAND),
    project_financing_down_payment: Math.round(lowest * 0.1),
    project_cash_down_payment: Math.round(lowest * 0.05),
    meta_data: pickProjectFeatures(random, !isOffPlan),
    nearby_landmarks: findLandmarksNear(city.id, middle),
    require_iam_to_book: order % 4 === 1,
    project_status: order % 8 === 6 ? 'SOON' : order % 11 === 10 ? 'SOLD' : 'AVAILABLE',
    project_type: isOffPlan ? 'OFF_PLAN' : 'READY',
    starting_price: lowest,
    price_from: lowest,
    price_to: Math.max(...prices),
    area_min: Math.min(...areas),
    area_max: Math.max(...areas),
    listing_categories: [APARTMENT, FLOOR, VILLA, LAND].filter(count),
  };
}

/**
 * Ids leave room for 100 projects per city: index 3 in city 21 gives 2103. Steps of 11 through the
 * districts, starting at 5, keep consecutive projects apart in the list, and the remainder wraps
 * around its end.
 */
const createPlot = (city: CityPlace, index: number, id = city.id * 100 + index) => ({
  id,
  city,
  place: city.districts[(index * 11 + 5) % city.districts.length] ?? city,
});

/** The cities that get projects, largest first. */
const largestCities = cities
  .filter(({ id, districts }) => (cityMarkets[id]?.size ?? 0) >= 850 && districts.length > 20)
  .sort((first, second) => (cityMarkets[second.id]?.size ?? 0) - (cityMarkets[first.id]?.size ?? 0));

/**
 * The smallest size that passes the filter, 850, gives 1 + 2 = 3 projects. The maximum of 12 is
 * reached at a size of 5700.
 */
const plots = largestCities.flatMap((city) => {
  const count = Math.min(MAX_PROJECTS_PER_CITY, Math.round((cityMarkets[city.id]?.size ?? 0) / 600) + 2);
  return Array.from({ length: count }, (_, index) => createPlot(city, index));
});

// Chat messages link to project 5. Add this project last, so that the ids of all other units stay the same.
const [capital] = largestCities;
// Index 12 is past the indexes 0 to 11 used above and only selects the district here, since the id
// is given. The push must come before the projects are created from the plots.
if (capital) plots.push(createPlot(capital, MAX_PROJECTS_PER_CITY, 5));

export const projects: StoredProject[] = plots.map((plot, order) => createProject({ ...plot, order }));

const byId = new Map(projects.map((project) => [project.id, project]));
export const findProject = (id?: number | null) => byId.get(id ?? 0);
