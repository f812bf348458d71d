import { act, cleanup, screen } from '@testing-library/react-native';
import type { SovCampaign } from '@/app/api/campaigns';
import type { CRMClient } from '@/app/api/crm';
import { getById } from '@/app/api/listing';
import { getProjectDetail } from '@/app/api/projects';
import {
  type GlobalModalType,
  type ModalParams,
  type ModalWithParams,
  navigate,
  navigationRef,
  openFromOutside,
  type RouteName,
  type RouteParams,
} from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { waitForResponses } from '@/testing/network';
import { renderApp } from '@/testing/renderApp';
import { type Account, server } from '@/testing/server';
import { globalModals } from './modals/modals';
import { screens } from './navigation/screens';

// Sample params for all routes and modals that need params. A missing sample is a type error.
type RouteSamples = {
  [Name in RouteName as undefined extends RouteParams[Name] ? never : Name]: RouteParams[Name];
};
type ModalSamples = {
  [Type in GlobalModalType as undefined extends ModalParamList[Type] ? never : Type]: ModalParams<Type>;
};

async function findListing(feature: 'has_video' | 'biddable' | 'daily_rentable' | 'bookable_unit') {
  const record = [...server.world.listings.values()].find((candidate) => candidate[feature]);
  const listing = record && (await getById(record.id));
  if (!listing) throw new Error('The sample data contain no such listing');
  return listing;
}

