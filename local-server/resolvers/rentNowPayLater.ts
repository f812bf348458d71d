/*
 * Handles monthly rent payments for listings whose owner has enabled them. The owner's mutation
 * works out a monthly price and stores it on the listing; a tenant can then apply, and the
 * application is accepted or rejected at once by income. Paying the down payment moves an accepted
 * application from `initiated` to `paid`. Applications are kept in one list in the world, each
 * with its tenant's user id.
 */
import type { RentNowPayLaterApplication, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireListing, requireOwnListing, requireUser } from '../context';

// The service adds 12 % for paying the owner a year in advance.
const ADVANCE_FACTOR = 1.12;
/**
 * Charged once per application, as part of the down payment.
 */
const ADMINISTRATION = 500;

const createApplications = (): (RentNowPayLaterApplication & { userId: number })[] => [];

/** Marks the down payment of a tenant's application as paid. */
export function payRentDownPayment(context: Context, { rnpl_application_id }: Record<string, unknown>) {
  const { user_id } = requireUser(context);
  // Matches the id and the user together, so someone else's application is treated like one that
  // doesn't exist.
  const application = context.world
    .getOrCreate(createApplications)
    .find(({ id, userId }) => id === Number(rnpl_application_id) && userId === user_id);
  // Only an `initiated` application can be paid. A missing, rejected or already paid one gives the
  // same error.
  if (application?.status !== 'initiated') {
    throw localizedError(context, 'لا يوجد طلب بانتظار السداد', 'There is nothing to pay for');
  }
  application.status = 'paid';
}

export const rentNowPayLater: Resolvers = {
  ListingMutations: {
    createRentNowPayLaterApplication: (_, { listing_id, data }, context) => {
      const { user_id } = requireUser(context);
      const monthly = requireListing(context, listing_id).rnpl_monthly_price;
      if (!monthly)
        throw localizedError(
          context,
          'الخدمة غير مفعلة لهذا الإعلان',
          "This service isn't available for this listing",
        );
      const applications = context.world.getOrCreate(createApplications);
      // The rent may take at most half of what is left after obligations. With an income of 12000
      // and obligations of 2000, a monthly price of 5000 is accepted and 5001 is rejected. At
      // 5000, the down payment is 5500 and the total 60500.
      const availableIncome = data.tenant_monthly_income - data.tenant_total_obligations;
      const application = {
        ...data,
        id: 3000 + applications.length,
        status: monthly <= availableIncome / 2 ? 'initiated' : 'rejected',
        down_payment: monthly + ADMINISTRATION,
        monthly_payment: monthly,
        total_payment: monthly * 12 + ADMINISTRATION,
        listing_id,
      };
      // Stores a separate copy with the user id, which the returned application doesn't contain.
      applications.push({ ...application, userId: user_id });
      return application;
    },
    enableRentNowPayLater: (
      _,
      { listing_id, rnpl_price, rnpl_services_fees, rnpl_commission, rnpl_deposit },
      context,
    ) => {
      const { id } = requireOwnListing(context, listing_id);
      // A deposit or a price that isn't positive makes the listing unsuitable, which is reported
      // as false, not as an error.
      if (rnpl_deposit || rnpl_price <= 0) return false;
      // For example, 50000 rent, 1000 service fees and 1500 commission make 52500, which becomes
      // 58800 with the surcharge and 4900 per month.
      const yearlyPrice = (rnpl_price + rnpl_services_fees + rnpl_commission) * ADVANCE_FACTOR;
      Object.assign(context.world.listings.get(id) ?? {}, {
        rnpl_monthly_price: Math.round(yearlyPrice / 12),
      });
      return true;
    },
  },
};
