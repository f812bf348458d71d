import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AnalyticsGlobalVar } from '@/app/core/analytics';
import { queryClient } from '@/app/core/queryClient';
import { CATEGORIES_PLACEHOLDER } from '@/app/domain';
import { storage } from '@/platform/storage';
import { getCategoriesFields } from '../info';
import { useCategories } from './useCategories';

jest.mock('../info', () => ({ getCategoriesFields: jest.fn() }));
jest.mock('@/platform/analytics', () => ({ analytics: {} }));
jest.mock('@/ui-kit', () => ({}));

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const render = () => renderHook(useCategories, { wrapper }).result;
const villas = CATEGORIES_PLACEHOLDER.filter(({ id }) => id === 3);

beforeEach(() => queryClient.clear());
afterAll(() => queryClient.clear());

test('replaces the built-in categories with those from the server, and stores them', async () => {
  jest.mocked(getCategoriesFields).mockResolvedValueOnce(villas);
  const categories = render();
  expect(categories.current.categoriesWithoutAll).toHaveLength(23);
  await waitFor(() => expect(categories.current.categoriesWithoutAll).toEqual(villas));
  expect(await storage.getItem('categoriesFields')).toBe(JSON.stringify(villas));
  expect(AnalyticsGlobalVar.normal_categories.map(({ id }) => id)).toEqual([-1, -2, 3]);
});

test.each([
  ['the stored categories', villas, 1],
  ['the built-in categories', null, 23],
  ['the built-in categories if the stored ones are invalid', [{ id: 3 }], 23],
])("returns %s if the server doesn't respond", async (_, stored, length) => {
  jest.mocked(getCategoriesFields).mockRejectedValueOnce(new Error('down'));
  await storage.setItem('categoriesFields', JSON.stringify(stored));
  const categories = render();
  await waitFor(() => expect(queryClient.getQueryData(['storedCategoriesFields'])).toBeDefined());
  await waitFor(() => expect(categories.current.categoriesWithoutAll).toHaveLength(length));
});
