/*
 * Maps transaction types to the services they pay for. `findPaidService` picks the entry for a
 * payload, `completePayment` runs its `provide`, and the payment history uses its name and
 * `recurs`. Entries without `provide` are only recorded as paid. Since `provide` runs before the
 * payment is recorded, throwing in it keeps the payment out of the history.
 */
import type { BothLanguages } from '@/contract/generated/server';
import {
  type Context,
  localizedError,
  requireOwnListing,
  requireOwnPublishedListing,
  requireUser,
} from '../../context';
import { nowInSeconds } from '../../world';
import { saveBiddingOffer } from '../bidding';
import { parseBoostPayment, startBoost } from '../boosts';
import { confirmPaidStay } from '../dailyRent/reservations';
import { payServiceOrder, serviceTransactionTypes } from '../orderedServices';
import { ejarTransactionTypes } from '../rentalContracts';
import { payRentDownPayment } from '../rentNowPayLater';
import { SPACE_FEE_TYPE, setSpaceFeePaid } from '../spaceFees';
import { addPoints } from './points';

type Payload = Record<string, unknown>;

/**
 * Payload values are unknown, so each `provide` converts what it needs. The `amount` is in
 * halalas.
 */
interface PaidService {
  name: BothLanguages;
  /** Provides the paid service. Throws if the service is no longer available. */
  provide?: (context: Context, payload: Payload, amount: number) => void;
  /** Whether the fee is due again each year. */
  recurs?: boolean;
}

/**
 * In seconds, to match `nowInSeconds`.
 */
const YEAR = 365 * 86400;

const createPackageService = (tier: number, ar: string, en: string): PaidService => ({
  name: { ar: `باقة ${ar}`, en: `${en} package` },
  provide: (context) => {
    // Replaces the user's current package. The year counts from the moment of payment, so time
    // left on an earlier package isn't added.
    Object.assign(requireUser(context), { paid: tier, paid_until: nowInSeconds() + YEAR });
  },
  recurs: true,
});

/**
 * All three owner fees set the same flag on the user, so they differ only in the name shown in the
 * history.
 */
const createOwnerFeeService = (ar: string, en: string): PaidService => ({
  name: { ar, en },
  provide: (context) => {
    requireUser(context).fee = 1;
  },
});

const boostService: PaidService = {
  name: { ar: 'ترقية إعلان', en: 'Listing promotion' },
  // The listing and the kind of boost are encoded in the type itself, not in separate payload
  // fields. If parsing gives nothing, the lookup runs with id 0. The ownership check comes before
  // the boost starts.
  provide: (context, { type }) => {
    const boost = parseBoostPayment(type);
    const { id } = requireOwnPublishedListing(context, boost?.id ?? 0);
    startBoost(context.world, id, boost?.target ?? 0);
  },
};

// Paid services by transaction type. Campaigns have no type number, because only the wallet pays for them.
const services: Record<string, PaidService> = {
  campaign: { name: { ar: 'حملة تمييز إعلان', en: 'Promotion campaign' } },
  // Packages for offices and brokers.
  1: createPackageService(1, 'الوسيط المشترك', 'Subscribed agent'),
  2: createPackageService(2, 'الوسيط المميز', 'Premium agent'),
  3: createPackageService(3, 'الوسيط المحترف', 'Professional agent'),
  4: createOwnerFeeService('عمولة بيع', 'Sale commission'),
  5: createOwnerFeeService('عمولة تأجير', 'Rent commission'),
  25: createOwnerFeeService('رسوم إعلان', 'Advertising fee'),
  [SPACE_FEE_TYPE]: {
    name: { ar: 'رسوم المساحة الإعلانية', en: 'Advertising space fee' },
    // Needs just an own listing, not a published one, because paying this fee is what publishes
    // it.
    provide: (context, { listing_id }) => {
      const listing = requireOwnListing(context, Number(listing_id));
      setSpaceFeePaid(context.world, listing.id);
      // The fee includes the ad license.
      listing.published = 1;
    },
  },
  30: {
    name: { ar: 'رسوم الإعلان الفريد', en: 'Unique listing fee' },
    provide: (context, { listing_id }) => {
      const { id, unique_listing } = requireOwnPublishedListing(context, Number(listing_id));
      // Refuses a second payment for the same listing before anything is changed.
      if (unique_listing)
        throw localizedError(context, 'إعلانك فريد بالفعل', 'Your listing is already unique');
      // Sets the flag on the record in the world's map of listings.
      Object.assign(context.world.listings.get(id) ?? {}, { unique_listing: 1 });
    },
  },
  41: { name: { ar: 'الحجز اليومي', en: 'Daily-rent booking' }, provide: confirmPaidStay },
  [serviceTransactionTypes.photography]: {
    name: { ar: 'التصوير الاحترافي', en: 'Professional photography' },
    provide: payServiceOrder,
  },
  [serviceTransactionTypes.virtualTour]: {
    name: { ar: 'جولة افتراضية', en: 'Virtual tour' },
    provide: payServiceOrder,
  },
  [serviceTransactionTypes.conveyance]: {
    name: { ar: 'إفراغ العقار', en: 'Listing titling' },
    provide: payServiceOrder,
  },
  [ejarTransactionTypes.residential]: { name: { ar: 'رسوم عقد سكني', en: 'Residential contract fee' } },
  [ejarTransactionTypes.commercial]: { name: { ar: 'رسوم عقد تجاري', en: 'Commercial contract fee' } },
  53: {
    name: { ar: 'رسوم تقديم عرض في البيع السريع', en: 'Quick sale bid submission fee' },
    // Type 53 pays for submitting a bid, so the bid itself is saved only here, with the offer
    // taken from the payload and not from the fee amount.
    provide: (context, { listing_bidding_id, offer_amount }) =>
      saveBiddingOffer(context, Number(listing_bidding_id), Number(offer_amount)),
  },
  62: {
    name: { ar: 'إضافة رصيد إلى المحفظة', en: 'Wallet top-up' },
    // Ignores the payload and credits the amount unchanged, because one point equals one halala:
    // paying 50 riyals (5000) adds 5000 points.
    provide: (context, _, amount) => addPoints(context, amount),
  },
  70: { name: { ar: 'الدفعة الأولى للإيجار', en: 'Rent down payment' }, provide: payRentDownPayment },
};

/**
 * Stands in for types missing from the table, so such payments still get a name in the history. It
 * provides nothing and doesn't recur.
 */
const otherService: PaidService = { name: { ar: 'خدمة عقارية', en: 'Property service' } };

/**
 * Boost types contain more than a fixed number, so they are recognized by prefix and can't be keys
 * in the table. Converting to text lets 41 and '41' find the same entry.
 */
export const findPaidService = ({ type }: Payload): PaidService =>
  String(type).startsWith('boost_') ? boostService : (services[String(type)] ?? otherService);
