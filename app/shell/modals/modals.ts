import type { ComponentType } from 'react';
import type { GlobalModalType } from '@/app/state';
import type { TranslationKey } from '@/app/texts';

export interface GlobalModal {
  load: () => Promise<ComponentType>;
  /** Without one the drawer is titled with the district that the map shows. */
  title?: TranslationKey;
  hideBackButton?: boolean;
  /** The scroll area follows its content instead of having the fixed size. */
  contentHeight?: boolean;
  /** The content gets the whole height and scrolls by itself. */
  fillsDrawer?: boolean;
  /** The content draws a dialog of its own. */
  noDrawer?: boolean;
}

const planned = () => import('./PlannedModal').then((module) => module.PlannedModal);

export const globalModals: Record<GlobalModalType, GlobalModal> = {
  'rega-approval': {
    load: () => import('@/app/screens/Account/RegaLicenseModal').then((module) => module.RegaLicenseModal),
    title: 'add_license',
    contentHeight: true,
  },
  'verify-office': {
    load: () =>
      import('@/app/screens/Account/office/VerifyOfficeTermsModal').then(
        (module) => module.VerifyOfficeTermsModal,
      ),
    title: 'verify_your_office',
    contentHeight: true,
  },
  'verify-office-form': {
    load: () =>
      import('@/app/screens/Account/office/VerifyOfficeFormModal').then(
        (module) => module.VerifyOfficeFormModal,
      ),
    title: 'verify_your_office',
    contentHeight: true,
  },
  'office-location': {
    load: () =>
      import('@/app/screens/Account/office/OfficeLocationModal').then((module) => module.OfficeLocationModal),
    title: 'office_location',
    contentHeight: true,
  },
  stats: { load: planned },
  adding: { load: planned, title: 'adding_modal_title', hideBackButton: true, contentHeight: true },
  search: {
    load: () => import('@/app/screens/Search/modal/SearchModal').then((module) => module.SearchModal),
    title: 'search',
    fillsDrawer: true,
  },
  services: { load: planned, title: 'services' },
  'add-existing-contract': { load: planned, title: 'create_new_marketing_agreement' },
  'boost-listing': { load: planned, title: 'promote_ad' },
  'listing-verification-info': { load: planned, title: 'unique_listing' },
  'report-annoying-calls': { load: planned, title: 'report_annoying_call' },
  'group-housing': { load: planned, title: 'add_gh_screen_title' },
  'add-owner-notes': { load: planned, title: 'owner_notes' },
  share: {
    load: () => import('@/app/screens/Listing/modals/ShareModal').then((module) => module.ShareModal),
    title: 'share',
    contentHeight: true,
  },
  'share-barcode': {
    load: () => import('@/app/screens/Listing/modals/BarCodeModal').then((module) => module.BarCodeModal),
    title: 'barcode',
  },
  'report-listing': {
    load: () =>
      import('@/app/screens/Listing/modals/ReportListingModal').then((module) => module.ReportListingModal),
    title: 'report_ad',
  },
  'report-user': {
    load: () => import('@/app/screens/Profile/ReportUserModal').then((module) => module.ReportUserModal),
    title: 'report_user',
    contentHeight: true,
  },
  'app-review': {
    load: () => import('./AppReviewModal').then((module) => module.AppReviewModal),
    noDrawer: true,
  },
  'search-daily-rental': {
    load: () =>
      import('@/app/screens/Search/dailyRent/DailyRentSearchModal').then(
        (module) => module.DailyRentSearchModal,
      ),
    title: 'daily_rental_filters',
    contentHeight: true,
  },
};
