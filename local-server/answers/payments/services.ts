import type { BothLanguages } from '@/contract/generated/server';
import {
  type Context,
  refuse,
  requireOwnListing,
  requireOwnListingInSight,
  requireUser,
} from '../../context';
import { seconds } from '../../world';
import { submitOffer } from '../bidding';
import { readBoost, startBoost } from '../boosts';
import { bookPaidStay } from '../dailyRent/reservations';
import { orderedServices, payOrder } from '../orderedServices';
import { ejarFees } from '../rentalContracts';
import { payDownPayment } from '../rentNowPayLater';
import { paySpaceFee, SPACE_FEE } from '../spaceFees';
import { addPoints } from './points';

type Payload = Record<string, unknown>;

interface Service {
  name: BothLanguages;
  /** What changes once it is paid for. It refuses what cannot be had any more. */
  give?: (context: Context, payload: Payload, amount: number) => void;
  /** Comes again each year. */
  recurs?: boolean;
}

const YEAR = 365 * 86400;

const membership = (tier: number, ar: string, en: string): Service => ({
  name: { ar: `باقة ${ar}`, en: `${en} package` },
  give: (context) => {
    Object.assign(requireUser(context), { paid: tier, paid_until: seconds() + YEAR });
  },
  recurs: true,
});

const ownersFee = (ar: string, en: string): Service => ({
  name: { ar, en },
  give: (context) => {
    requireUser(context).fee = 1;
  },
});

const boost: Service = {
  name: { ar: 'ترقية إعلان', en: 'Listing promotion' },
  give: (context, { type }) => {
    const boost = readBoost(type);
    const { id } = requireOwnListingInSight(context, boost?.id ?? 0);
    startBoost(context.world, id, boost?.target ?? 0);
  },
};

// By transaction type. The days of a campaign, paid from the wallet, have none.
const services: Record<string, Service> = {
  campaign: { name: { ar: 'حملة تمييز إعلان', en: 'Promotion campaign' } },
  // One of the packages that offices and brokers buy.
  1: membership(1, 'الوسيط المشترك', 'Subscribed agent'),
  2: membership(2, 'الوسيط المميز', 'Premium agent'),
  3: membership(3, 'الوسيط المحترف', 'Professional agent'),
  4: ownersFee('عمولة بيع', 'Sale commission'),
  5: ownersFee('عمولة تأجير', 'Rent commission'),
  25: ownersFee('رسوم إعلان', 'Advertising fee'),
  [SPACE_FEE]: {
    name: { ar: 'رسوم المساحة الإعلانية', en: 'Advertising space fee' },
    give: (context, { listing_id }) => {
      paySpaceFee(context.world, requireOwnListing(context, Number(listing_id)).id);
    },
  },
  30: {
    name: { ar: 'رسوم الإعلان الفريد', en: 'Unique listing fee' },
    give: (context, { listing_id }) => {
      const { id, unique_listing } = requireOwnListingInSight(context, Number(listing_id));
      if (unique_listing) throw refuse(context, 'إعلانك فريد بالفعل', 'Your listing is already unique');
      Object.assign(context.world.listings.get(id) ?? {}, { unique_listing: 1 });
    },
  },
  41: { name: { ar: 'الحجز اليومي', en: 'Daily-rent booking' }, give: bookPaidStay },
  [orderedServices.photography]: {
    name: { ar: 'التصوير الاحترافي', en: 'Professional photography' },
    give: payOrder,
  },
  [orderedServices.virtualTour]: { name: { ar: 'جولة افتراضية', en: 'Virtual tour' }, give: payOrder },
  [orderedServices.conveyance]: { name: { ar: 'إفراغ العقار', en: 'Listing titling' }, give: payOrder },
  [ejarFees.residential]: { name: { ar: 'رسوم عقد سكني', en: 'Residential contract fee' } },
  [ejarFees.commercial]: { name: { ar: 'رسوم عقد تجاري', en: 'Commercial contract fee' } },
  53: {
    name: { ar: 'رسوم تقديم عرض في البيع السريع', en: 'Quick sale bid submission fee' },
    give: (context, { listing_bidding_id, offer_amount }) =>
      submitOffer(context, Number(listing_bidding_id), Number(offer_amount)),
  },
  62: {
    name: { ar: 'إضافة رصيد إلى المحفظة', en: 'Wallet top-up' },
    give: (context, _, amount) => addPoints(context, amount),
  },
  70: { name: { ar: 'الدفعة الأولى للإيجار', en: 'Rent down payment' }, give: payDownPayment },
};

const other: Service = { name: { ar: 'خدمة عقارية', en: 'Property service' } };

export const findService = ({ type }: Payload): Service =>
  String(type).startsWith('boost_') ? boost : (services[String(type)] ?? other);
