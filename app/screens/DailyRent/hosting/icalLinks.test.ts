import { appConfig } from '@/app/core/config';
import { type AppStore, setAppStore } from '@/app/core/store';
import { server } from '@/testing/server';
import { addIcalLink } from '../operations';

test('accepts the same iCal link again if the server saved it but the response was lost', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  setAppStore({ getState: () => ({ auth: {} }) } as AppStore);
  const { user_id } = server.person('owner');
  appConfig.tokens.auth.current = server.world.signIn(user_id);
  const unit = [...server.world.listings.values()].find((listing) => listing.user_id === user_id);
  const link = { listing_id: unit?.id ?? 0, platform: 'AIRBNB', link: 'https://example.com/a.ics' } as const;
  await server.fail({ match: 'addIcalLink', isLost: true, once: true });
  await expect(addIcalLink(link)).rejects.toThrow();
  expect(await addIcalLink(link)).toBe(true);
});
