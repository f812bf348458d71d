import { act, fireEvent, screen } from '@testing-library/react-native';
import { ListingMarker } from '@/app/components/map/ListingMarker';
import type { ElasticListing } from '@/app/domain';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ListingMarkers } from './ListingMarkers';

jest.mock('@/app/components/map/ListingMarker', () => ({ ListingMarker: jest.fn(() => null) }));

const listings = [1, 2, 3].map(
  (id) => ({ id, price: id * 1000, published: 1, location: { lat: 24 + id, lng: 46 } }) as ElasticListing,
);

test('re-renders only the pressed marker and the previously selected marker', async () => {
  await renderWithProviders(<ListingMarkers listingsProp={listings} />);
  const prices = await screen.findAllByRole('button');
  for (const [index, price] of prices.slice(0, 2).entries()) {
    jest.mocked(ListingMarker).mockClear();
    fireEvent(price, 'accessibilityAction');
    await act(() => new Promise(requestAnimationFrame));
    expect(new Set(jest.mocked(ListingMarker).mock.calls.map(([props]) => props.price)).size).toBe(index + 1);
  }
});
