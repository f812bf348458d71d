import { screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { tap } from '@/testing/userActions';
import '@/testing/server';
import { EntrySecondScreen } from './EntrySecondScreen';

test('does not continue until the user has accepted the terms', async () => {
  const { opened } = await renderWithProviders(<EntrySecondScreen />, {
    as: 'owner',
    route: 'EntrySecondScreen',
  });
  await screen.findByText(strings('field_error_required'));
  await tap('next');
  expect(opened).toEqual([]);
});
