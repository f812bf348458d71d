import type { TranslationKey } from '@/app/texts';
import type { PlannedRoute } from './plannedRoutes';

/** The titles of those planned screens that today's screens lead to. */
export const plannedTitles: Partial<Record<PlannedRoute, TranslationKey>> = {
  AppraisalScreen: 'appraisal',
  CRMClientsScreen: 'my_clients',
  ConstructionAndDesignScreen: 'building_calculator_title',
  DistrictRatingScreen: 'district_rating',
  LandAreaCalculatorScreen: 'area_calculator',
  LeaseContract: 'lease_contracts',
  NeighborhoodScreen: 'my_neighborhood',
  PrivateListingListScreen: 'private_listings',
  StcServicesScreen: 'stc_services',
  SurveyServiceScreen: 'surveying_services',
  UserFeedScreen: 'user_feed',
  UserSearchDetailsScreen: 'search_requests',
  UserSearchesScreen: 'search_requests',
};
