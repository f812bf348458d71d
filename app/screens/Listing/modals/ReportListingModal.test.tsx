import { act, fireEvent, screen } from '@testing-library/react-native';
import { currentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { closeGlobalModal, openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test.each([
  ['leads to the map', false, 'MapScreen'],
  ['leaves whoever has closed its form where they are', true, 'AccountScreen'],
])('a report %s', async (_, isClosed, page) => {
  const listing = { id: [...server.world.listings.keys()][0] } as ShownListing;
  await startClient({ as: 'seeker' });
  act(() => navigate('AccountScreen'));
  act(() => appStore.dispatch(openGlobalModal({ type: 'report-listing', params: { listing } })));
  const take = await server.hold('Report.create');
  fireEvent.press(await screen.findByText(strings('expired_listing')));
  await tap('report_ad');
  if (isClosed) act(() => appStore.dispatch(closeGlobalModal()));
  await take();
  await screen.findByText(strings('ad_reported'));
  expect(currentScreen()).toBe(page);
});
