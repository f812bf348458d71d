import type { TranslationKey } from '@/app/texts';
import type { Variables } from '@/contract/document';

export type DistrictReviewInput = NonNullable<Variables<'ADD_DISTRICT_RATING'>['review']>;
export type Question = Exclude<keyof DistrictReviewInput, 'rate' | 'comment'>;

interface Asked {
  key: Question;
  question: TranslationKey;
  items: { value: boolean; label: TranslationKey }[];
}

const ask = (key: Question, no: TranslationKey = 'no', yes: TranslationKey = 'yes'): Asked => ({
  key,
  question: `district_rating_${key}`,
  items: [
    { value: false, label: no },
    { value: true, label: yes },
  ],
});

export const generalServices = [
  ask('water', 'district_rating_water_false', 'district_rating_water_true'),
  ask('electricity', 'district_rating_electricity_false', 'district_rating_electricity_true'),
  ask('internet'),
  ask('fiber'),
  ask('clean'),
  ask('general_issues'),
  ask('car_parking_issues'),
  ask('park'),
];

export const educationServices = [
  ask('kindergarten'),
  ask('elementary_school'),
  ask('middle_school'),
  ask('high_school'),
  ask('universities'),
];

export const medicalServices = [
  ask('pharmacies'),
  ask('medical_center'),
  ask(
    'medical_center_review',
    'district_rating_medical_center_review_false',
    'district_rating_medical_center_review_true',
  ),
];

export const allYes = Object.fromEntries(
  [...generalServices, ...educationServices, ...medicalServices].map(({ key }) => [key, true]),
) as Record<Question, boolean>;
