import { act, fireEvent, screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, navigate } from '@/testing/userActions';
import { AcceptJoiningToOfficeRequestScreen } from './AcceptJoiningToOfficeRequestScreen';
import { OfficeEmployeeRemovalScreen } from './OfficeEmployeeRemovalScreen';

beforeEach(() => server.reset());

const press = async (key: Parameters<typeof strings>[0]) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(key) }));

const invitation = { sub_user_id: 2, request: 'The office invites you #accept_joining' };

const countListings = (person: { user_id: number }) =>
  [...server.world.listings.values()].filter(({ user_id }) => user_id === person.user_id).length;

test('lets a signed-out user sign in and accept an invitation', async () => {
  const [manager, invited] = [server.person('manager'), server.person('invited')];
  const total = countListings(manager) + countListings(invited);
  await renderApp();
  act(() => navigate('AcceptJoiningToOfficeRequestScreen', invitation));
  await enterText('hint_phone', '0500000007');
  await enterText('hint_password', 'invited1');
  await press('login');
  await screen.findByText('The office invites you');
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_confirmed'));
  expect((await server.requests('takeAction')).map(({ variables }) => variables)).toEqual([
    { sub_user_id: 2 },
  ]);
  expect([invited.manager_id, countListings(invited), countListings(manager)]).toEqual([
    manager.user_id,
    0,
    total,
  ]);
});

test('confirms on the second press that the user has joined, after a lost response', async () => {
  await renderWithProviders(<AcceptJoiningToOfficeRequestScreen />, {
    as: 'invited',
    route: 'AcceptJoiningToOfficeRequestScreen',
    params: invitation,
  });
  await server.fail({ match: 'takeAction', isLost: true, once: true });
  await press('joining_office_join');
  await screen.findByText(strings('network_error'));
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_confirmed'));
});

test('confirms on the second press that the user has joined, after an empty response', async () => {
  // The server rejects this invitation, because the user has already accepted it.
  await renderWithProviders(<AcceptJoiningToOfficeRequestScreen />, {
    as: 'member',
    route: 'AcceptJoiningToOfficeRequestScreen',
    params: { ...invitation, sub_user_id: 1 },
  });
  await server.fail({
    match: 'takeAction',
    body: '{"data":{"Offices":{"Subscription":{"takeAction":null}}}}',
    once: true,
  });
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_error'));
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_confirmed'));
});

test('shows an error for an invitation to another user', async () => {
  await renderWithProviders(<AcceptJoiningToOfficeRequestScreen />, {
    as: 'seeker',
    route: 'AcceptJoiningToOfficeRequestScreen',
    params: invitation,
  });
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_error'));
});

test('lets the manager remove a member, who keeps their listings', async () => {
  const [manager, member] = [server.person('manager'), server.person('member')];
  const total = countListings(manager);
  await renderWithProviders(<OfficeEmployeeRemovalScreen />, {
    as: 'manager',
    route: 'OfficeEmployeeRemovalScreen',
    params: { sub_user_id: 1, request: 'Sami wants to leave #accept_separation' },
  });
  await screen.findByText('Sami wants to leave');
  fireEvent.press(screen.getByText(strings('office_employee_remove_option_2')));
  await press('remove');
  await screen.findByText(strings('office_employee_removal_success'));
  expect(member.manager_id).toBe(0);
  expect(countListings(member)).toBeGreaterThan(0);
  expect(countListings(manager) + countListings(member)).toBe(total);
});

test.each([
  ['succeeds if the response is null', 'null', 'office_employee_removal_success'],
  ['fails if the response is false', 'false', 'error_something_wrong'],
] as const)('removing a member %s', async (_, value, message) => {
  await renderWithProviders(<OfficeEmployeeRemovalScreen />, {
    as: 'manager',
    route: 'OfficeEmployeeRemovalScreen',
    params: { sub_user_id: 1, request: 'Sami wants to leave #accept_separation' },
  });
  await server.fail({ match: 'remove', body: `{"data":{"Offices":{"Users":{"remove":${value}}}}}` });
  await press('remove');
  await screen.findByText(strings(message));
});
