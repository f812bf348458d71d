import type { DeveloperProfile } from '@/contract/generated/server';
import { createOffice, FIRST_DEVELOPER_ID } from '../people';

export type Developer = DeveloperProfile & {
  id: number;
  /** Id of the developer's account, which advertises the units. */
  userId: number;
  phone: string | null;
  about_en: string;
  /** Percentage of all projects that this developer builds. */
  share: number;
};

const createSocialLinks = (handle: string, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [`social_${name}`, `site/${name}/${handle}`]));

const developers: Omit<Developer, 'id' | 'userId' | 'phone' | 'logo_img' | 'cover_img'>[] = [
  {
    name: 'عمران الدار للتطوير',
    about:
      'شركة تطوير عقاري سعودية تبني مجمعات سكنية متكاملة الخدمات منذ عام 2006. نصمم الحي قبل المبنى: ممرات مظللة، وحدائق قريبة من كل باب، ومواقف تكفي السكان وضيوفهم. سلّمنا أكثر من سبعة آلاف وحدة في خمس مدن، ويتابع فريق الصيانة كل وحدة بعد تسليمها.',
    about_en:
      'A Saudi developer that has built complete residential communities since 2006. We design the neighborhood before the building: shaded paths, a garden near every door, and enough parking for residents and their guests. We have handed over more than seven thousand homes in five cities, and our maintenance team looks after each of them.',
    population: 31000,
    surfaces: 2450000,
    units_count: 7200,
    projects_count: 46,
    ...createSocialLinks('omran-aldar', 'x', 'snapchat', 'instagram', 'linkedin', 'tiktok'),
    share: 45,
  },
  {
    name: 'أساس المدن العقارية',
    about:
      'نطور أحياء سكنية حديثة منذ خمسة عشر عامًا، ونبيع على الخارطة بضمان حساب مستقل لكل مشروع. نعلن نسبة الإنجاز كل شهر، ونسلّم في الموعد أو نعوّض المشتري عن كل شهر تأخير.',
    about_en:
      'We have developed modern neighborhoods for fifteen years, and sell off plan with a separate escrow account for each project. We publish the progress every month, and hand over on time or compensate the buyer for each month of delay.',
    population: 18500,
    surfaces: 1380000,
    units_count: 4100,
    projects_count: 27,
    ...createSocialLinks('asas-almudun', 'x', 'instagram', 'linkedin'),
    share: 30,
  },
  {
    name: 'ركن البناء',
    about:
      'متخصصون في الفلل والأدوار العائلية. مشاريعنا صغيرة عن قصد: لا يزيد الحي على ستين بيتًا، ويشرف المهندس نفسه على البناء من الأساس إلى المفتاح.',
    about_en:
      'Specialists in villas and floors for families. Our projects are small on purpose: no more than sixty homes each, with one engineer in charge from the foundations to the keys.',
    population: 2600,
    surfaces: 310000,
    units_count: 640,
    projects_count: 14,
    ...createSocialLinks('rukn-albina', 'snapchat', 'instagram'),
    share: 15,
  },
  {
    name: 'مدى الغد للتطوير العمراني',
    about: 'مطور جديد يبني شققًا ذكية بمساحات عملية قرب محطات النقل العام.',
    about_en: 'A new developer of smart, practical apartments near public transport.',
    population: 900,
    surfaces: 96000,
    units_count: 380,
    projects_count: 5,
    share: 10,
  },
];

export const projectDevelopers: Developer[] = developers.map((developer, index) => ({
  ...developer,
  id: index + 1,
  userId: FIRST_DEVELOPER_ID + index,
  // The last developer has no phone number.
  phone: index < 3 ? `92000${4100 + index * 111}` : null,
  logo_img: `images/office-${901 + index}.jpg`,
  cover_img: `images/tower-${index * 7 + 4}.jpg`,
}));

export const findDeveloper = (id: number) => projectDevelopers.find((developer) => developer.id === id);

/** Returns the developer of the project with this index. */
export function findDeveloperOfProject(projectIndex: number) {
  let left = (projectIndex * 37) % 100;
  for (const developer of projectDevelopers) {
    left -= developer.share;
    if (left < 0) return developer;
  }
  return projectDevelopers[0] as Developer;
}

export const createDeveloperAccounts = (now: number) =>
  projectDevelopers.map(({ userId, name, about }) => createOffice(userId, name, about ?? '', now));
