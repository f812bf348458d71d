import { createArabicCounter } from '@/app/texts/createArabicCounter';
import type { ProjectMeta, ProjectWarranty } from '@/contract/generated/server';
import type { Random } from '../../random';

const icon = (name: string) => ({
  icon_url_svg: `files/icons/projects/${name}.svg`,
  icon_url_png: `files/icons/projects/${name}.png`,
});

type FeatureName = [icon: string, ar: string, en: string];

const createProjectMeta =
  (first: number) =>
  ([name, ar, en]: FeatureName, index: number): ProjectMeta => ({
    meta_key_id: first + index,
    meta_key_name: { ar, en },
    value_type: 'boolean',
    value: '1',
    ...icon(name),
  });

const features = (
  [
    ['pool', 'مسبح', 'Swimming pool'],
    ['gym', 'نادٍ رياضي', 'Gym'],
    ['tree', 'حدائق وممشى', 'Gardens and walkway'],
    ['parking', 'مواقف مظللة', 'Shaded parking'],
    ['camera', 'مراقبة وحراسة', 'Guards and cameras'],
    ['mosque', 'مسجد داخل المشروع', 'On-site mosque'],
    ['playground', 'ملاعب أطفال', 'Playgrounds'],
    ['home', 'نظام منزل ذكي', 'Smart home system'],
    ['fibre', 'ألياف ضوئية', 'Fiber internet'],
    ['plug', 'شواحن سيارات كهربائية', 'Electric car chargers'],
    ['shop', 'محلات ومقاهٍ', 'Shops and cafés'],
    ['lift', 'مصاعد سريعة', 'Fast elevators'],
  ] satisfies FeatureName[]
).map(createProjectMeta(101));

const services = (
  [
    ['wrench', 'فريق صيانة على مدار الساعة', 'Maintenance around the clock'],
    ['key', 'إدارة التأجير', 'Rental management'],
    ['people', 'إدارة جمعية الملاك', "Owners' association"],
    ['phone', 'تطبيق للسكان', "Residents' app"],
  ] satisfies FeatureName[]
).map(createProjectMeta(301));

type WarrantyName = [...FeatureName, years: number];
const arabicYears = createArabicCounter('سنة واحدة', 'سنتان', 'سنوات', 'سنة');

const warranties = (
  [
    ['wall', 'الهيكل الإنشائي', 'Structure', 10],
    ['drop', 'عزل المياه', 'Waterproofing', 10],
    ['lift', 'المصاعد', 'Elevators', 5],
    ['pipe', 'السباكة', 'Plumbing', 5],
    ['plug', 'الكهرباء', 'Electrical work', 5],
    ['cold', 'التكييف', 'Air conditioning', 3],
    ['key', 'الأبواب والنوافذ', 'Doors and windows', 2],
    ['wrench', 'صيانة مجانية', 'Free maintenance', 1],
  ] satisfies WarrantyName[]
).map(
  ([name, ar, en, years], index): ProjectWarranty => ({
    meta_key_id: 201 + index,
    meta_key_name: { ar, en },
    value_type: 'text',
    value: { ar: arabicYears(years), en: years === 1 ? '1 year' : `${years} years` },
    ...icon(name),
  }),
);

/** Picks random features, warranties and services for a project. */
export function pickProjectFeatures(random: Random, isReady: boolean) {
  const pickSome = <Item>(items: Item[], count: number) => {
    const left = [...items];
    while (left.length > count) left.splice(random.integer(0, left.length - 1), 1);
    return left;
  };
  return {
    support_banks: [],
    // Features that are only planned have no value.
    features: pickSome(features, random.pick([5, 6, 7, 9, 12])).map((feature, index) =>
      isReady || index % 4 !== 3 ? feature : { ...feature, value: null },
    ),
    facilities: pickSome(features, 3),
    warranty_and_maintenance: pickSome(warranties, random.integer(4, 8)),
    after_sale_services: random.chance(0.7) ? pickSome(services, random.integer(2, 4)) : [],
  };
}
