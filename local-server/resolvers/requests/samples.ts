/*
 * Generates property requests for a fixed set of cities, each with a user, a place, a category and
 * search conditions. createSampleRequests walks the cities and gives every request its own random
 * generator, which createConditions goes on using. The values depend on the order of the draws, so
 * adding or moving a draw changes what comes after it in the same request. The caller has to add
 * expiration_time.
 */
import type { WhereInput } from '@/contract/generated/server';
import { categoryMarkets, findCategory } from '../../market/categories';
import { DAY } from '../../market/people';
import { findCity } from '../../market/places';
import { createRandom, type Random } from '../../random';
import type { StoredRequest } from '../../records';
import { nowInSeconds, type World } from '../../world';

// Number of sample requests per city.
const requestsPerCity: Record<number, number> = { 21: 90, 66: 55, 18: 16, 12: 14, 94: 14, 43: 12 };
/**
 * Repeated ids raise the odds of a pick: 1 fills three of the 16 places, 22 only one.
 */
const wantedCategories = [1, 1, 1, 3, 3, 2, 2, 6, 6, 5, 22, 8, 14, 12, 17, 19];

const notes = [
  'يفضّل أن يكون قريبًا من المدارس والخدمات.',
  'نبحث عن سكن هادئ لعائلة صغيرة، والسداد جاهز.',
  'الدفع نقدًا، ونرجو الجدية.',
  'أحتاجه خلال شهر، وأقبل بما يحتاج صيانة بسيطة.',
  '',
  '',
];

// Rounds a price or an area to a number that people would enter.
const roundNumber = (value: number) => {
  // The step is the value's power of ten, and results land on half steps: 340000 has step 100000,
  // 3.4 * 2 rounds to 7, and 7 * 50000 gives 350000.
  const step = 10 ** Math.max(0, Math.floor(Math.log10(value)));
  return Math.round((value / step) * 2) * (step / 2);
};

function createConditions(category: number, random: Random): WhereInput {
  const market = categoryMarkets[category] ?? { area: [100, 300] as const, rate: 1000, rooms: false };
  // The price follows from the drawn area, so both conditions describe the same size of property.
  // With the fallback market, a drawn 200 becomes 140 and the price 140000, which rounds to limits
  // of 100000 and 200000.
  const area = random.between(...(market.area as [number, number])) * 0.7;
  const price = area * market.rate;
  return {
    price: { ...(random.chance(0.6) && { gte: roundNumber(price * 0.7) }), lte: roundNumber(price * 1.3) },
    ...(random.chance(0.7) && {
      area: { gte: roundNumber(area * 0.8), ...(random.chance(0.5) && { lte: roundNumber(area * 1.5) }) },
    }),
    ...(market.rooms && { beds: { eq: random.integer(2, 5) }, livings: { gte: random.integer(1, 2) } }),
    ...(category === 1 && { family: { eq: 1 }, rent_period: { eq: 3 } }),
    ...(category === 2 && { street_direction: { eq: random.integer(1, 4) } }),
  };
}

export function createSampleRequests(world: World): Omit<StoredRequest, 'expiration_time'>[] {
  // The sample accounts start without requests.
  const people = [...world.people.keys()].slice(10, 2000);
  const now = nowInSeconds();
  const samples: Omit<StoredRequest, 'expiration_time'>[] = [];
  for (const [cityId, count] of Object.entries(requestsPerCity)) {
    const city = findCity(Number(cityId));
    if (!city) continue;
    for (let index = 0; index < count; index += 1) {
      // The id doubles as the seed, so the draws are tied to the id, while create_time moves with
      // the clock.
      const user_search_id = 8001 + samples.length;
      const random = createRandom(user_search_id);
      random.next();
      const category = random.pick(wantedCategories);
      const { position, radius } = random.pick(city.districts);
      if (!findCategory(category)) continue;
      samples.push({
        user_search_id,
        user_id: random.pick(people),
        create_time: now - Math.floor(random.next() * 40 * DAY),
        category,
        location: {
          lat: position.lat + random.between(-radius, radius) / 2,
          lng: position.lng + random.between(-radius, radius) / 2,
        },
        where: createConditions(category, random),
        description: random.pick(notes),
      });
    }
  }
  return samples;
}
