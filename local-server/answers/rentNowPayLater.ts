import type { RentNowPayLaterApplication, Resolvers } from '@/contract/generated/server';
import { type Context, refuse, requireListing, requireOwnListing, requireUser } from '../context';

// What the service takes for paying the owner a year ahead.
const MARGIN = 1.12;
const ADMINISTRATION = 500;

const createApplications = (): (RentNowPayLaterApplication & { userId: number })[] => [];

/** The tenant's first payment, by which the application goes to the firm. */
export function payDownPayment(context: Context, { rnpl_application_id }: Record<string, unknown>) {
  const { user_id } = requireUser(context);
  const application = context.world
    .keep(createApplications)
    .find(({ id, userId }) => id === Number(rnpl_application_id) && userId === user_id);
  if (application?.status !== 'initiated') {
    throw refuse(context, 'لا يوجد طلب بانتظار السداد', 'There is nothing to pay for');
  }
  application.status = 'paid';
}

export const rentNowPayLater: Resolvers = {
  ListingMutations: {
    createRentNowPayLaterApplication: (_, { listing_id, data }, context) => {
      const { user_id } = requireUser(context);
      const monthly = requireListing(context, listing_id).rnpl_monthly_price;
      if (!monthly)
        throw refuse(
          context,
          'الخدمة غير مفعلة لهذا الإعلان',
          "This service isn't available for this listing",
        );
      const applications = context.world.keep(createApplications);
      const free = data.tenant_monthly_income - data.tenant_total_obligations;
      const application = {
        ...data,
        id: 3000 + applications.length,
        status: monthly <= free / 2 ? 'initiated' : 'rejected',
        down_payment: monthly + ADMINISTRATION,
        monthly_payment: monthly,
        total_payment: monthly * 12 + ADMINISTRATION,
        listing_id,
      };
      applications.push({ ...application, userId: user_id });
      return application;
    },
    enableRentNowPayLater: (
      _,
      { listing_id, rnpl_price, rnpl_services_fees, rnpl_commission, rnpl_deposit },
      context,
    ) => {
      const { id } = requireOwnListing(context, listing_id);
      if (rnpl_deposit || rnpl_price <= 0) return false;
      const year = (rnpl_price + rnpl_services_fees + rnpl_commission) * MARGIN;
      Object.assign(context.world.listings.get(id) ?? {}, { rnpl_monthly_price: Math.round(year / 12) });
      return true;
    },
  },
};
