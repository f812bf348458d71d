/*
 * Meters the agreements that brokers approve against a daily allowance set by their package.
 * Approving first checks that the user is signed in, verified and paying, then looks at what is
 * left, and only then records the request with the day. The quota is never stored: it is counted
 * from those records, for the check and for the text shown to the user. Ignored requests are a
 * separate set that the quota does not read.
 */
import { type Context, refuse, requireUser } from '../../context';
import { dateOf, lazily, type World } from '../../world';

// By the tier of the package.
const offersADay = [0, 10, 20, 30];
const createApproved = () => lazily(() => new Map<number, string>());
const createIgnored = () => lazily(() => new Set<number>());

const today = () => dateOf(Date.now());

/** The requests whose agreement a broker has approved, with the day. */
const approved = (world: World, userId: number) => world.keep(createApproved)(userId);
export const ignored = (world: World, userId: number) => world.keep(createIgnored)(userId);

function quotaOf(context: Context) {
  const { user_id, paid } = requireUser(context);
  const all = offersADay[paid ?? 0] ?? 0;
  // Entries of earlier days stay in the map and merely stop matching, so the quota renews at the
  // change of date without a reset.
  const used = [...approved(context.world, user_id).values()].filter((day) => day === today()).length;
  return { all, left: Math.max(0, all - used) };
}

export function describeQuota(context: Context) {
  if (!context.user) return null;
  const { all, left } = quotaOf(context);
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

export function requireBroker(context: Context) {
  const user = requireUser(context);
  if (!user.iam_verified)
    throw refuse(context, 'الرجاء توثيق هويتك أولًا', 'Please verify your identity first');
  if (!user.paid) throw refuse(context, 'تقديم العروض للمشتركين فقط', 'Only subscribers can make offers');
  return user;
}

/** A second offer for the same request costs nothing. */
export function approve(context: Context, requestId: number) {
  const offers = approved(context.world, requireBroker(context).user_id);
  // Checked before the quota, so a repeated approval succeeds even when nothing is left, and the
  // request keeps its first day.
  if (offers.has(requestId)) return;
  if (!quotaOf(context).left) {
    throw refuse(context, 'استخدمت كل عروض اليوم', "You have used all of today's offers");
  }
  offers.set(requestId, today());
}
