import type { Point, RealEstatesProject } from '@/contract/generated/server';
import { createRandom } from '../random';
import { cityTrade } from './categories';
import { cities } from './places';

/** What the search compares; it is not told to anybody. */
export type StoredProject = RealEstatesProject & {
  cityId: number;
  categories: number[];
  developerId: number;
};

const VILLAS = 3;
const APARTMENTS = 6;

const names: [ar: string, en: string][] = [
  ['واحة الياسمين', 'Jasmine Oasis'],
  ['بوابة الغروب', 'Sunset Gate'],
  ['مساكن النسيم', 'Breeze Homes'],
  ['تلال الخزامى', 'Lavender Hills'],
  ['دار السكينة', 'Serenity House'],
  ['حدائق الرمان', 'Pomegranate Gardens'],
  ['أبراج السحاب', 'Cloud Towers'],
  ['ضفاف الوادي', 'Valley Banks'],
  ['ممشى النخيل', 'Palm Walk'],
  ['ساحة الفجر', 'Dawn Square'],
  ['فناء الورد', 'Rose Court'],
  ['مرسى الضوء', 'Light Harbour'],
];
const developers: [ar: string, about: string][] = [
  ['عمران الدار للتطوير', 'يبني مجمعات سكنية متكاملة الخدمات.'],
  ['أساس المدن العقارية', 'يطور أحياء سكنية حديثة منذ خمسة عشر عامًا.'],
  ['ركن البناء', 'متخصص في الفلل العائلية.'],
];
const colors = ['#775400', '#262758', null, '#1d5c4d'];

const outline = ({ lat, lng }: Point, half = 0.0015): Point[] => [
  { lat: lat - half, lng: lng - half },
  { lat: lat + half, lng: lng - half },
  { lat: lat + half, lng: lng + half },
  { lat: lat - half, lng: lng + half },
];

function createProject(cityId: number, position: Point, id: number): StoredProject {
  const random = createRandom(id);
  const [title, title_en] = names[id % names.length] ?? ['', ''];
  const developerId = (id % developers.length) + 1;
  const [developer, about] = developers[developerId - 1] ?? ['', ''];
  const hasVillas = id % 3 !== 0;
  const scene = hasVillas ? 'villa' : 'tower';
  const price = (hasVillas ? 1400000 : 720000) * (cityTrade[cityId]?.level ?? 0.5) * random.between(0.8, 1.3);
  const location = { lat: position.lat + 0.004, lng: position.lng - 0.003 };

  return {
    id,
    cityId,
    categories: [hasVillas ? VILLAS : APARTMENTS],
    developerId,
    title,
    title_en,
    location,
    polygon: outline(location),
    cover_img: `${scene}-${(id % 40) + 1}.jpg`,
    description: `${title}: وحدات جديدة للبيع مباشرة من المطور.`,
    description_en: `${title_en}: new homes, sold by their developer.`,
    features: [],
    imgs: [1, 2, 3, 4].map((index) => `${scene}-${((id + index * 5) % 40) + 1}.jpg`),
    icon: `emblem-${id}.png`,
    starting_price: Math.round(price / 10000) * 10000,
    marker_type: id % 2 ? 'icon_marker' : 'title_marker',
    marker_color: colors[id % colors.length],
    menu_images: [`${scene}-${(id % 40) + 1}.jpg`],
    bookable: true,
    introducing_document: null,
    preview_video: [],
    virtual_tour: [],
    number_of_apartments: hasVillas ? 0 : random.whole(40, 320),
    number_of_floors: hasVillas ? 2 : random.whole(4, 18),
    number_of_villas: hasVillas ? random.whole(20, 180) : 0,
    number_of_lands: 0,
    nearby_landmarks: [],
    require_iam_to_book: id % 4 === 0,
    real_estate_developer: { name: developer, logo_img: null, about },
  };
}

/** Developers build where many people look for a home. */
export const projects: StoredProject[] = cities
  .filter(({ id, districts }) => (cityTrade[id]?.size ?? 0) >= 850 && districts.length > 20)
  .flatMap((city) => {
    const count = Math.min(12, Math.round((cityTrade[city.id]?.size ?? 0) / 600) + 2);
    return Array.from({ length: count }, (_, index) => {
      const district = city.districts[(index * 11 + 5) % city.districts.length] ?? city;
      return createProject(city.id, district.position, city.id * 100 + index);
    });
  });
