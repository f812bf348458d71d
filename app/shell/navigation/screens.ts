import type { RouteDefinitions } from '@/app/core/navigation';
import { accountRoutes } from '@/app/screens/Account/routes';
import { addingRoutes } from '@/app/screens/Adding/routes';
import { appraisalRoutes } from '@/app/screens/Appraisal/routes';
import { brokerLicenseRoutes } from '@/app/screens/BrokerLicense/routes';
import { browseRoutes } from '@/app/screens/Browse/routes';
import { buildingCostRoutes } from '@/app/screens/BuildingCost/routes';
import { campaignRoutes } from '@/app/screens/Campaigns/routes';
import { chatRoutes } from '@/app/screens/Chat/routes';
import { contactRoutes } from '@/app/screens/ContactUs/routes';
import { conveyanceRoutes } from '@/app/screens/Conveyance/routes';
import { crmRoutes } from '@/app/screens/Crm/routes';
import { dailyRentRoutes } from '@/app/screens/DailyRent/routes';
import { documentRoutes } from '@/app/screens/Documents/routes';
import { feedRoutes } from '@/app/screens/Feed/routes';
import { landRoutes } from '@/app/screens/Land/routes';
import { licensingRoutes } from '@/app/screens/Licensing/routes';
import { listingRoutes } from '@/app/screens/Listing/routes';
import { listingStatsRoutes } from '@/app/screens/ListingStats/routes';
import { listingVerificationRoutes } from '@/app/screens/ListingVerification/routes';
import { loanRoutes } from '@/app/screens/Loans/routes';
import { mapRoutes } from '@/app/screens/Map/routes';
import { marketingAgreementRoutes } from '@/app/screens/MarketingAgreements/routes';
import { myListingsRoutes } from '@/app/screens/MyListings/routes';
import { neighborhoodRoutes } from '@/app/screens/Neighborhoods/routes';
import { officeMemberRoutes } from '@/app/screens/OfficeMembers/routes';
import { ownerListingRoutes } from '@/app/screens/OwnerListing/routes';
import { paymentRoutes } from '@/app/screens/Payments/routes';
import { photographyRoutes } from '@/app/screens/Photography/routes';
import { privateListingRoutes } from '@/app/screens/PrivateListings/routes';
import { profileRoutes } from '@/app/screens/Profile/routes';
import { projectRoutes } from '@/app/screens/Projects/routes';
import { rentalContractRoutes } from '@/app/screens/RentalContracts/routes';
import { rentNowPayLaterRoutes } from '@/app/screens/RentNowPayLater/routes';
import { requestRoutes } from '@/app/screens/Requests/routes';
import { searchRoutes } from '@/app/screens/Search/routes';
import { servicesRoutes } from '@/app/screens/Services/routes';
import { signInRoutes } from '@/app/screens/SignIn/routes';
import { statsRoutes } from '@/app/screens/Stats/routes';
import { surveyingRoutes } from '@/app/screens/Surveying/routes';
import { walletRoutes } from '@/app/screens/Wallet/routes';
import { SplashScreen } from '../startup/SplashScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplashScreen: undefined;
    }
  }
}

export const screens: RouteDefinitions = {
  SplashScreen: { get: () => SplashScreen },
  ...documentRoutes,
  ...browseRoutes,
  ...mapRoutes,
  ...listingRoutes,
  ...ownerListingRoutes,
  ...myListingsRoutes,
  ...listingStatsRoutes,
  ...campaignRoutes,
  ...signInRoutes,
  ...accountRoutes,
  ...brokerLicenseRoutes,
  ...contactRoutes,
  ...chatRoutes,
  ...officeMemberRoutes,
  ...addingRoutes,
  ...appraisalRoutes,
  ...licensingRoutes,
  ...listingVerificationRoutes,
  ...paymentRoutes,
  ...walletRoutes,
  ...photographyRoutes,
  ...conveyanceRoutes,
  ...surveyingRoutes,
  ...marketingAgreementRoutes,
  ...rentNowPayLaterRoutes,
  ...rentalContractRoutes,
  ...servicesRoutes,
  ...profileRoutes,
  ...projectRoutes,
  ...feedRoutes,
  ...privateListingRoutes,
  ...neighborhoodRoutes,
  ...loanRoutes,
  ...buildingCostRoutes,
  ...searchRoutes,
  ...landRoutes,
  ...requestRoutes,
  ...statsRoutes,
  ...dailyRentRoutes,
  ...crmRoutes,
};
