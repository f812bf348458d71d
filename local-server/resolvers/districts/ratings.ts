/*
 * Keeps the residents' reviews of each district and calculates ratings from them. Sample reviews
 * are created per district, and new ones are added to that same list, so later averages and pages
 * include them. The list is kept newest first, which paging relies on. Times are in seconds.
 */
import type { DistrictRate, DistrictReview, DistrictReviewInput } from '@/contract/generated/server';
import { createRandom } from '../../random';
import { memoizeById, nowInSeconds, type World } from '../../world';

/**
 * `userId` links a review to its author, so that a second review by the same user can replace the
 * first.
 */
type Review = DistrictReview & DistrictReviewInput & { userId?: number };
type RatingQuestion = Exclude<keyof DistrictReviewInput, 'rate' | 'comment'>;

const PAGE = 20;
const DAY = 86400;

// For each question: whether "yes" is good, and the share of residents who say "yes".
const ratingQuestions: Record<RatingQuestion, { isGood: boolean; share: number }> = {
  water: { isGood: true, share: 0.9 },
  electricity: { isGood: true, share: 0.95 },
  internet: { isGood: true, share: 0.9 },
  fiber: { isGood: true, share: 0.6 },
  clean: { isGood: true, share: 0.75 },
  general_issues: { isGood: false, share: 0.3 },
  car_parking_issues: { isGood: false, share: 0.45 },
  park: { isGood: true, share: 0.7 },
  kindergarten: { isGood: true, share: 0.7 },
  elementary_school: { isGood: true, share: 0.85 },
  middle_school: { isGood: true, share: 0.75 },
  high_school: { isGood: true, share: 0.65 },
  universities: { isGood: true, share: 0.3 },
  pharmacies: { isGood: true, share: 0.95 },
  medical_center: { isGood: true, share: 0.8 },
  medical_center_review: { isGood: true, share: 0.7 },
};
const questions = Object.keys(ratingQuestions) as RatingQuestion[];

/**
 * Groups the yes/no questions into the scores shown for a district. `satisfies` makes the compiler
 * reject a misspelled question while keeping the exact keys.
 */
const aspects = {
  electricity_water_rate: ['water', 'electricity'],
  internet_rate: ['internet', 'fiber'],
  streets_rate: ['clean', 'general_issues', 'car_parking_issues', 'park'],
  medical_services_rate: ['pharmacies', 'medical_center', 'medical_center_review'],
  educational_services_rate: [
    'kindergarten',
    'elementary_school',
    'middle_school',
    'high_school',
    'universities',
  ],
} satisfies Record<string, RatingQuestion[]>;

const opinions = [
  'حي هادئ ومناسب للعائلات.',
  'الخدمات قريبة والشوارع واسعة.',
  'المواقف قليلة في المساء.',
  'قريب من كل شيء لكنه مزدحم وقت الذروة.',
  '',
];

const createReviews = (world: World) =>
  memoizeById((districtId): Review[] => {
    const random = createRandom(districtId * 31);
    const now = nowInSeconds();
    // Ages never overlap: the first review is 1 to 10 days old, the second 12 to 21, and so on.
    // The list is therefore newest first without sorting. The index also picks the author, so no
    // two sample reviews share a person.
    return Array.from({ length: random.integer(4, 28) }, (_, index) => ({
      id: districtId * 1000 + index,
      created_time: now - (index * 11 + random.integer(1, 10)) * DAY,
      rate: random.chance(0.7) ? random.integer(4, 5) : random.integer(2, 4),
      comment: random.pick(opinions),
      ...(Object.fromEntries(
        questions.map((question) => [question, random.chance(ratingQuestions[question].share)]),
      ) as Record<RatingQuestion, boolean>),
      userId: [...world.people.keys()][index],
    }));
  });
const getDistrictReviews = (world: World, districtId: number) => world.getOrCreate(createReviews)(districtId);

/**
 * Rounds to two decimals. An empty list gives 0.
 */
const average = (values: number[]) =>
  Math.round((values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length)) * 100) / 100;

/** Returns a district's average rating, from 1 to 5. */
export const getDistrictRating = (world: World, districtId: number) =>
  average(getDistrictReviews(world, districtId).map(({ rate }) => rate));

export function getDistrictRatingDetails(world: World, districtId: number, offset: number): DistrictRate {
  const reviews = getDistrictReviews(world, districtId);
  const scores = Object.entries(aspects).map(([aspect, aspectQuestions]) => {
    // An answer is good if it matches `isGood`, so "no" to a question about problems counts in the
    // district's favor. An unanswered question matches neither value and counts as bad.
    const evaluateAnswers = (review: Review) =>
      aspectQuestions.map((question) => review[question] === ratingQuestions[question].isGood);
    // Good answers score 5 and others 0, so an aspect ranges from 0 to 5. With two reviews of two
    // questions and three good answers, it is 15 / 4 = 3.75.
    return [aspect, average(reviews.flatMap(evaluateAnswers).map((isGood) => (isGood ? 5 : 0)))];
  });
  // The returned `offset` is where the next page starts, even if no reviews are left there.
  return {
    ...Object.fromEntries(scores),
    rate: getDistrictRating(world, districtId),
    rate_count: reviews.length,
    offset: offset + PAGE,
    list: reviews.slice(offset, offset + PAGE),
  };
}

/** Adds a user's rating of a district. Replaces the user's earlier rating. */
export function addDistrictReview(
  world: World,
  districtId: number,
  userId: number,
  review: DistrictReviewInput,
) {
  // This is the stored list itself, not a copy, so the changes below must be made in place to
  // last.
  const reviews = getDistrictReviews(world, districtId);
  const earlier = reviews.findIndex((existing) => existing.userId === userId);
  if (earlier >= 0) reviews.splice(earlier, 1);
  // Continues from the highest id: after 12000 to 12004 in district 12 comes 12005. The base value
  // keeps ids in the district's range when the list is empty.
  const id = Math.max(districtId * 1000, ...reviews.map((existing) => existing.id)) + 1;
  // Adding at the front keeps the newest review first. `userId` comes after the spread, so the
  // input can't replace it.
  reviews.unshift({ ...review, id, created_time: nowInSeconds(), userId });
}
