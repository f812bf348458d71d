/*
 * Connects the daily rental API to the calendar, bookings, reservations and payouts. Queries about
 * prices and free days combine weekday prices, prices for single days and reserved days, which are
 * looked up by midnight UTC, so incoming dates are rounded down to it first. Changes to a
 * listing's settings check ownership before touching anything. They then edit the stored maps,
 * lists and objects in place, which is how later queries see them.
 */
import type { IcalLink, Resolvers } from '@/contract/generated/server';
import { localizedError, requireListing, requireOwnListing, requireUser } from '../../context';
import { memoizeById } from '../../world';
import { findBookingRecords, getBookingRecord } from './bookings';
import {
  calculateStayPrice,
  DAY,
  getDiscounts,
  getNightPrice,
  getSingleDayPrices,
  getWeekdayPrices,
  startOfDay,
  startOfToday,
} from './calendar';
import { COMMISSION, getPayouts } from './payouts';
import { getReservedDays, setDayClosed, startReservation } from './reservations';

/**
 * Days shown in the price calendar, today included.
 */
const UPCOMING = 180;

/**
 * Each listing gets its own array, which the link mutations change directly.
 */
const createLinks = () => memoizeById((): IcalLink[] => []);

export const dailyRent: Resolvers = {
  DailyRentingQueries: {
    // Both values are fractions in spite of their names: 0.15 means 15%. The commission is the
    // constant exported by the payouts code, so the two can't differ.
    getServiceConfiguration: () => ({ vat_percentage: 0.15, tarvik_percentage: COMMISSION }),
    // Open to guests, so it gives only the dates and not who reserved them. The default sort
    // compares as text, which matches time order because present-day timestamps have the same
    // number of digits.
    getReservedDatesOfListing: (_, { listing_id }, { world }) =>
      [...getReservedDays(world, listing_id).keys()].sort().map((reserved_date) => ({ reserved_date })),
    // The flag is true for a day that the owner closed and false for one that a guest booked.
    getReservedDatesOfListingForOwner: (_, { listing_id }, context) => {
      requireOwnListing(context, listing_id);
      return [...getReservedDays(context.world, listing_id)]
        .sort(([first], [second]) => first - second)
        .map(([reserved_date, is_reserved_by_owner]) => ({ reserved_date, is_reserved_by_owner }));
    },
    getCalculatedBookingPriceWithDiscount: (_, { listing_id, start_date, end_date }, context) => {
      const listing = requireListing(context, listing_id);
      // Compares whole days, since a stay from morning to evening of one day has no night to
      // charge.
      if (startOfDay(end_date) <= startOfDay(start_date)) {
        throw localizedError(
          context,
          'يجب أن يكون تاريخ الخروج بعد تاريخ الدخول',
          'Check-out must be after check-in',
        );
      }
      return calculateStayPrice(context.world, listing, start_date, end_date);
    },
    getDailyPricesOfListing: (_, { listing_id }, context) => {
      requireOwnListing(context, listing_id);
      // The map keeps the order in which it was filled, Sunday first, and changing a price doesn't
      // move its day.
      return [...getWeekdayPrices(context.world, listing_id)].map(([day, price]) => ({ day, price }));
    },
    getUpcomingListingDailyPrices: (_, { listing_id }, context) => {
      const { world } = context;
      requireOwnListing(context, listing_id);
      // Read once for all the days below. Its keys are midnights, so `day_date` must be an exact
      // midnight to be found.
      const reserved = getReservedDays(world, listing_id);
      return Array.from({ length: UPCOMING }, (_, index) => {
        const day_date = startOfToday() + index * DAY;
        return {
          day_date,
          price: getNightPrice(world, listing_id, day_date),
          availability: !reserved.has(day_date),
          price_setter: getSingleDayPrices(world, listing_id).has(day_date)
            ? 'USER_SPECIFIC_DAY'
            : 'USER_WEEK_DAY',
        };
      });
    },
    getListingDiscount: (_, { listing_id }, context) =>
      getDiscounts(context.world, requireOwnListing(context, listing_id).id),
    // The same search serves guests and hosts. The role decides which id must be the user's and
    // whose contact details are shown.
    getMyBookingRecords: (_, page, context) =>
      findBookingRecords(context.world, 'guestId', requireUser(context).user_id, page),
    getMyListingsBookingRecords: (_, page, context) =>
      findBookingRecords(context.world, 'hostId', requireUser(context).user_id, page),
    getBookingDetailsByBookingId: (_, { booking_id }, context) => getBookingRecord(context, booking_id),
    getIcalLinks: (_, { listing_id }, context) =>
      context.world.getOrCreate(createLinks)(requireOwnListing(context, listing_id).id),
    getReferralLink: (_, { listing_id }, context) => {
      const { id } = requireOwnListing(context, listing_id);
      // Listing 42 gets the code R42, so the code can be worked out from the id and isn't stored.
      return {
        link: `${context.origin}/site/listing/${id}?referral_code=R${id}`,
        description: JSON.stringify({
          ar: {
            description: 'شارك الرابط مع ضيوفك ليحجزوا وحدتك مباشرة.',
            bold_title: 'مزايا الحجز عبر رابطك',
            list: ['عمولة أقل على كل حجز', 'يصل الضيف إلى وحدتك دون بحث'],
          },
          en: {
            description: 'Share the link with your guests so they can book your unit directly.',
            bold_title: 'Benefits of booking through your link',
            list: ['A lower commission on each booking', 'Guests reach your unit without searching'],
          },
        }),
      };
    },
  },
  DailyRentingMutations: {
    updateDailyPricesOfListing: (_, { listing_id, daily_price_changes }, context) => {
      requireOwnListing(context, listing_id);
      const prices = getWeekdayPrices(context.world, listing_id);
      // Null entries are skipped and weekdays that aren't sent keep their price. Days with a price
      // of their own aren't affected.
      for (const change of daily_price_changes) if (change) prices.set(change.day, change.price);
      return true;
    },
    updateOwnerReservedDatesOfListing: (_, { listing_id, list_of_changes }, context) => {
      requireOwnListing(context, listing_id);
      const reserved = getReservedDays(context.world, listing_id);
      // Drops null entries, so that the code below can read each change without checking.
      const changes = list_of_changes.flatMap((change) => (change ? [change] : []));
      // Only false means booked by a guest. A free day gives undefined and a day closed by the
      // owner gives true, and both may be changed. All changes are checked before the first is
      // applied, so a refused request leaves the calendar as it was.
      if (changes.some(({ date }) => reserved.get(startOfDay(date)) === false)) {
        throw localizedError(
          context,
          'لا يمكن تعديل أيام محجوزة من ضيف',
          "You can't change days that a guest has booked",
        );
      }
      for (const { date, to_be_reserved } of changes) {
        setDayClosed(context.world, listing_id, startOfDay(date), to_be_reserved);
      }
      return true;
    },
    initiateListingReservation: (_, stay, context) => startReservation(context, stay),
    updateListingDiscount: (_, { listing_id, ...discount }, context) => {
      requireOwnListing(context, listing_id);
      // The listing id has been taken out above, so only percentages are tested. Both 0 and 100
      // are allowed.
      if (Object.values(discount).some((percent) => percent < 0 || percent > 100)) {
        throw localizedError(
          context,
          'يجب أن يكون الخصم بين 0 و100%',
          'The discount must be between 0 and 100%',
        );
      }
      // Overwrites only the discounts that were sent, so the owner can change one length of stay
      // and keep the others.
      Object.assign(getDiscounts(context.world, listing_id), discount);
      return true;
    },
    updateSingleDayPriceOfListing: (_, { listing_id, new_price, date }, context) => {
      requireOwnListing(context, listing_id);
      const prices = getSingleDayPrices(context.world, listing_id);
      // A price of 0 resets the day to its weekday's price.
      if (new_price > 0) prices.set(startOfDay(date), new_price);
      else prices.delete(startOfDay(date));
      return true;
    },
    addIcalLink: (_, { listing_id, platform, link }, context) => {
      requireOwnListing(context, listing_id);
      const links = context.world.getOrCreate(createLinks)(listing_id);
      if (!/^https?:\/\/\S+$/.test(link))
        throw localizedError(context, 'الرابط غير صحيح', 'Enter a valid link');
      // Compares the exact text, so two spellings of the same address count as different links.
      if (links.some((existing) => existing.link === link)) {
        throw localizedError(context, 'الرابط مضاف من قبل', 'This link has already been added');
      }
      links.push({ link, platform });
      return true;
    },
    deleteIcalLink: (_, { listing_id, link }, context) => {
      requireOwnListing(context, listing_id);
      const links = context.world.getOrCreate(createLinks)(listing_id);
      const index = links.findIndex((existing) => existing.link === link);
      // An unknown link gives false and not an error. Without this check, `splice` with -1 would
      // remove the last link.
      if (index < 0) return false;
      // Removes from the stored array itself. A filtered copy would leave the stored links
      // unchanged.
      links.splice(index, 1);
      return true;
    },
  },
  UserQueries: {
    getPayouts: (_, { offset, limit }, context) => {
      const user = requireUser(context);
      const all = getPayouts(context.world, user.user_id);
      // The offset is a position in the list, and the total counts all payouts, not just this
      // page.
      return { payouts: all.slice(offset, offset + limit), total: all.length };
    },
    getPayout: (_, { payout_id }, context) => {
      const { user_id, iban, iban_bank } = requireUser(context);
      // Searches only the user's own payouts, so another user's id gives null.
      const payout = getPayouts(context.world, user_id).find((payout) => payout.payout_id === payout_id);
      // The bank details come from the current account and are added to a copy, so the payout
      // itself isn't changed.
      return payout ? { ...payout, user: { iban, iban_bank } } : null;
    },
  },
};
