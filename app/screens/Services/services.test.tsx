import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchAuthState } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { openAllowedUrl } from '@/platform/linking';
import { shareContent } from '@/platform/share';
import { storeTestSession } from '@/testing/phone';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { BuildingConstructionScreen } from './construction/BuildingConstructionScreen';
import { ServicesModal } from './modal/ServicesModal';
import { ServicesScreen } from './ServicesScreen';

jest.mock('@/platform/linking', () => ({
  ...jest.requireActual('@/platform/linking'),
  openAllowedUrl: jest.fn(async () => undefined),
}));
jest.mock('@/platform/share', () => ({ shareContent: jest.fn(async () => true) }));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('opens every link of the services screen for a guest', async () => {
  const { opened } = await renderWithProviders(<ServicesScreen />, { route: 'ServicesScreen' });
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
  const pages = jest.mocked(openAllowedUrl).mock.calls.map(([url]) => url.split('/site/')[1]);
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

test('opens the screens of the services menu, and asks guests to sign in for some of them', async () => {
  const { opened } = await renderWithProviders(<ServicesModal />);
  expect(screen.queryByText(strings('today_ads'))).toBeNull();
  for (const key of ['adsFees', 'my_orders', 'ejar', 'surveying_services', 'contact_us'] as const) {
    const openedBefore = opened.length;
    press(strings(key));
    await waitFor(() => expect(opened).toHaveLength(openedBefore + 1));
  }
  expect(opened).toEqual([
    { name: 'LoginScreen', params: { returnTo: 'PackagesAndSubscriptionsScreen' } },
    { name: 'LoginScreen', params: { returnTo: 'MyOrdersScreen' } },
    { name: 'LeaseContract' },
    { name: 'LoginScreen', params: { returnTo: 'SurveyServiceScreen' } },
    { name: 'ContactUsScreen' },
  ]);

  await renderWithProviders(<ServicesModal />, { as: 'owner' });
  expect(screen.getByRole('button', { name: strings('today_ads') })).toBeTruthy();
});

test('sends the request of a guest with a valid phone number and a description', async () => {
  await renderWithProviders(<BuildingConstructionScreen />, {
    route: 'BuildingConstructionScreen',
    params: { service: 'consultation' },
  });
  screen.getByText(strings('consultation_message'));
  await enterText('mobile_#', '0412345678');
  await enterText('loan_city', 'الرياض');
  await enterText('description', '1234567');
  await tap('submit');
  await screen.findByText(strings('error_phone_number_invalid'));
  screen.getByText(strings('field_error_required'));

  await enterText('mobile_#', '0512345678');
  await enterText('description', '12345678');
  await tap('submit');
  await screen.findByText(strings('information_sent_confirm'));
  const [request, ...more] = await server.requests('Request.create');
  expect(more).toEqual([]);
  expect(request?.variables).toEqual({
    type: 'construction',
    construction: { phone: '0512345678', city: 'الرياض', description: '12345678', type: 'consultation' },
  });
});

test('sends the phone number of the account, even if the session is restored after the form has opened', async () => {
  await server.reset();
  await renderWithProviders(<BuildingConstructionScreen />, {
    route: 'BuildingConstructionScreen',
    params: { service: 'consultation' },
  });
  await storeTestSession('seeker');
  await act(fetchAuthState);
  await enterText('loan_city', 'الرياض');
  await enterText('description', '12345678');
  await tap('submit');
  await screen.findByText(strings('information_sent_confirm'));
  const [request] = await server.requests('Request.create');
  expect(request?.variables).toMatchObject({
    construction: { phone: String(server.person('seeker').phone) },
  });
});
