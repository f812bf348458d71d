import type { BiddingDetails, BiddingOffer, Resolvers } from '@/contract/generated/server';
import { type Context, refuse, requireOwnListing, requireUser } from '../context';
import { createRandom } from '../random';
import { lazily, type World } from '../world';

const DAY = 86400000;
// A sale's number is its listing's with a digit in front.
const SALE = 10_000_000;

type Sale = Omit<BiddingDetails, 'user_offer' | 'current_number_of_bidders'> & { offers: BiddingOffer[] };

const createSales = (world: World) =>
  lazily((id): Sale | null => {
    const listing = world.listings.get(id);
    if (!listing?.biddable) return null;
    const random = createRandom(id * 19);
    random.next();
    const start = Date.now() - random.whole(1, 12) * DAY;
    const least = Math.round((listing.price * 0.85) / 1000) * 1000;
    const count = random.whole(0, 5);
    return {
      listing_bidding_id: SALE + id,
      sale_start_date: start,
      sale_end_date: start + random.whole(14, 45) * DAY,
      min_offer_amount: least,
      participation_fee: 500,
      status: 'ACTIVE',
      max_number_of_bidders: 50,
      terms: {
        ar: '- يلتزم المشتري بعرضه سبعة أيام.\n- تُسترد رسوم تقديم العرض إذا لم يكتمل البيع.',
        en: '- Your offer is binding for seven days.\n- The bid submission fee is refunded if the sale is not completed.',
      },
      offers: Array.from({ length: count }, (_, index) => {
        const bidder = world.people.get(100001 + random.whole(10, 2500));
        return {
          id: index + 1,
          user: { user_id: bidder?.user_id, phone: bidder?.phone, name: bidder?.name, img: bidder?.img },
          offer_amount: least + random.whole(1, 20) * 5000,
          submitted_at: start + index * DAY,
        };
      }),
    };
  });
const findSale = (world: World, listingId: number) => world.keep(createSales)(listingId);

function requireSale(context: Context, saleId: number) {
  const sale = findSale(context.world, saleId - SALE);
  if (!sale) throw refuse(context, 'لا يوجد بيع سريع بهذا الرقم', 'Quick sale not found');
  return sale;
}

function requireRunning(context: Context, sale: Sale, amount?: number) {
  const listing = context.world.listings.get(sale.listing_bidding_id - SALE);
  if (sale.sale_end_date < Date.now() || listing?.status !== 0) {
    throw refuse(context, 'انتهت فترة العروض', 'The sale has ended');
  }
  if (amount !== undefined && amount <= sale.min_offer_amount) {
    throw refuse(context, 'يجب أن يكون العرض أعلى من الحد الأدنى', 'The offer must be above the minimum');
  }
}

const ownOffer = (sale: Sale, userId?: number) => sale.offers.find(({ user }) => user.user_id === userId);

/** Records an offer: the first one when its fee has been paid, a later one when its code was right. */
export function submitOffer(context: Context, saleId: number, offer_amount: number) {
  const { user_id, phone, name, img } = requireUser(context);
  const sale = requireSale(context, saleId);
  requireRunning(context, sale, offer_amount);
  const submitted_at = Date.now();
  const earlier = ownOffer(sale, user_id);
  if (earlier) Object.assign(earlier, { offer_amount, submitted_at });
  else {
    const user = { user_id, phone, name, img };
    sale.offers.unshift({ id: sale.offers.length + 1, user, offer_amount, submitted_at });
  }
}

export const bidding: Resolvers = {
  ListingAuctionQueries: {
    getBiddingDetails: (_, { listing_id }, { world, user }) => {
      const sale = findSale(world, listing_id);
      if (!sale) return null;
      const { offers, ...details } = sale;
      const own = user && ownOffer(sale, user.user_id);
      return { ...details, current_number_of_bidders: offers.length, user_offer: own ?? null };
    },
    getBiddingOfferBill: (_, { listing_bidding_id, offer_amount }, context) => {
      requireUser(context);
      requireSale(context, listing_bidding_id);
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
      requireOwnListing(context, listing_bidding_id - SALE);
      return requireSale(context, listing_bidding_id).offers;
    },
  },
  ListingAuctionMutations: {
    sendBiddingOfferOtp: (_, { listing_bidding_id }, context) => {
      const { phone } = requireUser(context);
      requireRunning(context, requireSale(context, listing_bidding_id));
      context.world.sendCode(phone, 'offer');
      return true;
    },
    verifyOtpAndSubmitBiddingOffer: (_, { otp_code, listing_bidding_id, offer_amount }, context) => {
      const { phone } = requireUser(context);
      requireRunning(context, requireSale(context, listing_bidding_id), offer_amount);
      if (!context.world.checkCode(phone, 'offer', otp_code)) {
        throw refuse(context, 'رمز التحقق غير صحيح', 'Incorrect verification code');
      }
      submitOffer(context, listing_bidding_id, offer_amount);
      return true;
    },
  },
};
