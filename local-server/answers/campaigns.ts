/*
 * Runs paid campaigns that put a listing first in the search, billed one day at a time. No timer
 * is involved: bringUpToDate settles the end, start, payer and daily payment when a list, a detail
 * query or a mutation reaches a campaign. The campaigns live in a map kept per world, and each
 * listing's sov_campaign_id mirrors whether its campaign is active. Counting follows that number
 * back to the campaign and adds to its latest paid day.
 */
import type { Resolvers, SovCampaign, SovDailyStats } from '@/contract/generated/server';
import {
  type Context,
  isInSight,
  isOwn,
  refuse,
  requireOwnListing,
  requireOwnListingInSight,
  requireUser,
} from '../context';
import { distanceKm } from '../market/places';
import type { StoredListing } from '../records';
import type { World } from '../world';
import { payFromWallet } from './payments/settle';

const DAY = 86400000;
// A phone's clock may be a little ahead.
const SOON = 60000;
const LEAST_BUDGET = 1000;

/**
 * The days are the paid ones in order of payment, so the last entry tells whether today is
 * covered.
 */
type Campaign = SovCampaign & {
  daily_budget: number;
  start_datetime: number;
  end_datetime: number;
  days: SovDailyStats[];
};

// Begins with the campaigns that some listings of the sample market have.
function createCampaigns(world: World) {
  const campaigns = new Map<number, Campaign>();
  for (const { id: listing_id, sov_campaign_id: id, user_id } of world.listings.values()) {
    const start_datetime = Date.now() - 3 * DAY;
    // An end of 0 means that the campaign has no end. With no paid days yet, the first update of
    // such a campaign charges for one.
    const terms = { daily_budget: 3000, start_datetime, end_datetime: 0, created_at: start_datetime };
    if (id) campaigns.set(id, { id, listing_id, user_id, status: 'ACTIVE', ...terms, days: [] });
  }
  return campaigns;
}
const campaignsOf = (world: World) => world.keep(createCampaigns);

/** The listing's latest, whether it runs or not. */
export const campaignOf = (world: World, id: number) =>
  [...campaignsOf(world).values()].findLast(({ listing_id }) => listing_id === id);

/** The listing has a campaign that runs, waits or can go on. */
export function hasCampaign(world: World, id: number) {
  // A listing without campaigns gives undefined here and so false. STOPPED and ON_HOLD count as
  // having one, because both can become active again.
  const status = campaignOf(world, id)?.status;
  return Boolean(status) && status !== 'ENDED';
}

// The day's budget is taken in advance, from who last changed the campaign and not from who looks at
// it. Without the points for it the campaign waits.
function payDay(context: Context, campaign: Campaign) {
  const now = Date.now();
  // The wallet charged is that of the campaign's user, so only the user in a copy of the context
  // is replaced. An unknown user has a balance of 0 and cannot pay.
  const payer = { ...context, user: context.world.people.get(campaign.user_id ?? 0) };
  // A paid day that still runs is not charged twice, however often the campaign is looked at.
  if ((campaign.days.at(-1)?.end_datetime ?? 0) > now) return 'ACTIVE';
  // A changed budget waits in next_daily_budget until a new day is bought; then it becomes the
  // daily budget and the waiting one is cleared.
  const budget = campaign.next_daily_budget ?? campaign.daily_budget;
  if ((payer.user?.points_balance ?? 0) < budget) return 'ON_HOLD';
  payFromWallet(payer, { type: 'campaign' }, budget);
  Object.assign(campaign, { daily_budget: budget, next_daily_budget: null });
  // The new day starts now and not where the last one ended, so days on which nobody asked are
  // never charged afterwards.
  campaign.days.push({ budget, start_datetime: now, end_datetime: now + DAY });
  return 'ACTIVE';
}

