/*
 * Limits how many requests a broker can accept per day and remembers which ones were accepted or
 * ignored. Each broker has a map from request id to the date of acceptance, and the quota is
 * computed from those dates, so it needs no daily reset. `acceptRequest` is the only place that
 * adds to the map, after checking the broker and the quota.
 */
import { type Context, localizedError, requireUser } from '../../context';
import { formatSaudiDate, memoizeById, type World } from '../../world';

// Number of offers per day, by subscription tier.
const offersPerDay = [0, 10, 20, 30];
const createAcceptedRequests = () => memoizeById(() => new Map<number, string>());
const createIgnoredRequests = () => memoizeById(() => new Set<number>());

/**
 * The day changes by Saudi time, whatever time zone the server runs in.
 */
const today = () => formatSaudiDate(Date.now());

/** Returns the ids of the requests that a broker has accepted, each with its date. */
const getAcceptedRequests = (world: World, userId: number) =>
  world.getOrCreate(createAcceptedRequests)(userId);
export const getIgnoredRequests = (world: World, userId: number) =>
  world.getOrCreate(createIgnoredRequests)(userId);

function getOfferQuota(context: Context) {
  const { user_id, paid } = requireUser(context);
  // A user without a subscription has tier 0 and gets no offers, and so does a tier outside the
  // table. Tier 2 gives 20.
  const all = offersPerDay[paid ?? 0] ?? 0;
  // Entries from earlier days stay in the map but don't count, which is how the quota renews.
  const usedToday = [...getAcceptedRequests(context.world, user_id).values()].filter(
    (day) => day === today(),
  ).length;
  // On tier 1, three requests accepted today leave 7. The lower limit of 0 matters if the tier
  // drops after offers were used.
  return { all, left: Math.max(0, all - usedToday) };
}

export function describeOfferQuota(context: Context) {
  // Guests get null and no error, so a page can ask for the quota before sign-in.
  if (!context.user) return null;
  const { all, left } = getOfferQuota(context);
  return {
    remaining: all
      ? { ar: `العروض المتبقية اليوم: ${left} من ${all}`, en: `Offers left today: ${left} of ${all}` }
      : { ar: 'تقديم العروض للمشتركين', en: 'Subscribers can make offers' },
    info: {
      ar: 'كل اتفاقية توافق عليها تُحسب عرضًا واحدًا. يزيد عدد العروض بحسب باقتك، ويتجدد كل يوم.',
      en: 'Each agreement that you accept counts as one offer. Larger packages include more offers, which renew every day.',
    },
  };
}

/**
 * Both a verified identity and a subscription are required, and a user who lacks both sees the
 * identity message first.
 */
export function requireSubscribedBroker(context: Context) {
  const user = requireUser(context);
  if (!user.iam_verified)
    throw localizedError(context, 'الرجاء توثيق هويتك أولًا', 'Please verify your identity first');
  if (!user.paid)
    throw localizedError(context, 'تقديم العروض للمشتركين فقط', 'Only subscribers can make offers');
  return user;
}

/** Accepts the agreement for a request. A request counts only once toward the daily limit. */
export function acceptRequest(context: Context, requestId: number) {
  const offers = getAcceptedRequests(context.world, requireSubscribedBroker(context).user_id);
  // Comes before the quota check, so a broker can open an accepted request again even with no
  // offers left. The first date is kept, so a later visit doesn't use up an offer of that day.
  if (offers.has(requestId)) return;
  if (!getOfferQuota(context).left) {
    throw localizedError(context, 'استخدمت كل عروض اليوم', "You have used all of today's offers");
  }
  offers.set(requestId, today());
}
