import { convertPointsToSar } from '@/app/core/helpers';
import { numberWithCommas } from '@/app/domain';
import { shortFormat, strings } from '@/app/texts';

/** Points as riyals; the unit stands in the screen's own words behind them. */
export const pointsText = (points?: number | null) => numberWithCommas(convertPointsToSar(points));

export const endDateText = (end?: number | null) => (end ? shortFormat(end) : strings('until_closing'));
