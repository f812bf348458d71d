import { screen } from '@testing-library/react-native';
import { startClient } from '@/testing/client';

test('the client starts and finds its listings', async () => {
  await startClient();
  // Service providers bear names, homes their price.
  expect((await screen.findAllByRole('button', { name: /^[\d.]+ ألف$/ })).length).toBeGreaterThan(10);
});