async function createSamples() {
  const listing = await findListing('has_video');
  const sale = await findListing('biddable');
  const unit = await findListing('daily_rentable');
  const booking = { payment_date: Date.now(), partyDetails: null, bookingDetails: null };
  const project = await getProjectDetail(2100);
  if (!project) throw new Error('The sample data contain no such project');
  const projectUnit = await findListing('bookable_unit');
  const phone = '0512345678';
  const page = { title: 'Terms', uri: `${server.url}/site/terms` };
  const fee = {
    name_ar: 'عمولة',
    name_en: 'Commission',
    description: null,
    transaction_type: 4,
    transaction_category: null,
    value: 1500,
  };
  const detail = {
    id: 3000,
    status: 'initiated',
    tenant_monthly_income: 20000,
    tenant_total_obligations: 0,
    down_payment: 3500,
    monthly_payment: 3000,
    total_payment: 36500,
    listing_id: listing.id,
  };
  const campaign: SovCampaign = {
    id: 1,
    listing_id: listing.id,
    listing_title: '',
    listing_imgs: [],
    user_id: listing.user_id,
    daily_budget: 3000,
    next_daily_budget: null,
    campaign_category: 'PROMOTED',
    status: 'ACTIVE',
    start_datetime: Date.now(),
    end_datetime: 0,
    created_at: Date.now(),
    updated_at: Date.now(),
  };
  const calculation = {
    input: {
      data: {
        type: 'STANDARD',
        birth_date: Date.UTC(1988, 2, 14),
        job: 'CIVILIAN',
        salary: '15000',
        monthly_obligations: '0',
      },
    },
    result: {
      EligibleLoanAmount: 1_250_000,
      AnnualPercentageRate: null,
      EligibleFinancingTenorYears: 25,
      EligibleFinancingTenorMonths: 300,
      MonthlyInstalmentsDuringPersonalFinancingPeriod: null,
      TenorDuringPersonalFinancingPeriodMonths: null,
      MonthlyInstalmentsAfterPersonalFinancingMatures: 8250,
      TenorAfterPersonalFinancingMonths: 300,
      MonthlyInstalmentsAfterRetirement: null,
      TenorAfterRetirementMonths: null,
      ResultDetails: null,
    },
  };
  const request: RouteSamples['AppraisalFormFourthScreen']['request'] = {
    name: 'سارة',
    phone: '0512345678',
    email: 'sara@example.com',
    address: 'الرياض',
    purpose: 'BUYING',
    purposeText: '',
    type: 'LAND',
    usage: 'RESIDENTIAL',
    description: '',
    directedTo: 'البنك',
    age: '',
    area: '600',
    location: { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.04, longitudeDelta: 0.04 },
    cityId: 21,
    districtId: 5,
  };
  const contract = { fields: { ui: { contract_title: '' } } };
  const crmClient: CRMClient = {
    client_id: 701,
    create_time: 1790000000,
    task_id: 702,
    phone,
    name: 'هدى',
    about: '',
    listing_category: 1,
    priority: 'normal',
    source: 'other',
    archived: false,
  };
  const routes: RouteSamples = {
    PdfViewerScreen: page,
    WebViewScreen: page,
    ImagesScreen: { title: 'Pictures', images: [`${server.url}/images/1.jpg`] },
    ListingScreen: { listingId: listing.id },
    OwnerListingScreen: { listingId: listing.id },
    EditListingScreen: { listing },
    AppraisalFormSecondScreen: { request },
    AppraisalFormThirdScreen: { request },
    AppraisalFormFourthScreen: { request },
    SelectCategoryScreen: {},
    ListingPreviewScreen: { listing: { ...listing } },
    GalleryScreen: { listing },
    ListingStatsScreen: { listing, listingDetails: { stats: [] } },
    MoreFeaturesInputScreen: { categoryId: listing.category, listingId: listing.id },
    ListingFullStatsScreen: { listing },
    NearbyServicesScreen: { location: { lat: 24.7, lng: 46.7 } },
    ListingBiddingOfferScreen: { listing: sale },
    ListingBiddingOffersListScreen: { listing: sale },
    BookingConfirmationScreen: { listing: unit },
    MyBookingDetailScreen: { booking },
    MyListingsBookingDetailScreen: { booking },
    // In the sample data, 201 is the owner's first payout.
    PayoutDetailScreen: { payout_id: 201 },
    EditDailyPricingScreen: { listing: unit },
    SpecialDaysPricingScreen: { listing: unit },
    OwnerBookingDateSelectionScreen: { listing: unit },
    BookingArrivalOptionsScreen: { listing: unit },
    ReferralLinkDisplayScreen: { listingId: unit.id },
    BiddingOfferOtpScreen: { listing: sale, newOfferAmount: '900000' },
    RegisterVerifyScreen: { phone },
    RegisterPasswordScreen: { phone, vcode: '123456' },
    ForgotPasswordSecondScreen: { phone },
    ChangeMobileVerifyScreen: { phone },
    ProfileScreen: { user_id: listing.user_id },
    ReviewsScreen: { user: server.person('broker') },
    AcceptJoiningToOfficeRequestScreen: { sub_user_id: 2 },
    OfficeEmployeeRemovalScreen: { sub_user_id: 1 },
    ReplicateRegaIDScreen: { listing },
    ReplicateRegaDetailScreen: { listing, licenseNumber: '7100000001', advertiserId: '1044100002' },
    ListingVerificationScreen: { listing },
    ListingDirectVerificationScreen: { listing },
    ListingVerifyByOwnerScreen: { listing },
    ProjectDetailScreen: { projectId: project.id },
    BookableProjectGalleryScreen: { project },
    ProjectUnitListScreen: { project },
    ProjectScreen: { project: { ...project, listings: [] } },
    ProjectGalleryScreen: { project },
    DeveloperDetailScreen: { developerId: 1 },
    ProjectUnitDetailScreen: { listing: projectUnit },
    VerifyUniqueListingScreen: { listing },
    VerifyOwnerIdentityScreen: { listing },
    SelectMyUniqueListingScreen: { listing },
    ReportUniqueListingScreen: { listing },
    AddCampaignForm: { listing },
    PreviewCampaignScreen: { listing, points: 3000, startDate: Date.now(), endDate: 0 },
    CampaignDetailsScreen: { sovCampaignId: 1 },
    EditCampaignForm: { campaignFullDetails: { sov_campaign: campaign, listing, sov_daily_stats: [] } },
    UserSearchDetailsScreen: { userSearchId: 8001 },
    OrdersListScreen: { where: {}, category: listing.category, districtId: listing.district_id },
    PhotographyServicesScreen: { listing },
    ProfessionalPhotographyScreen: {
      listing,
      professionalPhotography: { price: 450, transaction_type: 45, support_user_ids: null },
    },
    VirtualTourScreen: { listing, virtualTour: { transaction_type: 46 } },
    RequestListingTitlingFormScreen: {
      info: { description: '', steps: [], confirmation: { title: '', text: '' } },
    },
    SurveyServiceFormScreen: {
      service: {
        code: 'merging',
        ar: 'دمج',
        en: 'Merging',
        desc_ar: null,
        desc_en: null,
        icon_svg: null,
        icon_png: null,
      },
    },
    BuildingConstructionScreen: { service: 'consultation' },
    DistrictRatingScreen: { districtId: 6 },
    CRMEditClientScreen: { client: crmClient },
    CRMTaskDetailsScreen: { taskId: 702, clientId: 701 },
    CRMSelectListingScreen: { onSelect: () => {} },
    PaymentMethodScreen: { pkg: { type_id: 30, value: 199 } },
    ResidentialContractPartiesForm: contract,
    ResidentialContractPriceForm: contract,
    ResidentialContractDetailsFirstForm: contract,
    ResidentialContractDetailsSecondForm: contract,
    CommercialContractPartiesForm: contract,
    CommercialContractPriceForm: contract,
    CommercialContractDetailsForm: contract,
    InstantPayScreen: { paymentDetails: { value: 199, isOldMethod: false, payload: { type: 30 } } },
    InvoiceScreen: { type: 'fee', payment_id: 7000 },
    OwnerFeesAdsNumber: { fee },
    TransferFormScreen: { destinationBank: 'ALAHLI' },
    RNPLUserIntroScreen: { listing },
    RNPLApplicationFormScreen: { listing },
    RNPLApplicationDetailScreen: { listing, detail },
    RNPLPaymentsScheduleScreen: { listing, detail },
    RNPLActivationScreen: { listing },
    BuildingCostDetailsScreen: { land_area: 400, floors_type: 'two_floors', basement_area: null },
    AhaliCalculatorResult: calculation,
    AhaliCalculatorApplyFormScreen: calculation,
    GenericLoanCalculatorScreen: { listing },
    GenericLoanWebViewScreen: { listing },
  };
  const modals: ModalSamples = {
    share: { listing },
    'share-barcode': { listing },
    'report-listing': { listing },
    'report-user': { userId: listing.user_id },
    'listing-verification-info': { listing },
    'report-annoying-calls': { listing },
    'group-housing': { listing },
    'add-owner-notes': { listing },
    'add-existing-contract': { listing },
    'boost-listing': { listingId: listing.id, category: listing.category },
  };
  return { routes: routes as Record<string, object>, modals: modals as Record<string, object> };
}

