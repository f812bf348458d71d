import { server } from '@/testing/server';
import { retryPendingSignOuts, signOutOnServer } from './pendingSignOuts';

test('repeats a failed sign-out until the server confirms it', async () => {
  const token = server.world.signIn(server.person('owner').user_id);
  await server.fail({ match: 'User.logout', status: 502, once: true });
  await signOutOnServer(token);
  expect(server.world.findUserByToken(token)).toBeDefined();
  await retryPendingSignOuts();
  expect(server.world.findUserByToken(token)).toBeUndefined();
  await retryPendingSignOuts();
  expect(await server.requests('User.logout')).toHaveLength(2);
});
