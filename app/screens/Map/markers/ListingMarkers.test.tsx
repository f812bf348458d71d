import { act, fireEvent, screen } from '@testing-library/react-native';
import { ListingMarker } from '@/app/components/map/ListingMarker';
import type { ElasticListing } from '@/app/domain';
import { draw } from '@/testing/draw';
import { ListingMarkers } from './ListingMarkers';

jest.mock('@/app/components/map/ListingMarker', () => ({ ListingMarker: jest.fn(() => null) }));

const homes = [1, 2, 3].map(
  (id) => ({ id, price: id * 1000, published: 1, location: { lat: 24 + id, lng: 46 } }) as ElasticListing,
);

test('a press draws only its own price anew, and the one that was chosen before', async () => {
  await draw(<ListingMarkers listingsProp={homes} />);
  const prices = await screen.findAllByRole('button');
  for (const [before, price] of prices.slice(0, 2).entries()) {
    jest.mocked(ListingMarker).mockClear();
    fireEvent(price, 'accessibilityAction');
    await act(() => new Promise(requestAnimationFrame));
    expect(new Set(jest.mocked(ListingMarker).mock.calls.map(([props]) => props.price)).size).toBe(
      before + 1,
    );
  }
});
