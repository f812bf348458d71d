import type { RouteName } from '@/app/core/navigation';

/**
 * Steps of one flow, and screens that take each other's place, change without a transition. Every
 * other route uses the platform's own.
 */
export const animations: Partial<Record<RouteName, 'none'>> = {
  ListingScreen: 'none',
  BMLVerificationScreen: 'none',
  RegaDeedsIDScreen: 'none',
  VirtualTourLinkScreen: 'none',
  PackagesAndSubscriptionsScreen: 'none',
  MarketerPackagesScreen: 'none',
  PaymentMethodScreen: 'none',
  InstantPayScreen: 'none',
  WireTransferScreen: 'none',
  OwnerFeesAdsNumber: 'none',
  OwnerListingScreen: 'none',
  AppraisalFormSecondScreen: 'none',
  AppraisalFormThirdScreen: 'none',
  AppraisalFormFourthScreen: 'none',
  RequestListingTitlingFormScreen: 'none',
  NewContractDocumentationScreen: 'none',
  ResidentialContractPartiesForm: 'none',
  ResidentialContractPriceForm: 'none',
  ResidentialContractDetailsFirstForm: 'none',
  ResidentialContractDetailsSecondForm: 'none',
  CommercialContractPartiesForm: 'none',
  CommercialContractPriceForm: 'none',
  CommercialContractDetailsForm: 'none',
};
