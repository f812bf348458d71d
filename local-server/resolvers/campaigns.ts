/*
 * Manages campaigns that show a listing first in search for a daily budget paid from the wallet.
 * No timer runs: updateCampaign moves a campaign through its statuses and charges for a new day
 * when somebody reads or changes it. Its last entry in `days` is the latest paid day, which
 * decides whether a payment is due and also collects the counted actions. The listing's
 * `sov_campaign_id` links it to its active campaign and is 0 without one.
 */
import type { Resolvers, SovCampaign, SovDailyStats } from '@/contract/generated/server';
import {
  type Context,
  isOwnListing,
  isPublished,
  localizedError,
  requireOwnListing,
  requireOwnPublishedListing,
  requireUser,
} from '../context';
import { getDistanceKm } from '../market/places';
import type { StoredListing } from '../records';
import type { World } from '../world';
import { payFromWallet } from './payments/completePayment';

const DAY = 86400000;
// Tolerance in milliseconds for phones whose clock is slightly ahead.
const CLOCK_TOLERANCE = 60000;
/**
 * In wallet points: 1000 points are the 10 SAR of the error message, so 100 points make one riyal.
 */
const MIN_DAILY_BUDGET = 1000;

/**
 * Makes the fields that the calculations rely on mandatory. An `end_datetime` of 0 means that the
 * campaign has no end, and `days` is in order of time, with the latest day last.
 */
type Campaign = SovCampaign & {
  daily_budget: number;
  start_datetime: number;
  end_datetime: number;
  days: SovDailyStats[];
};

// Creates the campaigns of the sample listings.
function createCampaigns(world: World) {
  const campaigns = new Map<number, Campaign>();
  for (const { id: listing_id, sov_campaign_id: id, user_id } of world.listings.values()) {
    // These campaigns started three days ago but have no paid days, so their first update tries to
    // charge one.
    const start_datetime = Date.now() - 3 * DAY;
    const terms = { daily_budget: 3000, start_datetime, end_datetime: 0, created_at: start_datetime };
    if (id) campaigns.set(id, { id, listing_id, user_id, status: 'ACTIVE', ...terms, days: [] });
  }
  return campaigns;
}
const getCampaigns = (world: World) => world.getOrCreate(createCampaigns);

/** Returns a listing's latest campaign, whether it is running or not. */
export const getLatestCampaign = (world: World, listingId: number) =>
  [...getCampaigns(world).values()].findLast(({ listing_id }) => listing_id === listingId);

/** Checks whether a listing has a campaign that hasn't ended. */
export function hasOpenCampaign(world: World, listingId: number) {
  // Stopped campaigns and those on hold count as open too, so they block a new campaign for the
  // listing.
  const status = getLatestCampaign(world, listingId)?.status;
  return Boolean(status) && status !== 'ENDED';
}

// Charges the daily budget in advance to the user who last changed the campaign, not to the current user. The
// campaign is on hold while that user has too few points.
function payDailyBudget(context: Context, campaign: Campaign) {
  const now = Date.now();
  // The payment is taken from the context's user, so a copy of the context with the payer in it is
  // passed on.
  const payer = { ...context, user: context.world.people.get(campaign.user_id ?? 0) };
  // While the latest paid day is still running, nothing is charged. Repeated reads and a restart
  // on the same day are therefore free.
  if ((campaign.days.at(-1)?.end_datetime ?? 0) > now) return 'ACTIVE';
  const budget = campaign.next_daily_budget ?? campaign.daily_budget;
  // Returns before anything is changed, so a new budget stays pending and the next update tries
  // again.
  if ((payer.user?.points_balance ?? 0) < budget) return 'ON_HOLD';
  payFromWallet(payer, { type: 'campaign' }, budget);
  Object.assign(campaign, { daily_budget: budget, next_daily_budget: null });
  // The new day starts now, not at the end of the previous one, so time in which nobody read the
  // campaign isn't charged. If a day ended on Monday and the next read is on Wednesday, one day is
  // paid, and it lasts until Thursday.
  campaign.days.push({ budget, start_datetime: now, end_datetime: now + DAY });
  return 'ACTIVE';
}

