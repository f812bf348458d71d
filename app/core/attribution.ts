import { attribution } from '@/platform/attribution';
import {
  type AnalyticsCategory,
  formatAnalyticsDate,
  logUserAction,
  toAnalyticsCategoryParams,
} from './analytics';
import { centerOf } from './helpers/regions';
import { settings } from './settings';

type EventName = keyof typeof settings.eventCodes;
type Params = Record<string, unknown>;

export function initAdjust() {
  if (!settings.adjustAppToken) return;
  attribution.start({
    appToken: settings.adjustAppToken,
    production: settings.environment === 'production',
    onDeferredLink: reportOpenedUrl,
  });
}

export const reportOpenedUrl = (url: string) => attribution.openedUrl(url);
export const setAttributionPushToken = (token: string) => attribution.setPushToken(token);

const toTextPairs = (params?: Params) =>
  Object.entries(params ?? {})
    .filter(([, value]) => value)
    .map(([name, value]): [string, string] => [name, JSON.stringify(value)]);

export function logAdjustEvent(eventName: EventName, params?: Params, partnerOnlyParams?: Params) {
  const token = settings.eventCodes[eventName];
  if (!token) return;
  if (eventName === 'purchase') {
    // Purchases are tracked with their revenue only, without the other params.
    attribution.track({
      token,
      revenue: { amount: Number(params?.value), currency: String(params?.currency) },
      transactionId: String(params?.transaction_id),
    });
    return;
  }
  const textPairs = toTextPairs(params);
  attribution.track({
    token,
    callbackParameters: textPairs,
    partnerParameters: [...textPairs, ...toTextPairs(partnerOnlyParams)],
  });
}

type Range = unknown;
interface SearchFilter {
  from: number;
  polygon?: { lat: number; lng: number }[] | null;
  region?: { latitudeDelta: number } | null;
  filters: { price?: Range; area?: Range };
  dailyRentFilter?: { bookingCheckInTimestamp?: number; bookingCheckOutTimestamp?: number };
}

function toRangeParams(range: Range, name: string): Params {
  const [min, max] = Array.isArray(range) ? range : [];
  return { ...(min && { [`min_${name}`]: min }), ...(max && { [`max_${name}`]: max }) };
}

/** Logs a map search with its filters and the listings found. */
export function logSearchEvent(
  filter: SearchFilter,
  count: number,
  listings: { id: number }[],
  category?: AnalyticsCategory,
) {
  const center = centerOf(filter.polygon ?? []);
  const categoryFields = toAnalyticsCategoryParams(category);
  const mapFields = {
    map_center: center && `${center.lat},${center.lng}`,
    map_radius_km: (filter.region?.latitudeDelta ?? 0) * 111,
  };
  const searchParams = {
    ...categoryFields,
    ...toRangeParams(filter.filters.price, 'price'),
    ...toRangeParams(filter.filters.area, 'area'),
    count,
    ...mapFields,
  };
  logAdjustEvent('apply_search', searchParams);
  logUserAction('apply_search', searchParams);

  const { bookingCheckInTimestamp: from, bookingCheckOutTimestamp: to } = filter.dailyRentFilter ?? {};
  logAdjustEvent(
    'item_list_impression',
    {
      ...categoryFields,
      item_list_name: filter.from === 0 ? 'map' : 'list',
      items: listings,
      ...mapFields,
      ...(from && { start_date: formatAnalyticsDate(from) }),
      ...(to && { end_date: formatAnalyticsDate(to) }),
    },
    { item_ids: listings.map(({ id }) => id) },
  );
}
