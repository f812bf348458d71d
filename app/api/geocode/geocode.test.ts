import { apiRequest } from '@/app/core/request';
import { fetchGeoCode } from '.';

jest.mock('@/app/core/request', () => ({ apiRequest: jest.fn(async () => ({ city_id: 21 })) }));

test('the map reuses the place of a point nearby, but a chosen place is looked up, because its district may differ', async () => {
  const countRequests = async (latitude: number, withCoverage: boolean) => {
    jest.mocked(apiRequest).mockClear();
    await fetchGeoCode(latitude, 46.7, withCoverage);
    return jest.mocked(apiRequest).mock.calls.length;
  };
  expect(await countRequests(24.72, true)).toBe(2);
  // 110 meters further north.
  expect(await countRequests(24.721, true)).toBe(0);
  expect(await countRequests(24.721, false)).toBe(1);
  expect(await countRequests(24.721, false)).toBe(0);
});