/** Updates a campaign's status and daily payment. Call before reading a campaign: no timer does this. */
function updateCampaign(context: Context, campaign: Campaign) {
  const listing = context.world.listings.get(campaign.listing_id);
  const { start_datetime, end_datetime } = campaign;
  const now = Date.now();
  // An end of 0 must be excluded here, or campaigns without an end would be over at once.
  // Unpublishing the listing ends its campaign as well.
  const isOver = !listing || !isPublished(listing) || (end_datetime > 0 && end_datetime <= now);
  if (isOver) campaign.status = 'ENDED';
  else if (campaign.status === 'NOT_STARTED' && start_datetime <= now + CLOCK_TOLERANCE)
    campaign.status = 'ACTIVE';
  // If the user has left the office, the campaign passes to the listing's owner.
  if (listing && !isOwnListing(listing, campaign.user_id ?? 0)) campaign.user_id = listing.user_id;
  // Must come after the changes of status and payer above: a campaign that has just started pays
  // its first day here, and one that has ended pays nothing. Campaigns on hold are included so
  // that they resume once the balance is sufficient.
  if (campaign.status === 'ACTIVE' || campaign.status === 'ON_HOLD') {
    campaign.status = payDailyBudget(context, campaign);
  }
  // Search shows listings with a `sov_campaign_id` first.
  if (listing) listing.sov_campaign_id = campaign.status === 'ACTIVE' ? campaign.id : 0;
  return campaign;
}

const withListing = (world: World, campaign: Campaign) => {
  const listing = world.readListing(campaign.listing_id);
  // The title is the listing's text up to its first Arabic comma.
  const [title] = (listing?.content ?? '').split('،');
  return { ...campaign, listing_title: title, listing_imgs: listing?.imgs };
};

/** Returns the campaigns of all listings that the user owns or manages. */
function getOwnCampaigns(context: Context) {
  // The campaigns are returned as stored, so callers must pass them to updateCampaign before using
  // their status.
  const { user_id } = requireUser(context);
  return [...getCampaigns(context.world).values()].filter(({ listing_id }) => {
    const listing = context.world.listings.get(listing_id);
    return listing && isOwnListing(listing, user_id);
  });
}

/**
 * Returns the campaign already updated, which may have charged a day or ended it.
 */
function requireCampaign(context: Context, id: number) {
  const campaign = getOwnCampaigns(context).find((campaign) => campaign.id === id);
  if (!campaign) throw localizedError(context, 'الحملة غير موجودة', 'Campaign not found');
  return updateCampaign(context, campaign);
}

function requireBudget(context: Context, budget: number) {
  if (budget >= MIN_DAILY_BUDGET) return;
  throw localizedError(
    context,
    'يجب ألا تقل الميزانية اليومية عن 10 ريال',
    'The daily budget must be at least 10 SAR',
  );
}

/**
 * Changes a campaign on behalf of the current user and returns the message to show. The update in
 * requireCampaign comes first, so that a campaign whose time has run out is refused instead of
 * changed.
 */
function changeCampaign(context: Context, id: number, changes: Partial<Campaign>, ar: string, en: string) {
  const campaign = requireCampaign(context, id);
  if (campaign.status === 'ENDED') throw localizedError(context, 'انتهت الحملة', 'The campaign has ended');
  const { user_id } = requireUser(context);
  // The current user becomes the payer, and this must be set before the update, which may charge a
  // day at once.
  updateCampaign(context, Object.assign(campaign, changes, { user_id, updated_at: Date.now() }));
  const successMessage = context.language === 'ar' ? ar : en;
  if (campaign.status !== 'ON_HOLD') return { message: successMessage };
  // The success message may end with a period, which is removed because the joined text adds its
  // own.
  const onHoldMessage =
    context.language === 'ar'
      ? 'الحملة معلقة حتى يغطي رصيد المحفظة ميزانية يوم واحد'
      : 'The campaign is on hold until your wallet balance covers a day.';
  // A campaign that was activated but is on hold gets no success message.
  return {
    message:
      changes.status === 'ACTIVE' ? onHoldMessage : `${successMessage.replace(/\.$/, '')}. ${onHoldMessage}`,
  };
}