/** Time passes without anybody asking: what it has changed is made up for here. */
function bringUpToDate(context: Context, campaign: Campaign) {
  const listing = context.world.listings.get(campaign.listing_id);
  const { start_datetime, end_datetime } = campaign;
  const now = Date.now();
  // A campaign is over once its listing is gone or out of sight, or its end has passed. An end of
  // 0 is left out of the comparison, as it would otherwise lie in the past at once.
  const isOver = !listing || !isInSight(listing) || (end_datetime > 0 && end_datetime <= now);
  if (isOver) campaign.status = 'ENDED';
  else if (campaign.status === 'NOT_STARTED' && start_datetime <= now + SOON) campaign.status = 'ACTIVE';
  // Who was removed from the office has left it to the listing's owner.
  if (listing && !isOwn(listing, campaign.user_id ?? 0)) campaign.user_id = listing.user_id;
  // A campaign on hold tries to pay again on each update, so it resumes by itself once the balance
  // covers a day. Stopped, ended and not yet started ones are never charged here.
  if (campaign.status === 'ACTIVE' || campaign.status === 'ON_HOLD') {
    campaign.status = payDay(context, campaign);
  }
  // The search puts first whatever has a number there.
  if (listing) listing.sov_campaign_id = campaign.status === 'ACTIVE' ? campaign.id : 0;
  return campaign;
}

const withListing = (world: World, campaign: Campaign) => {
  const listing = world.readListing(campaign.listing_id);
  // The title is the content up to its first Arabic comma, or all of it when there is none.
  const [title] = (listing?.content ?? '').split('،');
  return { ...campaign, listing_title: title, listing_imgs: listing?.imgs };
};

/** Whoever has the listing has its campaigns. */
function ownCampaigns(context: Context) {
  const { user_id } = requireUser(context);
  // Ownership is read from the listing and not from the campaign's user_id, which only names who
  // pays. Campaigns of removed listings drop out here.
  return [...campaignsOf(context.world).values()].filter(({ listing_id }) => {
    const listing = context.world.listings.get(listing_id);
    return listing && isOwn(listing, user_id);
  });
}

function requireCampaign(context: Context, id: number) {
  // The search covers the user's own campaigns only, so somebody else's id gets the same answer as
  // an unknown one.
  const campaign = ownCampaigns(context).find((one) => one.id === id);
  if (!campaign) throw refuse(context, 'الحملة غير موجودة', 'Campaign not found');
  return bringUpToDate(context, campaign);
}

function requireBudget(context: Context, budget: number) {
  // Amounts are in hundredths of a riyal: the minimum of 1000 is the 10 SAR of the message.
  if (budget >= LEAST_BUDGET) return;
  throw refuse(
    context,
    'يجب ألا تقل الميزانية اليومية عن 10 ريال',
    'The daily budget must be at least 10 SAR',
  );
}

/**
 * Shared by update, stop and activate. The campaign is settled once by requireCampaign, so that
 * one whose end has passed is refused, and once more after the changes, so that the new status and
 * payer take effect before the answer is chosen.
 */
function change(context: Context, id: number, changes: Partial<Campaign>, ar: string, en: string) {
  const campaign = requireCampaign(context, id);
  if (campaign.status === 'ENDED') throw refuse(context, 'انتهت الحملة', 'The campaign has ended');
  const { user_id } = requireUser(context);
  // The user is set before this second settling, so a day bought now is paid by whoever made the
  // change.
  bringUpToDate(context, Object.assign(campaign, changes, { user_id, updated_at: Date.now() }));
  const done = context.language === 'ar' ? ar : en;
  if (campaign.status !== 'ON_HOLD') return { message: done };
  const waits =
    context.language === 'ar'
      ? 'الحملة معلقة حتى يغطي رصيد المحفظة ميزانية يوم واحد'
      : 'The campaign is on hold until your wallet balance covers a day.';
  // It was asked to run, and does not.
  return { message: changes.status === 'ACTIVE' ? waits : `${done.replace(/\.$/, '')}. ${waits}` };
}

/** What seekers do with a promoted listing counts for its campaign too. */
export function countInCampaign(world: World, listing: StoredListing, name: string) {
  // A listing without an active campaign has 0 here, and ids given out below begin at 1, so
  // nothing is found and nothing counted.
  const day = campaignsOf(world)
    .get(listing.sov_campaign_id ?? 0)
    ?.days.at(-1);
  // A counter that the day does not have yet starts from 0, which is why new days are stored
  // without any.
  if (day) Object.assign(day, { [name]: (Number(day[name as keyof SovDailyStats]) || 0) + 1 });
}

