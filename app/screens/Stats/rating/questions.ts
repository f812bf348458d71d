/*
 * Defines the yes/no questions of the district rating in three groups, which the form shows in the
 * order given here. `createQuestion` derives the texts from the key, and `allQuestionsYes`
 * collects the keys of all groups into default answers.
 */
import type { TranslationKey } from '@/app/texts';
import type { Variables } from '@/contract/document';

export type DistrictReviewInput = NonNullable<Variables<'ADD_DISTRICT_RATING'>['review']>;
/**
 * Leaves out the two fields of the review that aren't yes/no questions.
 */
export type QuestionKey = Exclude<keyof DistrictReviewInput, 'rate' | 'comment'>;

interface YesNoQuestion {
  key: QuestionKey;
  question: TranslationKey;
  items: { value: boolean; label: TranslationKey }[];
}

/**
 * The key leads to the question's text: "park" gives "district_rating_park". "No" comes first
 * among the items, and the labels can be replaced where plain yes and no don't fit.
 */
const createQuestion = (
  key: QuestionKey,
  no: TranslationKey = 'no',
  yes: TranslationKey = 'yes',
): YesNoQuestion => ({
  key,
  question: `district_rating_${key}`,
  items: [
    { value: false, label: no },
    { value: true, label: yes },
  ],
});

export const generalServices = [
  createQuestion('water', 'district_rating_water_false', 'district_rating_water_true'),
  createQuestion('electricity', 'district_rating_electricity_false', 'district_rating_electricity_true'),
  createQuestion('internet'),
  createQuestion('fiber'),
  createQuestion('clean'),
  createQuestion('general_issues'),
  createQuestion('car_parking_issues'),
  createQuestion('park'),
];

export const educationServices = [
  createQuestion('kindergarten'),
  createQuestion('elementary_school'),
  createQuestion('middle_school'),
  createQuestion('high_school'),
  createQuestion('universities'),
];

export const medicalServices = [
  createQuestion('pharmacies'),
  createQuestion('medical_center'),
  createQuestion(
    'medical_center_review',
    'district_rating_medical_center_review_false',
    'district_rating_medical_center_review_true',
  ),
];

/**
 * `Object.fromEntries` loses the exact keys, so the type is asserted and not checked. A key of the
 * review that is in none of the groups would lack its default without a type error.
 */
export const allQuestionsYes = Object.fromEntries(
  [...generalServices, ...educationServices, ...medicalServices].map(({ key }) => [key, true]),
) as Record<QuestionKey, boolean>;
