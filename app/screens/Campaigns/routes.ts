import type { SovCampaignFullDetails } from '@/app/api/campaigns';
import type { RouteDefinitions } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingCampaignsListScreen: undefined;
      /** Without a listing, the user chooses one in the next step. */
      AddCampaignLandingScreen: { listing: ListingFields } | undefined;
      CampaignListingSelectionScreen: undefined;
      AddCampaignForm: { listing: ListingFields };
      PreviewCampaignScreen: {
        listing: ListingFields;
        /** The daily budget in points. */
        points: number;
        /**
         * Start and end in milliseconds. An end of 0 means that the campaign runs until the listing closes.
         */
        startDate: number;
        endDate: number;
        /** If set, the preview updates this campaign instead of creating one. */
        sovCampaignId?: number;
      };
      CampaignDetailsScreen: { sovCampaignId: number };
      EditCampaignForm: { campaignFullDetails: SovCampaignFullDetails };
    }
  }
}

export const campaignRoutes = {
  ListingCampaignsListScreen: {
    requiresSignIn: true,
    analyticsName: 'campaign_list',
    load: () =>
      import('./list/ListingCampaignsListScreen').then((module) => module.ListingCampaignsListScreen),
  },
  AddCampaignLandingScreen: {
    requiresSignIn: true,
    load: () =>
      import('./creation/AddCampaignLandingScreen').then((module) => module.AddCampaignLandingScreen),
  },
  CampaignListingSelectionScreen: {
    requiresSignIn: true,
    load: () =>
      import('./creation/CampaignListingSelectionScreen').then(
        (module) => module.CampaignListingSelectionScreen,
      ),
  },
  AddCampaignForm: {
    requiresSignIn: true,
    analyticsName: 'campaign_data',
    about: ({ listing }) => listing?.id,
    opensScreenPerId: true,
    load: () => import('./creation/AddCampaignForm').then((module) => module.AddCampaignForm),
  },
  PreviewCampaignScreen: {
    requiresSignIn: true,
    about: ({ listing, points }) => listing && points,
    load: () => import('./reach/PreviewCampaignScreen').then((module) => module.PreviewCampaignScreen),
  },
  CampaignDetailsScreen: {
    requiresSignIn: true,
    analyticsName: 'campaign_detail',
    about: ({ sovCampaignId }) => sovCampaignId,
    opensScreenPerId: true,
    load: () => import('./details/CampaignDetailsScreen').then((module) => module.CampaignDetailsScreen),
  },
  EditCampaignForm: {
    requiresSignIn: true,
    analyticsName: 'campaign_data',
    about: ({ campaignFullDetails }) => campaignFullDetails?.sov_campaign?.id,
    opensScreenPerId: true,
    load: () => import('./details/EditCampaignForm').then((module) => module.EditCampaignForm),
  },
} satisfies Partial<RouteDefinitions>;
