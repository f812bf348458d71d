import { act, fireEvent, screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { draw } from '@/testing/draw';
import { enter, navigate } from '@/testing/fingers';
import { server } from '@/testing/server';
import { AcceptJoiningToOfficeRequestScreen } from './AcceptJoiningToOfficeRequestScreen';
import { OfficeEmployeeRemovalScreen } from './OfficeEmployeeRemovalScreen';

beforeEach(() => server.reset());

const press = async (key: Parameters<typeof strings>[0]) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(key) }));

const invitation = { sub_user_id: 2, request: 'The office invites you #accept_joining' };

const owned = (person: { user_id: number }) =>
  [...server.world.listings.values()].filter(({ user_id }) => user_id === person.user_id).length;

test('a guest signs in on the invitation, and joins with its number', async () => {
  const [manager, invited] = [server.person('manager'), server.person('invited')];
  const all = owned(manager) + owned(invited);
  await startClient();
  act(() => navigate('AcceptJoiningToOfficeRequestScreen', invitation));
  await enter('hint_phone', '0500000007');
  await enter('hint_password', 'invited1');
  await press('login');
  await screen.findByText('The office invites you');
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_confirmed'));
  expect((await server.requests('takeAction')).map(({ variables }) => variables)).toEqual([
    { sub_user_id: 2 },
  ]);
  expect([invited.manager_id, owned(invited), owned(manager)]).toEqual([manager.user_id, 0, all]);
});

test('who has joined although the answer was lost is told so at the next press', async () => {
  await draw(<AcceptJoiningToOfficeRequestScreen />, {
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

test('who has joined although the answer was empty is told so at the next press', async () => {
  // An invitation that was accepted before is refused like any other.
  await draw(<AcceptJoiningToOfficeRequestScreen />, {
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

test('an invitation for somebody else is refused', async () => {
  await draw(<AcceptJoiningToOfficeRequestScreen />, {
    as: 'seeker',
    route: 'AcceptJoiningToOfficeRequestScreen',
    params: invitation,
  });
  await press('joining_office_join');
  await screen.findByText(strings('joining_office_accepted_error'));
});

test('the manager removes a member, whose listings go along', async () => {
  const [manager, member] = [server.person('manager'), server.person('member')];
  const all = owned(manager);
  await draw(<OfficeEmployeeRemovalScreen />, {
    as: 'manager',
    route: 'OfficeEmployeeRemovalScreen',
    params: { sub_user_id: 1, request: 'Sami wants to leave #accept_separation' },
  });
  await screen.findByText('Sami wants to leave');
  fireEvent.press(screen.getByText(strings('office_employee_remove_option_2')));
  await press('remove');
  await screen.findByText(strings('office_employee_removal_success'));
  expect(member.manager_id).toBe(0);
  expect(owned(member)).toBeGreaterThan(0);
  expect(owned(manager) + owned(member)).toBe(all);
});

test.each([
  ['a missing answer is a success', 'null', 'office_employee_removal_success'],
  ['false is a refusal', 'false', 'error_something_wrong'],
] as const)('removal: %s', async (_, value, told) => {
  await draw(<OfficeEmployeeRemovalScreen />, {
    as: 'manager',
    route: 'OfficeEmployeeRemovalScreen',
    params: { sub_user_id: 1, request: 'Sami wants to leave #accept_separation' },
  });
  await server.fail({ match: 'remove', body: `{"data":{"Offices":{"Users":{"remove":${value}}}}}` });
  await press('remove');
  await screen.findByText(strings(told));
});
