/*
 * Keeps the reviews of each district and turns them into ratings out of 5. A district starts with
 * reviews generated from its ID, and those that residents add go into the same list, so both count
 * in the averages. The list runs from newest to oldest, which paging relies on. Yes or no answers
 * are grouped into aspects, and each aspect is scored by the share of answers that favour the
 * district.
 */
import type { DistrictRate, DistrictReview, DistrictReviewInput } from '@/contract/generated/server';
import { createRandom } from '../../random';
import { lazily, seconds, type World } from '../../world';

type Review = DistrictReview & DistrictReviewInput & { userId?: number };
/**
 * The keys that hold a yes or no answer. `answers` must have an entry for each, so a new question
 * in the contract has to be added there too.
 */
type Answer = Exclude<keyof DistrictReviewInput, 'rate' | 'comment'>;

const PAGE = 20;
/**
 * In seconds, to match `created_time`.
 */
const DAY = 86400;

// Whether "yes" speaks for the district, and how often it is heard.
const answers: Record<Answer, { isGood: boolean; share: number }> = {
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
const questions = Object.keys(answers) as Answer[];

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
} satisfies Record<string, Answer[]>;

const opinions = [
  'حي هادئ ومناسب للعائلات.',
  'الخدمات قريبة والشوارع واسعة.',
  'المواقف قليلة في المساء.',
  'قريب من كل شيء لكنه مزدحم وقت الذروة.',
  '',
];

const createReviews = (world: World) =>
  lazily((districtId): Review[] => {
    // Seeding with the district's ID repeats the same draws for it. Adding or moving a draw below
    // changes the values that follow.
    const random = createRandom(districtId * 31);
    const now = seconds();
    // Ages grow by 11 days a review and vary by up to 10, so the order stays newest first: the
    // first is at most 10 days old, the second at least 12. With fewer people than reviews, the
    // last ones have no `userId`.
    return Array.from({ length: random.whole(4, 28) }, (_, index) => ({
      id: districtId * 1000 + index,
      created_time: now - (index * 11 + random.whole(1, 10)) * DAY,
      rate: random.chance(0.7) ? random.whole(4, 5) : random.whole(2, 4),
      comment: random.pick(opinions),
      ...(Object.fromEntries(
        questions.map((question) => [question, random.chance(answers[question].share)]),
      ) as Record<Answer, boolean>),
      userId: [...world.people.keys()][index],
    }));
  });
const reviewsOf = (world: World, districtId: number) => world.keep(createReviews)(districtId);

/**
 * Rounds to two decimals. An empty list gives 0, since the divisor is at least 1.
 */
const average = (values: number[]) =>
  Math.round((values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length)) * 100) / 100;

/** Out of 5; the map shows it too. */
export const rateOf = (world: World, districtId: number) =>
  average(reviewsOf(world, districtId).map(({ rate }) => rate));

export function readRating(world: World, districtId: number, offset: number): DistrictRate {
  const reviews = reviewsOf(world, districtId);
  const scores = Object.entries(aspects).map(([aspect, asked]) => {
    // A "no" counts in favour where "yes" would be bad, as with `general_issues`. A question left
    // unanswered equals neither true nor false, so it counts against the district.
    const isPraised = (review: Review) =>
      asked.map((question) => review[question] === answers[question].isGood);
    // All answers of an aspect weigh the same. Two questions in 4 reviews make 8 answers, and 6
    // good ones give 30 / 8 = 3.75.
    return [aspect, average(reviews.flatMap(isPraised).map((isGood) => (isGood ? 5 : 0)))];
  });
  // The rates and the count cover all reviews; only `list` is paged. The returned `offset` is
  // where the next page begins, and past the end the list is empty.
  return {
    ...Object.fromEntries(scores),
    rate: rateOf(world, districtId),
    rate_count: reviews.length,
    offset: offset + PAGE,
    list: reviews.slice(offset, offset + PAGE),
  };
}

/** A resident has one opinion of a district: the latest. */
export function addRating(world: World, districtId: number, userId: number, review: DistrictReviewInput) {
  const reviews = reviewsOf(world, districtId);
  const earlier = reviews.findIndex((one) => one.userId === userId);
  // This can also remove a generated review, as those carry the IDs of people too.
  if (earlier >= 0) reviews.splice(earlier, 1);
  // One above the highest ID left, or above the district's base when no review remains: after
  // 12005 comes 12006.
  const id = Math.max(districtId * 1000, ...reviews.map((one) => one.id)) + 1;
  // The review is spread first so that its fields can't replace the ID, time or user. Adding at
  // the front keeps the newest first.
  reviews.unshift({ ...review, id, created_time: seconds(), userId });
}
