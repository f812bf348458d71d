import { server } from '@/testing/server';
import { endFormerLogins, endOnServer } from './formerLogins';

test('a sign-out that does not reach the server is told again, until it does', async () => {
  const token = server.world.signIn(server.person('owner').user_id);
  await server.fail({ match: 'User.logout', status: 502, once: true });
  await endOnServer(token);
  expect(server.world.findLogin(token)).toBeDefined();
  await endFormerLogins();
  expect(server.world.findLogin(token)).toBeUndefined();
  await endFormerLogins();
  expect(await server.requests('User.logout')).toHaveLength(2);
});
