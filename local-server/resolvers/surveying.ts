/*
 * Offers a fixed list of land surveying services and records the requests that signed-in users
 * make for them. The query and the mutation share the services table, so a code that is shown can
 * also be requested. Requests are held in an array that belongs to the world.
 */
import type { Resolvers, SurveyingRequest } from '@/contract/generated/server';
import { localizedError, requireUser } from '../context';

/**
 * The code is what a request must name, and icon is the base name of an SVG and a PNG file. Both
 * files must exist under that name.
 */
const services = [
  {
    code: 'survey_report',
    icon: 'ruler',
    ar: 'تقرير مساحي',
    en: 'Survey report',
    desc_ar: 'قياس الأرض وحدودها على الطبيعة وتقرير معتمد بها.',
    desc_en: 'The land and its borders are measured on site and certified in a report.',
  },
  {
    code: 'subdivision',
    icon: 'divide',
    ar: 'فرز الأراضي',
    en: 'Subdivision',
    desc_ar: 'تقسيم الأرض إلى قطع بصكوك مستقلة.',
    desc_en: 'The land is divided into parcels with deeds of their own.',
  },
  {
    code: 'merging',
    icon: 'merge',
    ar: 'دمج الأراضي',
    en: 'Merging parcels',
    desc_ar: 'ضم القطع المتجاورة في صك واحد.',
    desc_en: 'Neighboring parcels are joined under one deed.',
  },
  {
    code: 'boundary_marks',
    icon: 'pole',
    ar: 'تثبيت الحدود',
    en: 'Boundary marks',
    desc_ar: 'وضع علامات ثابتة على زوايا الأرض.',
    desc_en: 'Lasting marks are set at the corners of the land.',
  },
];

const createRequests = (): SurveyingRequest[] => [];

export const surveying: Resolvers = {
  InfoQueries: {
    // The ids in cities and the names in cities_note are written separately, so they must be
    // changed together. The icon name is taken out of each service and replaced by two full URLs.
    surveying_services: (_, __, { origin, language }) => ({
      title_ar: 'خدمات مساحية',
      title_en: 'Land surveying',
      vendor_logo: `${origin}/images/office-5.jpg`,
      cities: [21, 66, 18],
      cities_note:
        language === 'ar' ? 'الخدمة متوفرة في الرياض والدمام وجدة' : 'Available in Riyadh, Dammam and Jeddah',
      services: services.map(({ icon, ...service }) => ({
        ...service,
        icon_svg: `${origin}/files/icons/projects/${icon}.svg`,
        icon_png: `${origin}/files/icons/projects/${icon}.png`,
      })),
    }),
  },
  SurveyingMutations: {
    // The id comes from the array length before the push: the first request gets 400, the second
    // 401. Ids stay unique as long as requests are only appended.
    createRequest: (_, { request }, context) => {
      requireUser(context);
      if (!services.some(({ code }) => code === request.service)) {
        throw localizedError(context, 'الخدمة غير متوفرة', 'Service not found');
      }
      const requests = context.world.getOrCreate(createRequests);
      const created: SurveyingRequest = {
        ...request,
        id: 400 + requests.length,
        status: 'new',
        createdAt: new Date().toISOString(),
      };
      requests.push(created);
      return created;
    },
  },
};
