import { appConfig } from '@/app/core/config';
import { type AppStore, setAppStore } from '@/app/core/store';
import { server } from '@/testing/server';
import { createContract } from './operations';

test('after a lost response, continues with the agreement that was created, not with an active agreement', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  setAppStore({ getState: () => ({ auth: {} }) } as AppStore);
  appConfig.tokens.auth.current = server.world.signIn(server.person('broker').user_id);
  const activeId = server.addAgreement('broker', 'active');
  const property = {
    offer_type: 'sale',
    category_id: 3,
    entire_building: true,
    property_deed_id: '310000000001',
    property_deed_image: 'deed.jpg',
    property_owner_id_type: 'nid',
    property_owner_id: '1044100002',
    property_value: 1_000_000,
  };
  const create = () => createContract({ property });

  await server.fail({ match: 'createContract', status: 502, once: true });
  await expect(create()).rejects.toThrow();
  expect(await create()).toBe(activeId + 1);

  await server.fail({ match: 'createContract', isLost: true, once: true });
  await expect(create()).rejects.toThrow();
  expect(await create()).toBe(activeId + 2);
  expect(await server.requests('createContract')).toHaveLength(3);
});
