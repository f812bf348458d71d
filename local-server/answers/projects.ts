import type {
  ProjectMedia,
  ProjectMeta,
  ProjectWarranty,
  Resolvers,
  SearchQueriesFindArgs,
} from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../context';
import { findCity, namesOf } from '../market/places';
import { findProject, projects, type StoredProject } from '../market/projects';
import { type Developer, findDeveloper } from '../market/projects/developers';
import { conditionTest, polygonTest, search as searchListings } from '../search';
import { lazily, type World } from '../world';

const SIZE = 50;

/** Projects have no rooms or streets of their own: the conditions on these are their units' matter. */
export function findProjects({ where, polygon, from, size, bookable_project_filter }: SearchQueriesFindArgs) {
  const developer = bookable_project_filter?.developer_id;
  const city = conditionTest(where?.city_id ?? {});
  const category = conditionTest(where?.category ?? {});
  const price = conditionTest(where?.price ?? {});
  const id = conditionTest(where?.project_id ?? {});
  const isInside = polygon?.length ? polygonTest(polygon) : undefined;
  const fits = (project: StoredProject) =>
    (!developer || project.developer.id === developer) &&
    id(project.id) &&
    city(project.cityId) &&
    project.listing_categories.some(category) &&
    price(project.price_from) &&
    (!isInside || (project.location ? isInside({ location: project.location }) : false));
  const start = from ?? 0;
  return projects.filter(fits).slice(start, start + (size ?? SIZE));
}

/** The units of one project, which alone is named by the conditions. */
export function findUnits({ world }: Context, args: SearchQueriesFindArgs) {
  const project = findProject(Number(args.where?.project_id?.eq));
  const found = searchListings(world.listings.values(), args, ({ bookable_unit }) => bookable_unit === 1);
  const listings = world.readListings(found.listings);
  return { projects: project ? [{ ...project, listings }] : [], total: found.total };
}

// The users who have reserved a unit: a second reservation of theirs changes nothing.
const createBookings = () => lazily(() => new Set<number>());
const bookings = (world: World, listingId: number) => world.keep(createBookings)(listingId);
const createViews = () => lazily((id) => ({ count: 300 + ((id * 37) % 4100) }));
const views = (world: World, projectId: number) => world.keep(createViews)(projectId);

export const interestedIn = (world: World, listingId: number) =>
  (listingId % 3 ? listingId % 9 : 0) + bookings(world, listingId).size;

function requireProject(context: Context, id: number) {
  const project = findProject(id);
  if (!project) throw refuse(context, 'المشروع غير موجود', 'Project not found');
  return project;
}

const phoneOf = (world: World, { developer }: StoredProject) => world.people.get(developer.userId)?.phone;

// What this server serves itself is stored without its address, which depends on the client.
const whole = ({ origin }: Context, path?: string | null) => (path ? `${origin}/${path}` : null);
const icons = {
  icon_url_png: ({ icon_url_png }: ProjectMeta | ProjectWarranty, _: unknown, context: Context) =>
    whole(context, icon_url_png),
  icon_url_svg: ({ icon_url_svg }: ProjectMeta | ProjectWarranty, _: unknown, context: Context) =>
    whole(context, icon_url_svg),
};

const own = {
  address: (project: object, _: unknown, { language }: Context) => {
    const { place, cityId } = project as StoredProject;
    return namesOf([place, findCity(cityId)], language);
  },
  views: ({ id }: { id: number }, _: unknown, { world }: Context) => views(world, id).count,
};

const aboutIn = ({ language }: Context, { about, about_en }: Developer) =>
  language === 'ar' ? about : about_en;

const developerOf = (project: object, _: unknown, context: Context) => {
  const { developer } = project as StoredProject;
  const { id, name, logo_img } = developer;
  return { id, name, about: aboutIn(context, developer), logo_img: whole(context, logo_img) };
};

export const realEstateProjects: Resolvers = {
  RealEstateProjectsQueries: {
    getProject: (_, { project_id }, context) => requireProject(context, project_id),
    getPhone: (_, { project_id }, context) => {
      const phone = phoneOf(context.world, requireProject(context, project_id));
      return phone ? `0${phone}` : null;
    },
    getWhatsapp: (_, { project_id }, context) => {
      const phone = phoneOf(context.world, requireProject(context, project_id));
      return phone ? `966${phone}` : null;
    },
    searchDeveloperProjects: (_, { developer_id, page, limit, sort }) => {
      const list = projects.filter(({ developer }) => developer.id === developer_id);
      const sign = sort === 'asc' ? 1 : -1;
      if (sort) list.sort((one, other) => sign * (one.price_from - other.price_from));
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
      views(context.world, requireProject(context, project_id).id).count += 1;
      return true;
    },
  },
  RealEstateProjectOperationsMutations: {
    bookUnit: (_, { project_id, listing_id }, context) => {
      const user = requireUser(context);
      const project = requireProject(context, project_id);
      const unit = context.world.listings.get(listing_id);
      if (unit?.project_id !== project.id) {
        throw refuse(context, 'الوحدة ليست من هذا المشروع', "This unit isn't part of the project");
      }
      if (project.require_iam_to_book && !user.iam_verified) {
        throw refuse(context, 'الرجاء توثيق هويتك أولًا', 'Please verify your identity first');
      }
      bookings(context.world, listing_id).add(user.user_id);
      return true;
    },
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
      if (!developer) throw refuse(context, 'المطور غير موجود', 'Developer not found');
      const addresses = Object.entries(developer).filter(([field]) => /_img$|^social_/.test(field));
      return {
        ...developer,
        about: aboutIn(context, developer),
        ...Object.fromEntries(addresses.map(([field, path]) => [field, whole(context, String(path))])),
      };
    },
  },
  RealEstatesProject: { real_estate_developer: developerOf },
  RealEstateProjectDetails: { ...own, real_estate_developer: developerOf },
  DeveloperProject: own,
  ProjectMedia: { link: ({ link }: ProjectMedia, _, context) => whole(context, link) },
  ProjectMeta: icons,
  ProjectWarranty: icons,
};
