import { convertPointsToSar } from '@/app/core/helpers';
import { numberWithCommas } from '@/app/domain';
import { asTranslationKey, strings, utc } from '@/app/texts';

/** Points as riyals; the unit stands in the screen's own words behind them. */
export const pointsText = (points?: number | null) => numberWithCommas(convertPointsToSar(points));

/** The wallet lacks the points for the next day. */
export const isOnHold = (status?: string | null) => status === 'ON_HOLD' || status === 'ON_CHARGE_RETRY';

export const statusText = (status?: string | null) =>
  status ? strings(asTranslationKey(`status_${status}`)) : '';

/** The day that was picked, which is a day of UTC wherever its campaign is looked at. */
export const endDateText = (end?: number | null) =>
  end ? utc(end).format('YYYY/MM/DD') : strings('until_closing');
