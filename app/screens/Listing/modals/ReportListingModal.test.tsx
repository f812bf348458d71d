import { act, fireEvent, screen } from '@testing-library/react-native';
import { currentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { closeGlobalModal, openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { navigate, tap } from '@/testing/userActions';

test.each([
  ['opens the map', false, 'MapScreen'],
  ['keeps the current screen if the user has closed the form', true, 'AccountScreen'],
])('a report %s', async (_, isClosed, screenName) => {
  const listing = { id: [...server.world.listings.keys()][0] } as ShownListing;
  await renderApp({ as: 'seeker' });
  act(() => navigate('AccountScreen'));
  act(() => appStore.dispatch(openGlobalModal({ type: 'report-listing', params: { listing } })));
  const respond = await server.hold('Report.create');
  fireEvent.press(await screen.findByText(strings('expired_listing')));
  await tap('report_ad');
  if (isClosed) act(() => appStore.dispatch(closeGlobalModal()));
  await respond();
  await screen.findByText(strings('ad_reported'));
  expect(currentScreen()).toBe(screenName);
});
