/*
 * Serves real estate projects, their developers and their bookable units, and records views and
 * unit bookings. Projects and developers come from fixed market data, while view counts and
 * bookings are kept in the world, one entry per id. Queries mostly return stored projects as they
 * are, and the type resolvers near the end then work out the address, views, developer and file
 * URLs for the client's language and origin. Mutations check the user or project before they
 * change any state.
 */
import type {
  ProjectMedia,
  ProjectMeta,
  ProjectWarranty,
  Resolvers,
  SearchQueriesFindArgs,
} from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../context';
import { findCity, formatPlaceNames } from '../market/places';
import { findProject, projects, type StoredProject } from '../market/projects';
import { type Developer, findDeveloper } from '../market/projects/developers';
import { createConditionTest, createPolygonTest, searchListings } from '../search';
import { memoizeById, type World } from '../world';

const PAGE_SIZE = 50;

/** Finds projects. Ignores conditions on rooms or streets, which only apply to units. */
export function findProjects({ where, polygon, from, size, bookable_project_filter }: SearchQueriesFindArgs) {
  const developer = bookable_project_filter?.developer_id;
  // A condition that the search leaves out becomes an empty object, so `fits` can call all four
  // tests without checking which ones were given.
  const city = createConditionTest(where?.city_id ?? {});
  const category = createConditionTest(where?.category ?? {});
  const price = createConditionTest(where?.price ?? {});
  const id = createConditionTest(where?.project_id ?? {});
  // An empty polygon counts as no polygon and doesn't restrict the area.
  const isInside = polygon?.length ? createPolygonTest(polygon) : undefined;
  // A project passes the category test if at least one of its listing categories does. When there
  // is a polygon, a project without a location is left out, since its position can't be tested.
  const fits = (project: StoredProject) =>
    (!developer || project.developer.id === developer) &&
    id(project.id) &&
    city(project.cityId) &&
    project.listing_categories.some(category) &&
    price(project.price_from) &&
    (!isInside || (project.location ? isInside({ location: project.location }) : false));
  // With `from` 100 and no `size`, the result holds the matches at indexes 100 to 149. A start
  // past the last match gives an empty list.
  const start = from ?? 0;
  return projects.filter(fits).slice(start, start + (size ?? PAGE_SIZE));
}

/** Finds the units of the project that the `project_id` condition names. */
export function findProjectUnits({ world }: Context, args: SearchQueriesFindArgs) {
  // The project and its units are looked up separately: the id finds the project, and the full
  // search arguments find the listings whose `bookable_unit` is 1. If there is no such project,
  // `projects` is empty, but `total` still comes from the unit search.
  const project = findProject(Number(args.where?.project_id?.eq));
  const result = searchListings(world.listings.values(), args, ({ bookable_unit }) => bookable_unit === 1);
  const listings = world.readListings(result.listings);
  return { projects: project ? [{ ...project, listings }] : [], total: result.total };
}

// Creates the set of users who have reserved a unit. Reserving the same unit twice has no effect.
const createBookings = () => memoizeById(() => new Set<number>());
const getUnitBookings = (world: World, listingId: number) => world.getOrCreate(createBookings)(listingId);
/**
 * Derives a starting count from the id, so it looks varied but is the same on every run. Project
 * 12 gives 444 and starts at 744; project 200 gives 7400, which leaves 3300 and starts at 3600.
 * The count is wrapped in an object so that `incrementViews` can change it in place.
 */
const createViews = () => memoizeById((id) => ({ count: 300 + ((id * 37) % 4100) }));
const getProjectViews = (world: World, projectId: number) => world.getOrCreate(createViews)(projectId);

/**
 * Adds real bookings to a starting number derived from the id. Listing 17 starts at 8, because 17
 * % 9 is 8, while listing 12 starts at 0, because it is divisible by 3.
 */
export const countInterestedUsers = (world: World, listingId: number) =>
  (listingId % 3 ? listingId % 9 : 0) + getUnitBookings(world, listingId).size;

/**
 * Returns the project or throws, so callers can use the result without a check for undefined.
 */
function requireProject(context: Context, id: number) {
  const project = findProject(id);
  if (!project) throw localizedError(context, 'المشروع غير موجود', 'Project not found');
  return project;
}

/**
 * The phone belongs to the developer's user account, not to the project. The result is undefined
 * if the world has no such person.
 */
const getDeveloperPhone = (world: World, { developer }: StoredProject) =>
  world.people.get(developer.userId)?.phone;

// Turns the path of a file on this server into a URL, with the origin that the client uses.
const toUrl = ({ origin }: Context, path?: string | null) => (path ? `${origin}/${path}` : null);
/**
 * Shared by `ProjectMeta` and `ProjectWarranty`, which both hold their icons as file paths in
 * these two fields.
 */
const iconResolvers = {
  icon_url_png: ({ icon_url_png }: ProjectMeta | ProjectWarranty, _: unknown, context: Context) =>
    toUrl(context, icon_url_png),
  icon_url_svg: ({ icon_url_svg }: ProjectMeta | ProjectWarranty, _: unknown, context: Context) =>
    toUrl(context, icon_url_svg),
};

