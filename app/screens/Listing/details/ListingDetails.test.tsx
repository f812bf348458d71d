import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getExtendedListingDetails } from '@/app/api/listing';
import { appConfig } from '@/app/core/config';
import { queryClient } from '@/app/core/queryClient';
import type { ShownListing } from '@/app/domain';
import { ListingDetails } from './ListingDetails';

jest.mock('@/app/api/info', () => ({}));
jest.mock('@/app/api/listing', () => ({
  getExtendedListingDetails: jest.fn(),
  getViews: async () => 3,
  incrementViews: async () => true,
}));

const category = {
  id: 80,
  order: 1,
  ar: '',
  en: '',
  fields: ['area', 'beds'],
  extended_fields: ['external_area'],
};
const listing = { id: 5, category: 80, area: 300, beds: 4, has_extended_details: 1 } as ShownListing;
type Details = Awaited<ReturnType<typeof getExtendedListingDetails>>;

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const labels = () =>
  screen
    .getAllByText(/^(Area|External Area.*|Bedrooms|More Features|Listing ID)$/)
    .map(({ props }) => props.children);

async function open(delay: number) {
  jest
    .mocked(getExtendedListingDetails)
    .mockImplementation(
      () =>
        new Promise((resolve) =>
          setTimeout(() => resolve({ external_area: 350 } as unknown as Details), delay),
        ),
    );
  render(
    <QueryClientProvider client={queryClient}>
      <ListingDetails listing={listing} />
    </QueryClientProvider>,
  );
  await wait(50);
}

beforeEach(() => {
  jest.useFakeTimers();
  queryClient.clear();
  appConfig.lang = 'en';
  queryClient.setQueryData(['getCategoriesFields'], [category]);
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('leaves the rows below empty while rows between them are loading', async () => {
  await open(300);
  expect(labels()).toEqual(['Area']);
  await wait(300);
  expect(labels()).toEqual(['Area', 'External Area (m2)', 'Bedrooms', 'More Features', 'Listing ID']);
});

test('shows rows that load late only after the user presses "More"', async () => {
  await open(3000);
  await wait(1000);
  const visibleLabels = ['Area', 'Bedrooms', 'More Features', 'Listing ID'];
  expect(labels()).toEqual(visibleLabels);
  await wait(3000);
  expect(labels()).toEqual(visibleLabels);
  fireEvent.press(screen.getByText('More'));
  expect(labels()).toEqual(['Area', 'External Area (m2)', 'Bedrooms', 'More Features', 'Listing ID']);
});
