import type { Variables } from '@/contract/document';
import { ask, type Found, order } from '../ask';
import { listToLookIn, orderOnce } from '../orderOnce';
import {
  ACTIVATE_SOV_CAMPAIGN,
  CALCULATE_VIEW_PERCENTAGE,
  CREATE_CAMPAIGN,
  GET_SOV_CAMPAIGN_DETAILS,
  GET_SOV_CAMPAIGNS,
  STOP_SOV_CAMPAIGN,
  UPDATE_SOV_CAMPAIGN,
} from './documents';

/** All of the user's campaigns at once. */
export const getSovCampaigns = () => ask('auth', GET_SOV_CAMPAIGNS, ({ SovCampaign }) => SovCampaign.list);

export type SovCampaign = NonNullable<Found<typeof getSovCampaigns>['list']>[number];

export const createCampaign = (variables: Variables<'CREATE_CAMPAIGN'>) =>
  orderOnce(
    'createCampaign',
    variables,
    async ({ data: { listing_id, start_datetime } }) =>
      listToLookIn((await getSovCampaigns())?.list).find(
        (own) => own.listing_id === listing_id && own.start_datetime === start_datetime,
      ),
    (): Promise<SovCampaign> =>
      order('auth', CREATE_CAMPAIGN, ({ SovCampaign }) => SovCampaign.create, variables),
  );

export const getFullCampaignDetails = (sov_campaign_id: number) =>
  ask('auth', GET_SOV_CAMPAIGN_DETAILS, ({ SovCampaign }) => SovCampaign.getFullCampaignDetails, {
    sov_campaign_id,
  });

export type SovCampaignFullDetails = Found<typeof getFullCampaignDetails>;

export const updateSovCampaign = (variables: Variables<'UPDATE_SOV_CAMPAIGN'>) =>
  order('auth', UPDATE_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.update, variables);

export const stopSovCampaign = (sov_campaign_id: number) =>
  order('auth', STOP_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.stop, { sov_campaign_id });

export const activateSovCampaign = (sov_campaign_id: number) =>
  order('auth', ACTIVATE_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.activate, { sov_campaign_id });

/** How much of the audience a daily budget reaches, as fractions of 1. */
export const calculateViewPercentages = (variables: Variables<'CALCULATE_VIEW_PERCENTAGE'>) =>
  ask(
    'auth',
    CALCULATE_VIEW_PERCENTAGE,
    ({ SovCampaign }) => SovCampaign.calculateViewPercentages,
    variables,
  );
