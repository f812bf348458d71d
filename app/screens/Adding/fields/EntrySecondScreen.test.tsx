import { screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import '@/testing/server';
import { EntrySecondScreen } from './EntrySecondScreen';

test('the terms are missed only when somebody wants to go on without them', async () => {
  const { opened } = await draw(<EntrySecondScreen />, { as: 'owner', route: 'EntrySecondScreen' });
  await screen.findByRole('checkbox');
  expect(screen.queryByText(strings('field_error_required'))).toBeNull();
  await tap('next');
  await screen.findByText(strings('field_error_required'));
  expect(opened).toEqual([]);
});
