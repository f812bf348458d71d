import type { RouteFrame } from '@/app/core/navigation';

// Routes whose screens are still to be built. Each shows its name and a way back,
// so that every place of the app can be opened; a feature that brings its screen
// takes the name out of here.
const planned = {
  // Own listings and campaigns
  VerifyUniqueListingScreen: { trackedAs: 'unique_listing' },
  ReportUniqueListingScreen: {},
  VerifyOwnerIdentityScreen: {},
  SelectMyUniqueListingScreen: {},
  ListingCampaignsListScreen: { trackedAs: 'campaign_list' },
  AddCampaignLandingScreen: {},
  CampaignListingSelectionScreen: {},
  AddCampaignForm: { trackedAs: 'campaign_data' },
  PreviewCampaignScreen: {},
  CampaignDetailsScreen: { trackedAs: 'campaign_detail' },
  EditCampaignForm: { trackedAs: 'campaign_data' },
  // Requests, CRM and private listings
  MyOrdersScreen: { trackedAs: 'my_request_list' },
  NewOrderScreen: {},
  NewOrderSelectLocation: {},
  NewOrderAddDescription: {},
  OrdersListScreen: { trackedAs: 'requested_listing_list' },
  CRMClientsScreen: { trackedAs: 'client_list' },
  CRMTasksListScreen: { trackedAs: 'task_list' },
  CRMEditClientScreen: { trackedAs: 'task_data' },
  CRMNewClientScreen: { trackedAs: 'client_data' },
  CRMTaskDetailsScreen: { trackedAs: 'task_detail' },
  CRMSelectListingScreen: {},
  TarvikCRMGuideScreen: { trackedAs: 'generic_webview' },
  PrivateListingListScreen: {},
  PrivateListingTermsScreen: {},
  AddPrivateListingFormScreen: {},
  UserSearchesScreen: {},
  UserSearchDetailsScreen: { trackedAs: 'request_detail' },
  NeighborhoodScreen: { trackedAs: 'my_neighborhood_list' },
  AddFavouriteDistrictScreen: { trackedAs: 'my_neighborhood_data' },
  UserFeedScreen: {},
  // Property services
  BuildingConstructionScreen: {},
  HomeFinanceCalculator: { trackedAs: 'mortgage_calculator' },
  DistrictRatingScreen: { trackedAs: 'district_rating_data' },
  BuildingCostScreen: {},
  BuildingCostDetailsScreen: {},
  PhotographyServicesScreen: {},
  ProfessionalPhotographyScreen: {},
  VirtualTourScreen: {},
  StcServicesScreen: { trackedAs: 'stc' },
  AhaliCalculatorScreen: {},
  AhaliCalculatorResult: {},
  AhaliCalculatorApplyFormScreen: {},
  ListingTitlingScreen: {},
  RequestListingTitlingFormScreen: { animation: 'none' },
  LandSearchScreen: {},
  SurveyServiceScreen: {},
  SurveyServiceFormScreen: {},
  LandAreaCalculatorScreen: { trackedAs: 'land_calculator' },
  AlinmaCalculatorScreen: {},
  AljaziraCalculatorScreen: {},
  AlrajhiCalculatorScreen: {},
  MojStatsScreen: {},
  AppraisalScreen: { trackedAs: 'request_appraisal' },
  AppraisalFormFirstScreen: { trackedAs: 'request_appraisal_step_1' },
  AppraisalFormSecondScreen: { trackedAs: 'request_appraisal_step_2', animation: 'none' },
  AppraisalFormThirdScreen: { trackedAs: 'request_appraisal_step_3', animation: 'none' },
  AppraisalFormFourthScreen: { trackedAs: 'request_appraisal_step_4', animation: 'none' },
  ConsultancyFormScreen: {},
  ConstructionAndDesignScreen: { trackedAs: 'construction' },
  GenericLoanCalculatorScreen: { trackedAs: 'generic_loan' },
  GenericLoanWebViewScreen: {},
  // Contracts
  LeaseContract: { trackedAs: 'request_ejar' },
  ResidentialContractPartiesForm: { animation: 'none' },
  ResidentialContractPriceForm: { animation: 'none' },
  ResidentialContractDetailsFirstForm: { animation: 'none' },
  ResidentialContractDetailsSecondForm: { animation: 'none' },
  CommercialContractPartiesForm: { animation: 'none' },
  CommercialContractPriceForm: { animation: 'none' },
  CommercialContractDetailsForm: { animation: 'none' },
  NewContractDocumentationScreen: { animation: 'none' },
  AllContractsDocumentationsScreen: { trackedAs: 'agent_agreement_list' },
  ContractDocumentationScreen: { trackedAs: 'agent_agreement_data' },
} satisfies Record<string, RouteFrame>;

export type PlannedRoute = keyof typeof planned;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Record<PlannedRoute, Record<string, unknown> | undefined> {}
  }
}

const load = () => import('./PlannedScreen').then((module) => module.PlannedScreen);

export const plannedRoutes = Object.fromEntries(
  Object.entries<RouteFrame>(planned).map(([name, frame]) => [name, { ...frame, load }]),
) as Record<PlannedRoute, RouteFrame & { load: typeof load }>;
