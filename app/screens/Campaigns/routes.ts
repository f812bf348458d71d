import type { SovCampaignFullDetails } from '@/app/api/campaigns';
import type { Routes } from '@/app/core/navigation';
import type { ListingFields } from '@/app/domain';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ListingCampaignsListScreen: undefined;
      /** Without a listing the user chooses one. */
      AddCampaignLandingScreen: { listing: ListingFields } | undefined;
      CampaignListingSelectionScreen: undefined;
      AddCampaignForm: { listing: ListingFields };
      PreviewCampaignScreen: {
        listing: ListingFields;
        /** The daily budget. */
        points: number;
        /** Both in milliseconds; an end of 0 is the day on which the listing closes. */
        startDate: number;
        endDate: number;
        /** The campaign to change, in place of creating one. */
        sovCampaignId?: number;
      };
      CampaignDetailsScreen: { sovCampaignId: number };
      EditCampaignForm: { campaignFullDetails: SovCampaignFullDetails };
    }
  }
}

export const campaignRoutes = {
  ListingCampaignsListScreen: {
    forMembers: true,
    trackedAs: 'campaign_list',
    load: () =>
      import('./list/ListingCampaignsListScreen').then((module) => module.ListingCampaignsListScreen),
  },
  AddCampaignLandingScreen: {
    forMembers: true,
    load: () =>
      import('./creation/AddCampaignLandingScreen').then((module) => module.AddCampaignLandingScreen),
  },
  CampaignListingSelectionScreen: {
    forMembers: true,
    load: () =>
      import('./creation/CampaignListingSelectionScreen').then(
        (module) => module.CampaignListingSelectionScreen,
      ),
  },
  AddCampaignForm: {
    forMembers: true,
    trackedAs: 'campaign_data',
    about: ({ listing }) => listing?.id,
    opensAnew: true,
    load: () => import('./creation/AddCampaignForm').then((module) => module.AddCampaignForm),
  },
  PreviewCampaignScreen: {
    forMembers: true,
    about: ({ listing, points }) => listing && points,
    load: () => import('./reach/PreviewCampaignScreen').then((module) => module.PreviewCampaignScreen),
  },
  CampaignDetailsScreen: {
    forMembers: true,
    trackedAs: 'campaign_detail',
    about: ({ sovCampaignId }) => sovCampaignId,
    opensAnew: true,
    load: () => import('./details/CampaignDetailsScreen').then((module) => module.CampaignDetailsScreen),
  },
  EditCampaignForm: {
    forMembers: true,
    trackedAs: 'campaign_data',
    about: ({ campaignFullDetails }) => campaignFullDetails?.sov_campaign?.id,
    opensAnew: true,
    load: () => import('./details/EditCampaignForm').then((module) => module.EditCampaignForm),
  },
} satisfies Partial<Routes>;
