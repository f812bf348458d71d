/*
 * Runs quick sales, in which users make offers for a biddable listing. A sale is generated from
 * its listing on first use and then kept, with its offers, in the world's store. Clients refer to
 * it by a sale id, which is converted back to the listing's id for each lookup. Offers are saved
 * through saveBiddingOffer, which checks the sale and the amount again, whichever way the offer
 * was confirmed.
 */
import type { BiddingDetails, BiddingOffer, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireOwnListing, requireUser } from '../context';
import { createRandom } from '../random';
import { memoizeById, type World } from '../world';

const DAY = 86400000;
// A quick sale's id is its listing's id plus this number.
const SALE_ID_OFFSET = 10_000_000;

/**
 * The two omitted fields are worked out from `offers` for each request, since one of them depends
 * on who is asking.
 */
type Sale = Omit<BiddingDetails, 'user_offer' | 'current_number_of_bidders'> & { offers: BiddingOffer[] };

/**
 * Sales must be memoized, because new offers are written into the returned object and a fresh one
 * would lose them.
 */
const createSales = (world: World) =>
  memoizeById((id): Sale | null => {
    const listing = world.listings.get(id);
    if (!listing?.biddable) return null;
    // The seed depends on the listing's id alone, so a listing gets the same random numbers each
    // time. They are used up in order: adding, removing or moving a call changes the values after
    // it.
    const random = createRandom(id * 19);
    random.next();
    // The sale began at most 12 days ago and lasts at least 14, so a newly generated one has at
    // least two days left.
    const start = Date.now() - random.integer(1, 12) * DAY;
    // Takes 85% of the price, rounded to thousands: 1,234,000 gives 1,048,900, then 1,049,000.
    const lowestOffer = Math.round((listing.price * 0.85) / 1000) * 1000;
    const count = random.integer(0, 5);
    return {
      listing_bidding_id: SALE_ID_OFFSET + id,
      sale_start_date: start,
      sale_end_date: start + random.integer(14, 45) * DAY,
      min_offer_amount: lowestOffer,
      participation_fee: 500,
      status: 'ACTIVE',
      max_number_of_bidders: 50,
      terms: {
        ar: '- يلتزم المشتري بعرضه سبعة أيام.\n- تُسترد رسوم تقديم العرض إذا لم يكتمل البيع.',
        en: '- Your offer is binding for seven days.\n- The bid submission fee is refunded if the sale is not completed.',
      },
      offers: Array.from({ length: count }, (_, index) => {
        const bidder = world.people.get(100001 + random.integer(10, 2500));
        return {
          id: index + 1,
          user: { user_id: bidder?.user_id, phone: bidder?.phone, name: bidder?.name, img: bidder?.img },
          offer_amount: lowestOffer + random.integer(1, 20) * 5000,
          submitted_at: start + index * DAY,
        };
      }),
    };
  });
const findSale = (world: World, listingId: number) => world.getOrCreate(createSales)(listingId);

function requireSale(context: Context, saleId: number) {
  const sale = findSale(context.world, saleId - SALE_ID_OFFSET);
  if (!sale) throw localizedError(context, 'لا يوجد بيع سريع بهذا الرقم', 'Quick sale not found');
  return sale;
}

/**
 * Leave out the amount to check just that the sale is open, as when sending a code.
 */
function requireOpenSale(context: Context, sale: Sale, amount?: number) {
  const listing = context.world.listings.get(sale.listing_bidding_id - SALE_ID_OFFSET);
  // The sale also ends early when its listing is gone or has a status other than 0.
  if (sale.sale_end_date < Date.now() || listing?.status !== 0) {
    throw localizedError(context, 'انتهت فترة العروض', 'The sale has ended');
  }
  // An offer equal to the minimum is refused. It needn't exceed the other offers.
  if (amount !== undefined && amount <= sale.min_offer_amount) {
    throw localizedError(
      context,
      'يجب أن يكون العرض أعلى من الحد الأدنى',
      'The offer must be above the minimum',
    );
  }
}