const projectResolvers = {
  // The generated types don't tell what the parent object is, so the cast relies on every resolver
  // that returns these types passing on the fields of a stored project.
  address: (project: object, _: unknown, { language }: Context) => {
    const { place, cityId } = project as StoredProject;
    return formatPlaceNames([place, findCity(cityId)], language);
  },
  // Reads the counter when the field is resolved, so the value includes views that were added
  // earlier.
  views: ({ id }: { id: number }, _: unknown, { world }: Context) => getProjectViews(world, id).count,
};

const getDeveloperDescription = ({ language }: Context, { about, about_en }: Developer) =>
  language === 'ar' ? about : about_en;

/**
 * Passes on only four of the developer's fields. The full record is available from the developer
 * query `get`.
 */
const resolveDeveloper = (project: object, _: unknown, context: Context) => {
  const { developer } = project as StoredProject;
  const { id, name, logo_img } = developer;
  return { id, name, about: getDeveloperDescription(context, developer), logo_img: toUrl(context, logo_img) };
};

export const realEstateProjects: Resolvers = {
  RealEstateProjectsQueries: {
    getProject: (_, { project_id }, context) => requireProject(context, project_id),
    getPhone: (_, { project_id }, context) => {
      const phone = getDeveloperPhone(context.world, requireProject(context, project_id));
      // Phones are stored without a prefix, so this adds the 0 of the national format, and
      // `getWhatsapp` adds the country code 966 instead.
      return phone ? `0${phone}` : null;
    },
    getWhatsapp: (_, { project_id }, context) => {
      const phone = getDeveloperPhone(context.world, requireProject(context, project_id));
      return phone ? `966${phone}` : null;
    },
    searchDeveloperProjects: (_, { developer_id, page, limit, sort }) => {
      // `filter` creates a new array, so the sort below can work in place without changing the
      // order of the shared `projects` list.
      const list = projects.filter(({ developer }) => developer.id === developer_id);
      // Any `sort` value other than `asc` sorts from the highest price down. Without a value, the
      // projects keep their stored order.
      const sign = sort === 'asc' ? 1 : -1;
      if (sort) list.sort((first, second) => sign * (first.price_from - second.price_from));
      // Pages start at 1. With 25 projects, page 2 and limit 10, `end` is 20, so the slice covers
      // indexes 10 to 19, `total_page` is 3 and there is a next page.
      const end = page * limit;
      return {
        total: list.length,
        total_page: Math.ceil(list.length / limit),
        has_next_page: end < list.length,
        list: list.slice(end - limit, end),
      };
    },
  },
  RealEstateProjectsMutations: {
    incrementViews: (_, { project_id }, context) => {
      // The project is checked first, so an unknown id throws and doesn't create a counter.
      getProjectViews(context.world, requireProject(context, project_id).id).count += 1;
      return true;
    },
  },
  RealEstateProjectOperationsMutations: {
    bookUnit: (_, { project_id, listing_id }, context) => {
      const user = requireUser(context);
      const project = requireProject(context, project_id);
      const unit = context.world.listings.get(listing_id);
      // Also catches a listing that doesn't exist, because its `project_id` is then undefined and
      // can't equal the project's id.
      if (unit?.project_id !== project.id) {
        throw localizedError(context, 'الوحدة ليست من هذا المشروع', "This unit isn't part of the project");
      }
      // Only some projects demand a verified identity, so this check needs the project to be
      // loaded first.
      if (project.require_iam_to_book && !user.iam_verified) {
        throw localizedError(context, 'الرجاء توثيق هويتك أولًا', 'Please verify your identity first');
      }
      // Reached only after all checks have passed. The new entry raises the number that
      // `countInterestedUsers` returns for this unit.
      getUnitBookings(context.world, listing_id).add(user.user_id);
      return true;
    },
    // Checks the user and the project, but records nothing.
    showInterestInProject: (_, { project_id }, context) => {
      requireUser(context);
      requireProject(context, project_id);
      return true;
    },
  },
  ListingMutations: {
    createProjectLead: (_, { project_id }, context) => {
      requireUser(context);
      requireProject(context, project_id);
      return true;
    },
  },
  RealEstateDeveloperQueries: {
    get: (_, { real_estate_developer_id }, context) => {
      const developer = findDeveloper(real_estate_developer_id);
      if (!developer) throw localizedError(context, 'المطور غير موجود', 'Developer not found');
      // Selects the fields that hold file paths by name: those that end in `_img`, such as
      // `logo_img`, or start with `social_`. Their URLs are spread last in the result so that they
      // replace the raw paths from `developer`.
      const addresses = Object.entries(developer).filter(([field]) => /_img$|^social_/.test(field));
      return {
        ...developer,
        about: getDeveloperDescription(context, developer),
        ...Object.fromEntries(addresses.map(([field, path]) => [field, toUrl(context, String(path))])),
      };
    },
  },
  RealEstatesProject: { real_estate_developer: resolveDeveloper },
  RealEstateProjectDetails: { ...projectResolvers, real_estate_developer: resolveDeveloper },
  DeveloperProject: projectResolvers,
  ProjectMedia: { link: ({ link }: ProjectMedia, _, context) => toUrl(context, link) },
  ProjectMeta: iconResolvers,
  ProjectWarranty: iconResolvers,
};
