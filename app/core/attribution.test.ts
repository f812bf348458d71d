import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { logAdjustEvent, logSearchEvent } from './attribution';

jest.mock('@/platform/analytics', () => ({ analytics: { logEvent: jest.fn() } }));
jest.mock('@/platform/attribution', () => ({ attribution: { track: jest.fn() } }));

const getTrackedEvents = () => jest.mocked(attribution.track).mock.calls.map(([event]) => event);

beforeEach(() => jest.clearAllMocks());

test('tracks a purchase with its revenue only', () => {
  logAdjustEvent('purchase', { transaction_id: 'T', currency: 'SAR', value: 150, method: 'card' });
  expect(getTrackedEvents()).toEqual([
    { token: 'v9tnb4', revenue: { amount: 150, currency: 'SAR' }, transactionId: 'T' },
  ]);
});

test('sends params as JSON text and leaves out empty ones', () => {
  logAdjustEvent('contact_user', { method: 'call', count: 0, source: '' }, { item_ids: [7] });
  expect(getTrackedEvents()).toEqual([
    {
      token: 'r4xne8',
      callbackParameters: [['method', '"call"']],
      partnerParameters: [
        ['method', '"call"'],
        ['item_ids', '[7]'],
      ],
    },
  ]);
});

test('logs a search with its filters, the map position, and the listings found', () => {
  const polygon = [
    { lat: 24, lng: 46 },
    { lat: 24, lng: 47 },
  ];
  const filter = { from: 50, polygon, region: { latitudeDelta: 0.5 }, filters: { price: [0, 500000] } };
  logSearchEvent(filter, 120, [{ id: 7 }], { id: 1, ga_listing_type: 'rent', ga_property_category: 'flat' });

  const [[name, params] = []] = jest.mocked(analytics.logEvent).mock.calls;
  expect(name).toBe('apply_search');
  expect(params).toEqual({
    listing_type: 'rent',
    property_category: 'flat',
    max_price: 500000,
    count: 120,
    map_center: expect.stringMatching(/^24\.\d+,46\.5/),
    map_radius_km: 55.5,
  });
  const [, impression] = getTrackedEvents();
  expect(impression?.callbackParameters).toContainEqual(['item_list_name', '"list"']);
  expect(impression?.partnerParameters).toContainEqual(['item_ids', '[7]']);
});
