import type { ModalDefinitions } from '@/app/core/navigation';
import { accountModals } from '@/app/screens/Account/routes';
import { addingModals } from '@/app/screens/Adding/routes';
import { listingModals } from '@/app/screens/Listing/routes';
import { listingVerificationModals } from '@/app/screens/ListingVerification/routes';
import { marketingAgreementModals } from '@/app/screens/MarketingAgreements/routes';
import { ownerListingModals } from '@/app/screens/OwnerListing/routes';
import { profileModals } from '@/app/screens/Profile/routes';
import { searchModals } from '@/app/screens/Search/routes';
import { servicesModals } from '@/app/screens/Services/routes';
import { statsModals } from '@/app/screens/Stats/routes';

declare global {
  interface ModalParamList {
    'app-review': undefined;
  }
}

export const globalModals: ModalDefinitions = {
  'app-review': {
    load: () => import('./AppReviewModal').then((module) => module.AppReviewModal),
    noDrawer: true,
  },
  ...accountModals,
  ...addingModals,
  ...listingModals,
  ...listingVerificationModals,
  ...marketingAgreementModals,
  ...ownerListingModals,
  ...profileModals,
  ...searchModals,
  ...servicesModals,
  ...statsModals,
};
