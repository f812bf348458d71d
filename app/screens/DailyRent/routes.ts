import type { RouteDefinitions } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { CalendarDay } from '@/ui-kit';
import type { BookingRecord } from './operations';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BookingConfirmationScreen: {
        listing: ShownListing;
        checkInDate?: CalendarDay;
        checkOutDate?: CalendarDay;
      };
      MyBookingListScreen: undefined;
      MyBookingDetailScreen: { booking: BookingRecord };
      MyListingsBookingListScreen: undefined;
      MyListingsBookingDetailScreen: { booking: BookingRecord };
      PayoutsListScreen: undefined;
      PayoutDetailScreen: { payout_id: number };
      UpdateFinancialSettingsScreen: undefined;
      EditDailyPricingScreen: { listing: ShownListing };
      SpecialDaysPricingScreen: { listing: ShownListing };
      OwnerBookingDateSelectionScreen: { listing: ShownListing };
      BookingArrivalOptionsScreen: { listing: ShownListing };
      ReferralLinkDisplayScreen: { listingId: number };
    }
  }
}

export const dailyRentRoutes = {
  BookingConfirmationScreen: {
    requiresSignIn: true,
    analyticsName: 'daily_rent_summary',
    about: ({ listing, checkInDate, checkOutDate }) =>
      listing && JSON.stringify([listing.id, checkInDate?.timestamp, checkOutDate?.timestamp]),
    opensScreenPerId: true,
    load: () =>
      import('./booking/BookingConfirmationScreen').then((module) => module.BookingConfirmationScreen),
  },
  MyBookingListScreen: {
    requiresSignIn: true,
    analyticsName: 'reservation_list',
    load: () => import('./records/MyBookingListScreen').then((module) => module.MyBookingListScreen),
  },
  MyBookingDetailScreen: {
    requiresSignIn: true,
    analyticsName: 'reservation_detail',
    about: ({ booking }) => booking,
    load: () => import('./records/BookingDetail').then((module) => module.MyBookingDetailScreen),
  },
  MyListingsBookingListScreen: {
    requiresSignIn: true,
    load: () =>
      import('./records/MyListingsBookingListScreen').then((module) => module.MyListingsBookingListScreen),
  },
  MyListingsBookingDetailScreen: {
    requiresSignIn: true,
    about: ({ booking }) => booking,
    load: () => import('./records/BookingDetail').then((module) => module.MyListingsBookingDetailScreen),
  },
  PayoutsListScreen: {
    requiresSignIn: true,
    analyticsName: 'payout_list',
    load: () => import('./payouts/PayoutsListScreen').then((module) => module.PayoutsListScreen),
  },
  PayoutDetailScreen: {
    requiresSignIn: true,
    analyticsName: 'payout_detail',
    about: ({ payout_id }) => payout_id,
    load: () => import('./payouts/PayoutDetailScreen').then((module) => module.PayoutDetailScreen),
  },
  UpdateFinancialSettingsScreen: {
    requiresSignIn: true,
    analyticsName: 'update_finance',
    load: () =>
      import('./payouts/UpdateFinancialSettingsScreen').then(
        (module) => module.UpdateFinancialSettingsScreen,
      ),
  },
  EditDailyPricingScreen: {
    requiresSignIn: true,
    analyticsName: 'daily_rent_price',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./pricing/EditDailyPricingScreen').then((module) => module.EditDailyPricingScreen),
  },
  OwnerBookingDateSelectionScreen: {
    requiresSignIn: true,
    analyticsName: 'daily_rent_reserved_days',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () =>
      import('./hosting/OwnerBookingDateSelectionScreen').then(
        (module) => module.OwnerBookingDateSelectionScreen,
      ),
  },
  BookingArrivalOptionsScreen: {
    requiresSignIn: true,
    analyticsName: 'arrival_option',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () =>
      import('./hosting/BookingArrivalOptionsScreen').then((module) => module.BookingArrivalOptionsScreen),
  },
  ReferralLinkDisplayScreen: {
    requiresSignIn: true,
    analyticsName: 'referral_link',
    about: ({ listingId }) => listingId,
    load: () =>
      import('./hosting/ReferralLinkDisplayScreen').then((module) => module.ReferralLinkDisplayScreen),
  },
  SpecialDaysPricingScreen: {
    requiresSignIn: true,
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () =>
      import('./pricing/SpecialDaysPricingScreen').then((module) => module.SpecialDaysPricingScreen),
  },
} satisfies Partial<RouteDefinitions>;