const findOwnOffer = (sale: Sale, userId?: number) => sale.offers.find(({ user }) => user.user_id === userId);

/** Saves an offer. Call after the fee is paid (first offer) or the code is verified (later offers). */
export function saveBiddingOffer(context: Context, saleId: number, offer_amount: number) {
  const { user_id, phone, name, img } = requireUser(context);
  const sale = requireSale(context, saleId);
  requireOpenSale(context, sale, offer_amount);
  const submitted_at = Date.now();
  const earlier = findOwnOffer(sale, user_id);
  // A user has one offer per sale, so a later one replaces its amount and time but keeps its id
  // and position. The new amount may be lower than before.
  if (earlier) Object.assign(earlier, { offer_amount, submitted_at });
  else {
    const user = { user_id, phone, name, img };
    // Offers aren't removed, so the length plus one is an unused id: after three offers, the next
    // is 4.
    sale.offers.unshift({ id: sale.offers.length + 1, user, offer_amount, submitted_at });
  }
}

export const bidding: Resolvers = {
  ListingAuctionQueries: {
    getBiddingDetails: (_, { listing_id }, { world, user }) => {
      const sale = findSale(world, listing_id);
      if (!sale) return null;
      // Takes the offers out of the response, because they contain the bidders' names and phone
      // numbers. Visitors get their number and, if signed in, their own offer.
      const { offers, ...details } = sale;
      const userOffer = user && findOwnOffer(sale, user.user_id);
      return { ...details, current_number_of_bidders: offers.length, user_offer: userOffer ?? null };
    },
    getBiddingOfferBill: (_, { listing_bidding_id, offer_amount }, context) => {
      requireUser(context);
      requireSale(context, listing_bidding_id);
      // For an offer of 1,000,000, the commission is 25,000 and the tax 50,000, so the total is
      // 1,075,000. The participation fee isn't part of this bill.
      const fee = Math.round(offer_amount * 0.025);
      const tax = Math.round(offer_amount * 0.05);
      const total = offer_amount + fee + tax;
      const amount = (value: number) => value.toLocaleString('en');
      return {
        total,
        description: {
          ar: `قيمة العرض: ${amount(offer_amount)} ريال\nعمولة الوساطة (السعي) 2.5%: ${amount(fee)} ريال\nضريبة التصرفات العقارية 5%: ${amount(tax)} ريال\nالإجمالي: ${amount(total)} ريال`,
          en: `Offer: ${amount(offer_amount)} SAR\nCommission 2.5%: ${amount(fee)} SAR\nReal estate transaction tax 5%: ${amount(tax)} SAR\nTotal: ${amount(total)} SAR`,
        },
      };
    },
    listBiddingOffers: (_, { listing_bidding_id }, context) => {
      // The full offers, with the bidders' contact details, are for those who pass the listing's
      // ownership check.
      requireOwnListing(context, listing_bidding_id - SALE_ID_OFFSET);
      return requireSale(context, listing_bidding_id).offers;
    },
  },
  ListingAuctionMutations: {
    sendBiddingOfferOtp: (_, { listing_bidding_id }, context) => {
      const { phone } = requireUser(context);
      requireOpenSale(context, requireSale(context, listing_bidding_id));
      context.world.sendCode(phone, 'offer');
      return true;
    },
    verifyOtpAndSubmitBiddingOffer: (_, { otp_code, listing_bidding_id, offer_amount }, context) => {
      const { phone } = requireUser(context);
      // Checked before the code, so an offer that is too low gets its own error whatever code was
      // entered.
      requireOpenSale(context, requireSale(context, listing_bidding_id), offer_amount);
      if (!context.world.checkCode(phone, 'offer', otp_code)) {
        throw localizedError(context, 'رمز التحقق غير صحيح', 'Incorrect verification code');
      }
      saveBiddingOffer(context, listing_bidding_id, offer_amount);
      return true;
    },
  },
};