/** Counts a view, call or other action for the listing's running campaign. */
export function countCampaignAction(world: World, listing: StoredListing, counterName: string) {
  // Campaign ids start at 1, so a listing with the id 0 or none finds no campaign and nothing is
  // counted.
  const day = getCampaigns(world)
    .get(listing.sov_campaign_id ?? 0)
    ?.days.at(-1);
  if (day) Object.assign(day, { [counterName]: (Number(day[counterName as keyof SovDailyStats]) || 0) + 1 });
}

// Estimates the share of views that a budget buys: the more competing listings, the smaller the share.
function estimateViewShare(competitors: StoredListing[], budget: number) {
  // A budget of 3000 against 10 competitors gives 3000 / (3000 + 400), rounded to 0.8824. Without
  // competitors, the share is 1.
  return Number((budget / (budget + 40 * competitors.length)).toFixed(4));
}

export const campaigns: Resolvers = {
  SovCampaignQueries: {
    list: (_, __, context) => {
      // Campaigns are stored in order of creation, so the latest comes first. Reading the list
      // updates each campaign in it and can therefore charge several days.
      const campaigns = getOwnCampaigns(context).reverse();
      const list = campaigns.map((campaign) => withListing(context.world, updateCampaign(context, campaign)));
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
      // Competitors are the other listings with status 0 in the same category and city. The two
      // narrower groups are taken from these, so their shares are at least as large as the city's.
      const competitors = [...context.world.listings.values()].filter(
        (listing) =>
          listing.id !== id &&
          listing.category === category &&
          listing.city_id === city_id &&
          listing.status === 0,
      );
      // Without a radius, 2 km is used. A listing beyond the city's limits isn't counted, however
      // close it is.
      const nearby = competitors.filter(
        (listing) => getDistanceKm(listing.location, location) <= (radius ?? 2),
      );
      const neighbours = competitors.filter((listing) => listing.district_id === district_id);
      return {
        city_view_percentage: estimateViewShare(competitors, daily_budget),
        district_view_percentage: estimateViewShare(neighbours, daily_budget),
        radius_view_percentage: estimateViewShare(nearby, daily_budget),
      };
    },
  },
  SovCampaignMutations: {
    create: (_, { data }, context) => {
      const { world } = context;
      const { user_id } = requireUser(context);
      const { id: listing_id } = requireOwnPublishedListing(context, data.listing_id);
      requireBudget(context, data.daily_budget);
      if (hasOpenCampaign(world, listing_id)) {
        throw localizedError(
          context,
          'لهذا الإعلان حملة تمييز بالفعل',
          'This listing already has a campaign',
        );
      }
      const now = Date.now();
      // One more than the highest id: 3 and 7 give 8. The 0 makes the first id 1 when there are no
      // campaigns, as 0 stands for none.
      const id = Math.max(0, ...getCampaigns(world).keys()) + 1;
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
      getCampaigns(world).set(id, campaign);
      // If the start time has come, this update activates the campaign and charges its first day,
      // so the response may already say ACTIVE or ON_HOLD.
      return withListing(world, updateCampaign(context, campaign));
    },
    update: (_, { sov_campaign_id, data: { daily_budget, end_datetime } }, context) => {
      // Leaving out the end time removes an earlier one, since 0 means no end.
      requireBudget(context, daily_budget);
      // The current day is already paid, so the new budget applies from the next day.
      const changes = { next_daily_budget: daily_budget, end_datetime: end_datetime ?? 0 };
      return changeCampaign(
        context,
        sov_campaign_id,
        changes,
        'تم تعديل الحملة',
        'The campaign has been changed.',
      );
    },
    // Stopping pays nothing back. The paid day is kept, so activating the campaign again before
    // that day ends costs nothing.
    stop: (_, { sov_campaign_id }, context) =>
      changeCampaign(
        context,
        sov_campaign_id,
        { status: 'STOPPED' },
        'تم إيقاف الحملة',
        'The campaign has stopped.',
      ),
    // Also starts a campaign whose start time hasn't come yet, since the status is set directly.
    // With too few points, it ends up on hold and the message says so.
    activate: (_, { sov_campaign_id }, context) =>
      changeCampaign(
        context,
        sov_campaign_id,
        { status: 'ACTIVE' },
        'تم تفعيل الحملة',
        'The campaign is active.',
      ),
  },
};
