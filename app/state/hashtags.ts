import { appConfig } from '@/app/core/config';
import type { RouteName } from '@/app/core/navigation';
import type { MapMode } from './filter';

export type HashtagTarget = { hash: string } & (
  | { navigateTo: RouteName; mapMode?: never }
  | { mapMode: MapMode; navigateTo?: never }
);

/**
 * Hashtags in chat messages and links, and the screen or map mode that each one opens. If a text contains
 * several hashtags, the first match in this list counts.
 */
export const hashes: HashtagTarget[] = [
  { hash: '#عملائي', navigateTo: 'CRMClientsScreen' },
  { hash: '#my_clients', navigateTo: 'CRMClientsScreen' },
  { hash: '#الرسوم', navigateTo: 'PackagesAndSubscriptionsScreen' },
  { hash: '#fees', navigateTo: 'PackagesAndSubscriptionsScreen' },
  { hash: '#توثيق-الوسطاء', navigateTo: 'AllContractsDocumentationsScreen' },
  { hash: '#brokers_verification', navigateTo: 'AllContractsDocumentationsScreen' },
  { hash: '#طلباتي', navigateTo: 'NewOrderScreen' },
  { hash: '#my_searches', navigateTo: 'NewOrderScreen' },
  { hash: '#تقييم-الحي', navigateTo: 'DistrictRatingScreen' },
  { hash: '#district_rating', navigateTo: 'DistrictRatingScreen' },
  { hash: '#مشاركة-صور-للحي', navigateTo: 'DistrictRatingScreen' },
  { hash: '#share_district_images', navigateTo: 'DistrictRatingScreen' },
  { hash: '#قبول-الانضمام', navigateTo: 'AcceptJoiningToOfficeRequestScreen' },
  { hash: '#accept_joining', navigateTo: 'AcceptJoiningToOfficeRequestScreen' },
  { hash: '#قبول-الانفصال', navigateTo: 'OfficeEmployeeRemovalScreen' },
  { hash: '#accept_separation', navigateTo: 'OfficeEmployeeRemovalScreen' },
  { hash: `${appConfig.appUrl}/add-featured`, navigateTo: 'RedirectToWebScreen' },
  { hash: '#إضافةـرخصةـعقارية', navigateTo: 'BMLConfirmationScreen' },
  { hash: '#إضافة-رخصة-عقارية', navigateTo: 'BMLConfirmationScreen' },
  { hash: '#add_licensing_request', navigateTo: 'BMLConfirmationScreen' },
  { hash: '#الإيجار-اليومي', mapMode: 'daily_rent' },
  { hash: '#daily_rent', mapMode: 'daily_rent' },
  { hash: '#المشاريع-العقارية', navigateTo: 'BookableProjectsScreen' },
  { hash: '#real_estate_projects', navigateTo: 'BookableProjectsScreen' },
  { hash: '#الطلبات', navigateTo: 'UserSearchesScreen' },
  { hash: '#requests', navigateTo: 'UserSearchesScreen' },
  { hash: '#طلبات-الترخيص', navigateTo: 'LicensingRequestsScreen' },
  { hash: '#licensing_requests', navigateTo: 'LicensingRequestsScreen' },
  { hash: '#استعراض-المشروع', navigateTo: 'ProjectDetailScreen' },
  { hash: '#open_project', navigateTo: 'ProjectDetailScreen' },
  { hash: '#استعراض-الطلب', navigateTo: 'UserSearchDetailsScreen' },
  { hash: '#open_request', navigateTo: 'UserSearchDetailsScreen' },
  { hash: '#بناء', navigateTo: 'ConstructionAndDesignScreen' },
  { hash: '#constructions', navigateTo: 'ConstructionAndDesignScreen' },
  { hash: '#عقود', navigateTo: 'LeaseContract' },
  { hash: '#ejar_contracts', navigateTo: 'LeaseContract' },
  { hash: '#تمويل', navigateTo: 'HomeFinanceCalculator' },
  { hash: '#financing', navigateTo: 'HomeFinanceCalculator' },
  { hash: '#حسابي', navigateTo: 'AccountScreen' },
  { hash: '#my_profile', navigateTo: 'AccountScreen' },
  { hash: '#توثيق-الحساب', navigateTo: 'IAMLoginScreen' },
  { hash: '#iam_verification', navigateTo: 'IAMLoginScreen' },
  { hash: '#تسويق', navigateTo: 'SelectCategoryScreen' },
  { hash: '#create_commercial_listing', navigateTo: 'SelectCategoryScreen' },
  { hash: '#حملات-التمييز', navigateTo: 'ListingCampaignsListScreen' },
  { hash: '#campaigns', navigateTo: 'ListingCampaignsListScreen' },
  { hash: '#استعراض-المطور', navigateTo: 'DeveloperDetailScreen' },
  { hash: '#open_developer', navigateTo: 'DeveloperDetailScreen' },
  { hash: '#المحفظة', navigateTo: 'WalletScreen' },
  { hash: '#wallet', navigateTo: 'WalletScreen' },
];

export const checkContentHasPages = (text?: string | null) =>
  text ? hashes.filter(({ hash }) => text.includes(hash)) : [];
