import { screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import '@/testing/server';
import { EntrySecondScreen } from './EntrySecondScreen';

test('nobody goes on who has not agreed to the terms', async () => {
  const { opened } = await draw(<EntrySecondScreen />, { as: 'owner', route: 'EntrySecondScreen' });
  await screen.findByText(strings('field_error_required'));
  await tap('next');
  expect(opened).toEqual([]);
});
