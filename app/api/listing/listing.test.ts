import { appConfig } from '@/app/core/config';
import { getCurrentLocation } from '@/app/core/position';
import { apiRequest } from '@/app/core/request';
import { getDirections, getDistricts } from '../places';
import { countByCriteria, fetchListing, fetchUserListing, type ListingSearch } from '.';
import { SEARCH_LISTING, SEARCH_LISTING_COMBINED } from './search/documents';

jest.mock('@/app/core/request', () => ({ apiRequest: jest.fn() }));
jest.mock('@/app/core/position', () => ({ getCurrentLocation: jest.fn(async () => null) }));
jest.mock('@/platform/analytics', () => ({ analytics: {} }));
jest.mock('@/ui-kit', () => ({}));

const request = jest.mocked(apiRequest);
const page = { listings: [], featured: [], total: 2 };
const polygon = [{ lat: 24, lng: 46 }];

const filter = (changes: Partial<ListingSearch> = {}): ListingSearch => ({
  filters: {},
  listingDays: -1,
  listingTypes: null,
  keyword: '',
  city: { city_id: 0 },
  polygon,
  sort: {},
  from: 0,
  mapMode: 'for_rent',
  published: true,
  ...changes,
});

// The request as it is sent: JSON leaves out undefined values.
const getSentRequest = (index = 0) => JSON.parse(JSON.stringify(request.mock.calls[index]?.[0]));

beforeEach(() => {
  request.mockReset();
  request.mockResolvedValue({ Search: { find: page, main: page, sov: { listings: null } } });
  appConfig.tokens.auth.current = null;
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});

test('fetches matching and promoted listings in one request for a single category', async () => {
  const result = await fetchListing(filter({ filters: { beds: 2 } }), 'MapScreen', { category: { eq: 1 } });

  expect(request).toHaveBeenCalledTimes(1);
  expect(getSentRequest()).toEqual({
    url: appConfig.openUri,
    headers: {},
    body: {
      query: SEARCH_LISTING_COMBINED,
      variables: {
        polygon,
        whereInput: {
          category: { eq: 1 },
          price: { gte: 1, lte: 1000000000000 },
          beds: { eq: 2 },
          published: { eq: 1 },
        },
        fromInput: 0,
        premium: true,
        sov_listings: { enabled: true, listing_category: 1, campaign_category: 'PROMOTED', city_id: 0 },
      },
    },
  });
  expect(result).toEqual({ ...page, sovListings: [] });
});

test('waits for a slow position only when sorting by distance', async () => {
  jest.useFakeTimers();
  jest.mocked(getCurrentLocation).mockReturnValue(new Promise(() => undefined));
  fetchListing(filter(), 'MapScreen', { category: { inar: [1] } });
  fetchListing(filter({ sort: { query: { distance: 'asc' } } }), 'ListingListScreen', {
    category: { inar: [1] },
  });
  await jest.advanceTimersByTimeAsync(5000);
  expect(request).toHaveBeenCalledTimes(1);
  expect(getSentRequest().body.variables).toMatchObject({ polygon });
  jest.mocked(getCurrentLocation).mockResolvedValue(null);
  jest.useRealTimers();
});

test('searches a group of categories without promoted listings, with the token and the position', async () => {
  appConfig.tokens.auth.current = 'login';
  jest.mocked(getCurrentLocation).mockResolvedValueOnce({ lat: 21, lng: 39 });
  const search = filter({ mapMode: 'daily_rent', published: false, dailyRentFilter: { availability: 1 } });
  const result = await fetchListing(search, 'MapScreen', { category: { inar: [101, 102] } });

  const { headers, body } = getSentRequest();
  expect(headers).toEqual({ token: 'login' });
  expect(body.query).toBe(SEARCH_LISTING);
  expect(body.variables).toEqual({
    polygon,
    whereInput: { category: { inar: [101, 102] }, published: { eq: 0 } },
    my_location: { lat: 21, lng: 39 },
    fromInput: 0,
    dailyRentingInput: { availability: { eq: 1 } },
  });
  expect(result).toEqual(page);
});

const devicePosition = { lat: 21, lng: 39 };

test.each([
  ['ListingListScreen', { distance: 'asc' }, devicePosition, { sort: { distance: 'asc' } }],
  // The user has opened a listing from the list, so its screen covers the list.
  ['ListingScreen', { distance: 'asc' }, devicePosition, { sort: { distance: 'asc' } }],
  ['ListingListScreen', { distance: 'asc' }, null, { polygon }],
  ['ListingListScreen', { price: 'asc' }, devicePosition, { sort: { price: 'asc' }, polygon }],
  ['ListingListScreen', undefined, devicePosition, { polygon }],
  ['MapScreen', { distance: 'asc' }, devicePosition, { polygon }],
] as const)(
  'on %s, sorting by %j with the position %j sends %j',
  async (screen, query, position, expected) => {
    jest.mocked(getCurrentLocation).mockResolvedValueOnce(position);
    await fetchListing(filter({ sort: { query } }), screen, { category: { eq: 1 } });
    const { sort, polygon: area } = getSentRequest().body.variables;
    expect({ sort, polygon: area }).toEqual({ sort: undefined, polygon: undefined, ...expected });
  },
);

test.each([
  ['without a search', {}, 0],
  ['without its lists', { Search: { main: { total: 900 }, sov: {} } }, 900],
])('returns empty lists for a response %s', async (_, response, total) => {
  request.mockResolvedValueOnce(response);
  const result = await fetchListing(filter({ city: {} }), 'MapScreen', { category: { eq: 5 } });
  expect(getSentRequest().body.variables.sov_listings.city_id).toBe(21);
  expect(result).toMatchObject({ listings: [], featured: [], total });
});

test('rejects if the search fails', async () => {
  request.mockRejectedValueOnce(new Error('down'));
  await expect(fetchListing(filter(), 'MapScreen', { category: { eq: 5 } })).rejects.toThrow('down');
});

test("sends the conditions for counting listings and for an advertiser's listings", async () => {
  request.mockResolvedValueOnce({ Search: { count: 7 } });
  const count = countByCriteria({
    where: { beds: { eq: 2 }, category: { eq: 9 } },
    category: { eq: 1 },
    districtId: 0,
    listingTypes: 'verified_owner',
  });
  await expect(count).resolves.toBe(7);
  await fetchUserListing({ userId: 5, categoryFilter: 'for_sale' });
  await fetchUserListing({ userId: 5, offset: 50, categoryFilter: 'all' });
  expect([0, 1, 2].map((index) => getSentRequest(index).body.variables)).toEqual([
    {
      where: {
        beds: { eq: 2 },
        category: { eq: 1 },
        district_id: { eq: 0 },
        verified_owner: { eq: 1 },
      },
    },
    {
      whereInput: { user_id: { eq: 5 }, category: { inar: [3, 2, 6, 7, 9, 10, 12, 20, 22] } },
      premium: true,
      sort: { refresh: 'desc' },
    },
    { whereInput: { user_id: { eq: 5 } }, fromInput: 50, premium: true, sort: { refresh: 'desc' } },
  ]);
});

test('sends only the ids when fetching directions and districts', async () => {
  const filterWithCity = { city_id: 21, category: 5 };
  await getDirections(filterWithCity);
  await getDistricts(filterWithCity);
  expect([0, 1].map((index) => getSentRequest(index).body.variables)).toEqual([
    { city_id: 21 },
    { city_id: 21 },
  ]);
});
