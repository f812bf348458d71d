import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { settings } from '@/app/core/settings';
import type { Listing } from '@/app/domain';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { settle } from '@/testing/network';
import { server } from '@/testing/server';
import { GalleryScreen } from './GalleryScreen';

const TOUR = `https://${settings.virtualTourDomain}/1`;
const ELSEWHERE = 'https://elsewhere.example/1';

const pages = () => screen.UNSAFE_queryAllByType(WebView).map(({ props }) => props);

async function openGallery(virtual_tour_link: string) {
  const [listing] = server.world.listings.values();
  await draw(<GalleryScreen />, {
    route: 'GalleryScreen',
    params: { listing: { ...listing, virtual_tour_link } as Listing },
  });
  const tab = screen.getByRole('tab', { name: strings('virtual_tour') });
  return () => {
    fireEvent.press(tab);
    return settle();
  };
}

test('a tour of the provider loads once its tab is open, and leads to no other site inside', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const openTab = await openGallery(TOUR);
  expect(pages()).toEqual([]);
  await openTab();
  const [page, ...more] = pages();
  expect([page?.source, more]).toEqual([{ uri: TOUR }, []]);
  const isShown = (url: string) => page?.onShouldStartLoadWithRequest?.({ url } as never);
  expect([isShown(`${TOUR}/2`), isShown(ELSEWHERE)]).toEqual([true, false]);
  expect(open.mock.calls).toEqual([[ELSEWHERE]]);
});

test('any other address opens outside, at a press', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const openTab = await openGallery(ELSEWHERE);
  await openTab();
  expect([pages(), open.mock.calls]).toEqual([[], []]);
  fireEvent.press(screen.getByRole('button', { name: strings('virtual_tour') }));
  expect(open.mock.calls).toEqual([[ELSEWHERE]]);
});
