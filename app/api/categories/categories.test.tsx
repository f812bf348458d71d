import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { queryClient } from '@/app/core/queryClient';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { CATEGORIES_PLACEHOLDER } from '@/app/domain';
import { getCategoriesFields } from '../info';
import { useCategories } from './useCategories';

jest.mock('../info', () => ({ getCategoriesFields: jest.fn() }));
jest.mock('@/app/core/storage', () => ({ getFromStorage: jest.fn(), setInStorage: jest.fn() }));
jest.mock('@/platform/analytics', () => ({ analytics: {} }));
jest.mock('@/ui-kit', () => ({}));

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const render = () => renderHook(useCategories, { wrapper }).result;
const villas = CATEGORIES_PLACEHOLDER.filter(({ id }) => id === 3);

beforeEach(() => queryClient.clear());
afterAll(() => queryClient.clear());

test('the definitions of the server replace the built-in ones and are kept', async () => {
  jest.mocked(getCategoriesFields).mockResolvedValueOnce(villas);
  const categories = render();
  expect(categories.current.categoriesWithoutAll).toHaveLength(23);
  await waitFor(() => expect(categories.current.categoriesWithoutAll).toEqual(villas));
  expect(setInStorage).toHaveBeenCalledWith('categoriesFields', villas);
  expect(AnalyticsGlobalVar.normal_categories.map(({ id }) => id)).toEqual([-1, -2, 3]);
});

test.each([
  ['the last ones that were kept', villas, 1],
  ['the built-in ones', null, 23],
])('without the server %s serve', async (_, stored, length) => {
  jest.mocked(getCategoriesFields).mockRejectedValueOnce(new Error('down'));
  jest.mocked(getFromStorage).mockResolvedValueOnce(stored);
  const categories = render();
  await waitFor(() => expect(queryClient.getQueryData(['storedCategoriesFields'])).toEqual(stored));
  await waitFor(() => expect(categories.current.categoriesWithoutAll).toHaveLength(length));
});
