import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useCategories } from '@/app/api/categories';
import { getCategoriesFields } from '@/app/api/info';
import { getExtendedListingDetails } from '@/app/api/listing';
import { queryClient } from '@/app/core/queryClient';
import type { CategoryFields } from '@/app/domain';
import { useExtendedListing } from './useExtendedListing';

jest.mock('@/app/api/info', () => ({ getCategoriesFields: jest.fn() }));
jest.mock('@/app/api/listing', () => ({ getExtendedListingDetails: jest.fn() }));

const category = (id: number, extended_fields: string[]) =>
  ({ id, order: id, ar: '', en: '', is_rent: false, extended_fields }) as CategoryFields;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// Also loads the category definitions, as the app does at startup.
function useStartedClient(props: Parameters<typeof useExtendedListing>[0]) {
  useCategories();
  return useExtendedListing(props);
}

// Cached queries have timers that would keep Jest running for a day.
afterAll(() => queryClient.clear());

test('a category without extended fields is reported only after categories have loaded, and rows change with the listing', async () => {
  jest.mocked(getCategoriesFields).mockResolvedValue([category(80, ['balcony']), category(81, [])]);
  jest
    .mocked(getExtendedListingDetails)
    .mockImplementation(
      async (id) => ({ balcony: id, oven: 1 }) as Awaited<ReturnType<typeof getExtendedListingDetails>>,
    );
  const onEmpty = jest.fn();
  const { result, rerender } = renderHook(useStartedClient, {
    initialProps: { categoryId: 80, listingId: 5, onEmpty },
    wrapper,
  });
  const rows = () => result.current.otherExtendedFields.map(({ field, value }) => `${field} ${value}`);

  await waitFor(() => expect(rows()).toEqual(['balcony 5']));
  expect(result.current.fields.map(({ id }) => id)).toEqual(['balcony']);
  expect(onEmpty).not.toHaveBeenCalled();

  rerender({ categoryId: 80, listingId: 6, onEmpty });
  expect(rows()).toEqual([]);
  await waitFor(() => expect(rows()).toEqual(['balcony 6']));
  rerender({ categoryId: 81, listingId: 6, onEmpty });
  expect(rows()).toEqual([]);
  expect(onEmpty).toHaveBeenCalledTimes(1);
});

test('changes by the host are kept when the stored values load later', async () => {
  const response = { check_in_hour: 14, daily_renting_grace_period: 3 };
  jest
    .mocked(getExtendedListingDetails)
    .mockResolvedValue(response as Awaited<ReturnType<typeof getExtendedListingDetails>>);
  const { result } = renderHook(useStartedClient, {
    initialProps: { categoryId: 80, listingId: 7 },
    wrapper,
  });
  expect(result.current.isLoaded).toBe(false);
  act(() => result.current.setFieldValues({ ...result.current.fieldValues, check_in_hour: 16 }));
  await waitFor(() => expect(result.current.isLoaded).toBe(true));
  expect(result.current.fieldValues).toEqual({ ...response, check_in_hour: 16 });
  expect(result.current.isFreeCancelation).toBe(true);
});
