import { convertPointsToSar } from '@/app/core/helpers';
import { numberWithCommas } from '@/app/domain';
import { asTranslationKey, strings, utc } from '@/app/texts';

/** Converts points to riyals and formats the number, without a currency name. */
export const formatPointsAsRiyals = (points?: number | null) => numberWithCommas(convertPointsToSar(points));

/** Whether the campaign is paused because the wallet has too few points for the next day. */
export const isCampaignOnHold = (status?: string | null) =>
  status === 'ON_HOLD' || status === 'ON_CHARGE_RETRY';

export const formatCampaignStatus = (status?: string | null) =>
  status ? strings(asTranslationKey(`status_${status}`)) : '';

/** Formats the end date in UTC, because the end date is stored as a UTC day. */
export const formatCampaignEndDate = (end?: number | null) =>
  end ? utc(end).format('YYYY/MM/DD') : strings('until_closing');
