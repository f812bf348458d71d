import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { settings } from '@/app/core/settings';
import type { Listing } from '@/app/domain';
import { strings } from '@/app/texts';
import { waitForResponses } from '@/testing/network';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { GalleryScreen } from './GalleryScreen';

const TOUR = `https://${settings.virtualTourDomain}/1`;
const OTHER_SITE = 'https://elsewhere.example/1';

const webViews = () => screen.UNSAFE_queryAllByType(WebView).map(({ props }) => props);

async function openGallery(virtual_tour_link: string) {
  const [listing] = server.world.listings.values();
  await renderWithProviders(<GalleryScreen />, {
    route: 'GalleryScreen',
    params: { listing: { ...listing, virtual_tour_link } as Listing },
  });
  const tab = screen.getByRole('tab', { name: strings('virtual_tour') });
  return () => {
    fireEvent.press(tab);
    return waitForResponses();
  };
}

test('loads a tour of the provider when its tab opens, and opens links to other sites in the browser', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const openTab = await openGallery(TOUR);
  expect(webViews()).toEqual([]);
  await openTab();
  const [webView, ...others] = webViews();
  expect([webView?.source, others]).toEqual([{ uri: TOUR }, []]);
  const isShown = (url: string) => webView?.onShouldStartLoadWithRequest?.({ url } as never);
  expect([isShown(`${TOUR}/2`), isShown(OTHER_SITE)]).toEqual([true, false]);
  expect(open.mock.calls).toEqual([[OTHER_SITE]]);
});

test('opens any other URL in the browser, after a press', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const openTab = await openGallery(OTHER_SITE);
  await openTab();
  expect([webViews(), open.mock.calls]).toEqual([[], []]);
  fireEvent.press(screen.getByRole('button', { name: strings('virtual_tour') }));
  expect(open.mock.calls).toEqual([[OTHER_SITE]]);
});