// The more listings of the kind there are, the more often another one is shown.
function shareAmong(rivals: StoredListing[], budget: number) {
  // A budget of 3000 against 25 rivals gives 3000 / (3000 + 1000) = 0.75. Without rivals the share
  // is 1.
  return Number((budget / (budget + 40 * rivals.length)).toFixed(4));
}

export const campaigns: Resolvers = {
  SovCampaignQueries: {
    list: (_, __, context) => {
      // The filter has made a new array, so reversing it leaves the map's order alone; the latest
      // campaigns come first.
      const own = ownCampaigns(context).reverse();
      const list = own.map((one) => withListing(context.world, bringUpToDate(context, one)));
      return { list, total: list.length };
    },
    getFullCampaignDetails: (_, { sov_campaign_id }, context) => {
      const campaign = requireCampaign(context, sov_campaign_id);
      return {
        sov_campaign: campaign,
        listing: context.world.readListing(campaign.listing_id),
        sov_daily_stats: [...campaign.days].reverse(),
      };
    },
    calculateViewPercentages: (_, { listing_id, daily_budget, radius }, context) => {
      const { id, category, city_id, district_id, location } = requireOwnListing(context, listing_id);
      // Rivals are other listings of the same category and city with status 0. The district and
      // radius shares narrow this list further, so neither can be lower than the city's.
      const rivals = [...context.world.listings.values()].filter(
        (one) => one.id !== id && one.category === category && one.city_id === city_id && one.status === 0,
      );
      // Without a radius, 2 km is used.
      const near = rivals.filter((one) => distanceKm(one.location, location) <= (radius ?? 2));
      const neighbours = rivals.filter((one) => one.district_id === district_id);
      return {
        city_view_percentage: shareAmong(rivals, daily_budget),
        district_view_percentage: shareAmong(neighbours, daily_budget),
        radius_view_percentage: shareAmong(near, daily_budget),
      };
    },
  },
  SovCampaignMutations: {
    create: (_, { data }, context) => {
      const { world } = context;
      const { user_id } = requireUser(context);
      const { id: listing_id } = requireOwnListingInSight(context, data.listing_id);
      requireBudget(context, data.daily_budget);
      if (hasCampaign(world, listing_id)) {
        throw refuse(context, 'لهذا الإعلان حملة تمييز بالفعل', 'This listing already has a campaign');
      }
      const now = Date.now();
      // One above the highest id in use; the 0 makes the first id 1 when the map is empty.
      const id = Math.max(0, ...campaignsOf(world).keys()) + 1;
      const campaign: Campaign = {
        ...data,
        end_datetime: data.end_datetime ?? 0,
        id,
        user_id,
        status: 'NOT_STARTED',
        created_at: now,
        updated_at: now,
        first_activation_date: now,
        days: [],
      };
      campaignsOf(world).set(id, campaign);
      // A campaign that starts now, or within the minute that SOON allows, becomes active and pays
      // its first day in this same call. A later one stays NOT_STARTED and costs nothing yet.
      return withListing(world, bringUpToDate(context, campaign));
    },
    update: (_, { sov_campaign_id, data: { daily_budget, end_datetime } }, context) => {
      requireBudget(context, daily_budget);
      // The running day has been paid for.
      const changes = { next_daily_budget: daily_budget, end_datetime: end_datetime ?? 0 };
      return change(context, sov_campaign_id, changes, 'تم تعديل الحملة', 'The campaign has been changed.');
    },
    // The paid day stays in the list, so activating again before it ends costs nothing.
    stop: (_, { sov_campaign_id }, context) =>
      change(context, sov_campaign_id, { status: 'STOPPED' }, 'تم إيقاف الحملة', 'The campaign has stopped.'),
    activate: (_, { sov_campaign_id }, context) =>
      change(context, sov_campaign_id, { status: 'ACTIVE' }, 'تم تفعيل الحملة', 'The campaign is active.'),
  },
};
