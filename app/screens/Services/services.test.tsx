import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchAuthState } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { openAddress } from '@/platform/linking';
import { shareContent } from '@/platform/share';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { preparePhone } from '@/testing/phone';
import { server } from '@/testing/server';
import { BuildingConstructionScreen } from './construction/BuildingConstructionScreen';
import { ServicesModal } from './modal/ServicesModal';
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
    'user_searches',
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

test('the menu of services leads members to their pages, and guests past the login', async () => {
  const { opened } = await draw(<ServicesModal />);
  expect(screen.queryByText(strings('today_ads'))).toBeNull();
  for (const key of ['adsFees', 'my_orders', 'ejar', 'surveying_services', 'contact_us'] as const) {
    const before = opened.length;
    press(strings(key));
    await waitFor(() => expect(opened).toHaveLength(before + 1));
  }
  expect(opened).toEqual([
    { name: 'LoginScreen', params: { returnTo: 'PackagesAndSubscriptionsScreen' } },
    { name: 'LoginScreen', params: { returnTo: 'MyOrdersScreen' } },
    { name: 'LeaseContract' },
    { name: 'LoginScreen', params: { returnTo: 'SurveyServiceScreen' } },
    { name: 'ContactUsScreen' },
  ]);

  await draw(<ServicesModal />, { as: 'owner' });
  expect(screen.getByRole('button', { name: strings('today_ads') })).toBeTruthy();
});

test('a guest asks the partners for advice, with a phone and a few words', async () => {
  await draw(<BuildingConstructionScreen />, {
    route: 'BuildingConstructionScreen',
    params: { service: 'consultation' },
  });
  screen.getByText(strings('consultation_message'));
  await enter('mobile_#', '0412345678');
  await enter('loan_city', 'الرياض');
  await enter('description', '1234567');
  await tap('submit');
  await screen.findByText(strings('error_phone_number_invalid'));
  screen.getByText(strings('field_error_required'));

  await enter('mobile_#', '0512345678');
  await enter('description', '12345678');
  await tap('submit');
  await screen.findByText(strings('information_sent_confirm'));
  const [request, ...more] = await server.requests('Request.create');
  expect(more).toEqual([]);
  expect(request?.variables).toEqual({
    type: 'construction',
    construction: { phone: '0512345678', city: 'الرياض', description: '12345678', type: 'consultation' },
  });
});

test('the account phone is sent, even when the login is restored after the form has opened', async () => {
  await server.reset();
  await draw(<BuildingConstructionScreen />, {
    route: 'BuildingConstructionScreen',
    params: { service: 'consultation' },
  });
  await preparePhone('seeker');
  await act(fetchAuthState);
  await enter('loan_city', 'الرياض');
  await enter('description', '12345678');
  await tap('submit');
  await screen.findByText(strings('information_sent_confirm'));
  const [request] = await server.requests('Request.create');
  expect(request?.variables).toMatchObject({
    construction: { phone: String(server.person('seeker').phone) },
  });
});
