import { attribution } from '@/platform/attribution';
import { type AnalyticsCategory, categoryParams, formatAnalyticsDate, logUserAction } from './analytics';
import { centerOf } from './helpers/regions';
import { settings } from './settings';

type EventName = keyof typeof settings.eventCodes;
type Params = Record<string, unknown>;

export function initAdjust() {
  if (!settings.adjustAppToken) return;
  attribution.start({
    appToken: settings.adjustAppToken,
    production: settings.environment === 'production',
    onDeferredLink: openedUrl,
  });
}

export const openedUrl = (url: string) => attribution.openedUrl(url);
export const setAttributionPushToken = (token: string) => attribution.setPushToken(token);

const asTexts = (params?: Params) =>
  Object.entries(params ?? {})
    .filter(([, value]) => value)
    .map(([name, value]): [string, string] => [name, JSON.stringify(value)]);

export function logAdjustEvent(name: EventName, params?: Params, partnerOnly?: Params) {
  const token = settings.eventCodes[name];
  if (!token) return;
  if (name === 'purchase') {
    // A purchase is reported by its revenue alone.
    attribution.track({
      token,
      revenue: { amount: Number(params?.value), currency: String(params?.currency) },
      transactionId: String(params?.transaction_id),
    });
    return;
  }
  const texts = asTexts(params);
  attribution.track({
    token,
    callbackParameters: texts,
    partnerParameters: [...texts, ...asTexts(partnerOnly)],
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

function bounds(range: Range, name: string): Params {
  const [min, max] = Array.isArray(range) ? range : [];
  return { ...(min && { [`min_${name}`]: min }), ...(max && { [`max_${name}`]: max }) };
}

/** Called after each search of the map with what was searched for and found. */
export function logSearchEvent(
  filter: SearchFilter,
  count: number,
  listings: { id: number }[],
  category?: AnalyticsCategory,
) {
  const center = centerOf(filter.polygon ?? []);
  const kind = categoryParams(category);
  const place = {
    map_center: center && `${center.lat},${center.lng}`,
    map_radius_km: (filter.region?.latitudeDelta ?? 0) * 111,
  };
  const search = {
    ...kind,
    ...bounds(filter.filters.price, 'price'),
    ...bounds(filter.filters.area, 'area'),
    count,
    ...place,
  };
  logAdjustEvent('apply_search', search);
  logUserAction('apply_search', search);

  const { bookingCheckInTimestamp: from, bookingCheckOutTimestamp: to } = filter.dailyRentFilter ?? {};
  logAdjustEvent(
    'item_list_impression',
    {
      ...kind,
      item_list_name: filter.from === 0 ? 'map' : 'list',
      items: listings,
      ...place,
      ...(from && { start_date: formatAnalyticsDate(from) }),
      ...(to && { end_date: formatAnalyticsDate(to) }),
    },
    { item_ids: listings.map(({ id }) => id) },
  );
}
