import { asList } from '@/app/core/helpers';
import type { Variables } from '@/contract/document';
import { createOnce } from '../createOnce';
import { type Found, runMutation, runQuery } from '../graphql';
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
export const getSovCampaigns = () =>
  runQuery('auth', GET_SOV_CAMPAIGNS, ({ SovCampaign }) => SovCampaign.list);

export type SovCampaign = NonNullable<Found<typeof getSovCampaigns>['list']>[number];

export const getFullCampaignDetails = (sov_campaign_id: number) =>
  runQuery('auth', GET_SOV_CAMPAIGN_DETAILS, ({ SovCampaign }) => SovCampaign.getFullCampaignDetails, {
    sov_campaign_id,
  });

export type SovCampaignFullDetails = Found<typeof getFullCampaignDetails>;

export const updateSovCampaign = (variables: Variables<'UPDATE_SOV_CAMPAIGN'>) =>
  runMutation('auth', UPDATE_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.update, variables);

export const createCampaign = ({ data }: Variables<'CREATE_CAMPAIGN'>) =>
  createOnce(
    ['createCampaign', data.listing_id],
    null,
    async (_, isSince) => {
      const find = async () =>
        asList((await getSovCampaigns())?.list).find(
          ({ listing_id, created_at }) =>
            listing_id === data.listing_id && isSince({ create_time: (created_at ?? 0) / 1000 }),
        );
      const known = await find();
      if (!known) return undefined;
      // A listing has one campaign: what was corrected since is sent after it.
      const { daily_budget, end_datetime } = data;
      const isSame = known.daily_budget === daily_budget && (known.end_datetime ?? 0) === (end_datetime ?? 0);
      if (isSame) return known;
      await updateSovCampaign({ sov_campaign_id: known.id, data: { daily_budget, end_datetime } });
      // Another budget may be one that the wallet covers.
      return (await find()) ?? known;
    },
    (): Promise<SovCampaign> =>
      runMutation('auth', CREATE_CAMPAIGN, ({ SovCampaign }) => SovCampaign.create, { data }),
  );

export const stopSovCampaign = (sov_campaign_id: number) =>
  runMutation('auth', STOP_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.stop, { sov_campaign_id });

export const activateSovCampaign = (sov_campaign_id: number) =>
  runMutation('auth', ACTIVATE_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.activate, { sov_campaign_id });

/** How much of the audience a daily budget reaches, as fractions of 1. */
export const calculateViewPercentages = (variables: Variables<'CALCULATE_VIEW_PERCENTAGE'>) =>
  runQuery(
    'auth',
    CALCULATE_VIEW_PERCENTAGE,
    ({ SovCampaign }) => SovCampaign.calculateViewPercentages,
    variables,
  );