interface Place {
  name: string;
  load?: () => Promise<unknown>;
  open: () => void;
  hasParams?: boolean;
}

async function listDestinations() {
  const samples = await createSamples();
  const destinations: Place[] = [];
  for (const [name, route] of Object.entries(screens)) {
    const load = 'load' in route ? route.load : undefined;
    const open = (params?: object) =>
      openFromOutside(() => (navigate as (route: string, params?: object) => void)(name, params));
    destinations.push({ name: `${name} without params`, load, open });
    const params = samples.routes[name];
    if (params) destinations.push({ name, load, open: () => open(params), hasParams: true });
  }
  for (const [type, { load }] of Object.entries(globalModals)) {
    const modal = { type, params: samples.modals[type] } as ModalWithParams;
    destinations.push({ name: type, load, open: () => appStore.dispatch(openGlobalModal(modal)) });
  }
  return destinations;
}

async function visit({ load, open, hasParams }: Place) {
  await load?.();
  act(() => open());
  await waitForResponses();
  if (screen.queryByText(strings('error_sorry'))) return 'broke';
  return hasParams && screen.queryByText(strings('error_not_found')) ? 'was not found' : undefined;
}

test.each<{ who: string; as?: Account }>([{ who: 'a guest' }, { who: 'an owner', as: 'owner' }])(
  'every screen and modal opens for $who',
  async ({ as }) => {
    const failed: string[] = [];
    for (const destination of await listDestinations()) {
      if (!navigationRef.isReady()) await renderApp({ as });
      const problem = await visit(destination);
      if (!problem) continue;
      failed.push(`${destination.name} ${problem}`);
      cleanup();
    }
    expect(failed).toEqual([]);
  },
  // In milliseconds. The test opens more than a hundred screens, which takes minutes on a busy machine.
  900_000,
);
