import { asList } from '@/app/core/helpers';
import type { Variables } from '@/contract/document';
import { createWithoutDuplicates } from '../createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '../graphql';
import {
  ACTIVATE_SOV_CAMPAIGN,
  CALCULATE_VIEW_PERCENTAGE,
  CREATE_CAMPAIGN,
  GET_SOV_CAMPAIGN_DETAILS,
  GET_SOV_CAMPAIGNS,
  STOP_SOV_CAMPAIGN,
  UPDATE_SOV_CAMPAIGN,
} from './documents';

/** Fetches all campaigns with which the user promotes listings. The server returns them on a single page. */
export const getSovCampaigns = () =>
  runQuery('auth', GET_SOV_CAMPAIGNS, ({ SovCampaign }) => SovCampaign.list);

export type SovCampaign = NonNullable<ApiResult<typeof getSovCampaigns>['list']>[number];

export const getFullCampaignDetails = (sov_campaign_id: number) =>
  runQuery('auth', GET_SOV_CAMPAIGN_DETAILS, ({ SovCampaign }) => SovCampaign.getFullCampaignDetails, {
    sov_campaign_id,
  });

export type SovCampaignFullDetails = ApiResult<typeof getFullCampaignDetails>;

export const updateSovCampaign = (variables: Variables<'UPDATE_SOV_CAMPAIGN'>) =>
  runMutation('auth', UPDATE_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.update, variables);

export const createCampaign = ({ data }: Variables<'CREATE_CAMPAIGN'>) =>
  createWithoutDuplicates(
    ['createCampaign', data.listing_id],
    null,
    async (_, isSince) => {
      const find = async () =>
        asList((await getSovCampaigns())?.list).find(
          ({ listing_id, created_at }) =>
            listing_id === data.listing_id && isSince({ create_time: (created_at ?? 0) / 1000 }),
        );
      const existing = await find();
      if (!existing) return undefined;
      // A listing has only one campaign. If the user has changed the budget or the end date since the first
      // attempt, update the existing campaign.
      const { daily_budget, end_datetime } = data;
      const isSame =
        existing.daily_budget === daily_budget && (existing.end_datetime ?? 0) === (end_datetime ?? 0);
      if (isSame) return existing;
      await updateSovCampaign({ sov_campaign_id: existing.id, data: { daily_budget, end_datetime } });
      // Fetch the campaign again: with the new budget, its status may have changed.
      return (await find()) ?? existing;
    },
    (): Promise<SovCampaign> =>
      runMutation('auth', CREATE_CAMPAIGN, ({ SovCampaign }) => SovCampaign.create, { data }),
  );

export const stopSovCampaign = (sov_campaign_id: number) =>
  runMutation('auth', STOP_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.stop, { sov_campaign_id });

export const activateSovCampaign = (sov_campaign_id: number) =>
  runMutation('auth', ACTIVATE_SOV_CAMPAIGN, ({ SovCampaign }) => SovCampaign.activate, { sov_campaign_id });

/** Fetches how much of the audience a daily budget reaches, as fractions of 1. */
export const calculateViewPercentages = (variables: Variables<'CALCULATE_VIEW_PERCENTAGE'>) =>
  runQuery(
    'auth',
    CALCULATE_VIEW_PERCENTAGE,
    ({ SovCampaign }) => SovCampaign.calculateViewPercentages,
    variables,
  );
