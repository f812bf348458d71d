import { fireEvent, screen } from '@testing-library/react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { openAddress } from '@/platform/linking';
import { shareContent } from '@/platform/share';
import { draw } from '@/testing/draw';
import { ServicesScreen } from './ServicesScreen';

jest.mock('@/platform/linking', () => ({
  ...jest.requireActual('@/platform/linking'),
  openAddress: jest.fn(async () => undefined),
}));
jest.mock('@/platform/share', () => ({ shareContent: jest.fn(async () => true) }));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a guest gets everywhere from the services tab', async () => {
  const { opened } = await draw(<ServicesScreen />, { route: 'ServicesScreen' });
  const leading: TranslationKey[] = [
    'subscriptions',
    'rent_sale_commission',
    'today_ads',
    'lease_contracts',
    'search_requests',
    'legal_docs',
    'tarvik_vat_title',
  ];
  for (const key of leading) press(strings(key));
  expect(opened.map(({ name }) => name)).toEqual([
    'MarketerPackagesScreen',
    'OwnersFeesScreen',
    'FeaturedListingsScreen',
    'LeaseContract',
    'UserSearchesScreen',
    'LegalDocsScreen',
    'PdfViewerScreen',
  ]);

  for (const name of [
    strings('developers_services'),
    strings('tarvikBlog'),
    'Snapchat',
    'Twitter',
    'Instagram',
  ])
    press(name);
  press(strings('fal_license'));
  const pages = jest.mocked(openAddress).mock.calls.map(([url]) => url.split('/site/')[1]);
  expect(pages).toEqual([
    'development-services',
    'blog',
    'social/snapchat',
    'social/twitter',
    'social/instagram',
    'regulator/license',
  ]);
  press(strings('share_app'));
  expect(shareContent).toHaveBeenCalledWith({ url: expect.stringMatching(/\/site\/download_app$/) });
});
