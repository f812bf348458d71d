import { counted } from '@/app/texts/counted';
import type { ProjectMeta, ProjectWarranty } from '@/contract/generated/server';
import type { Random } from '../../random';

const icon = (name: string) => ({
  icon_url_svg: `files/icons/projects/${name}.svg`,
  icon_url_png: `files/icons/projects/${name}.png`,
});

type Named = [icon: string, ar: string, en: string];

const meta =
  (first: number) =>
  ([name, ar, en]: Named, index: number): ProjectMeta => ({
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
  ] satisfies Named[]
).map(meta(101));

const services = (
  [
    ['wrench', 'فريق صيانة على مدار الساعة', 'Maintenance around the clock'],
    ['key', 'إدارة التأجير', 'Rental management'],
    ['people', 'إدارة جمعية الملاك', "Owners' association"],
    ['phone', 'تطبيق للسكان', "Residents' app"],
  ] satisfies Named[]
).map(meta(301));

type Covered = [...Named, years: number];
const arabicYears = counted('سنة واحدة', 'سنتان', 'سنوات', 'سنة');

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
  ] satisfies Covered[]
).map(
  ([name, ar, en, years], index): ProjectWarranty => ({
    meta_key_id: 201 + index,
    meta_key_name: { ar, en },
    value_type: 'text',
    value: { ar: arabicYears(years), en: years === 1 ? '1 year' : `${years} years` },
    ...icon(name),
  }),
);

/** Every project offers some of it, in the same order. */
export function metaOf(random: Random, isReady: boolean) {
  const some = <Item>(items: Item[], count: number) => {
    const left = [...items];
    while (left.length > count) left.splice(random.whole(0, left.length - 1), 1);
    return left;
  };
  return {
    support_banks: [],
    // What is only planned stands without a value.
    features: some(features, random.pick([5, 6, 7, 9, 12])).map((feature, index) =>
      isReady || index % 4 !== 3 ? feature : { ...feature, value: null },
    ),
    facilities: some(features, 3),
    warranty_and_maintenance: some(warranties, random.whole(4, 8)),
    after_sale_services: random.chance(0.7) ? some(services, random.whole(2, 4)) : [],
  };
}
