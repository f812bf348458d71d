import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PublicUser, Review } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { type Account, server } from '@/testing/server';
import { OwnerDetails } from './OwnerDetails';
import { ProfileMenu } from './ProfileMenu';
import { ProfileScreen } from './ProfileScreen';
import { reasonText } from './ReviewCard';

async function options() {
  fireEvent.press(await screen.findByRole('button', { name: strings('options') }));
  await screen.findByText(strings('options'));
  return screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
}

const account: TranslationKey[] = ['update_profile', 'change_password', 'change_phone'];

test.each<[string, Account, number, TranslationKey[]]>([
  ['the verified manager of an office', 'manager', 1, [...account, 'financial_settings', 'logout']],
  [
    'an employee who is not verified',
    'member',
    0,
    ['VERIFY_IAM_SCREEN', ...account, 'leave_office_request', 'logout'],
  ],
])('the options of %s', async (_, as, iam_verified, labels) => {
  const user = Object.assign(server.person(as), { iam_verified });
  await draw(<ProfileMenu user={user} myProfile />, { as });
  expect((await options()).slice(-labels.length)).toEqual(labels.map((label) => strings(label)));
});

test('who was removed from the office meanwhile is not asked to leave it again', async () => {
  const user = server.person('member');
  await draw(<ProfileMenu user={user} myProfile />, { as: 'member' });
  await options();
  await server.fail({ match: 'Offices.Users.requestUserRemoval', error: 'You are no member', once: true });
  user.manager_id = 0;
  fireEvent.press(screen.getByRole('button', { name: strings('leave_office_request') }));
  fireEvent.press(await screen.findByRole('button', { name: strings('agree') }));
  await screen.findByText('You are no member');
  await waitFor(async () => expect(await options()).not.toContain(strings('leave_office_request')));
});

test('a user who has been followed can be left again', async () => {
  await draw(<ProfileMenu user={server.person('owner')} myProfile={false} />, { as: 'seeker' });
  expect(await options()).toEqual(expect.arrayContaining([strings('block_user'), strings('report_user')]));
  fireEvent.press(screen.getByRole('button', { name: strings('follow_user') }));
  await waitFor(async () => expect(await options()).toContain(strings('unfollow_user')));
});

test('a guest has no options', async () => {
  await draw(<ProfileMenu user={server.person('owner')} myProfile={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['https://example.com/licence', 1],
  ['javascript:alert(1)', 0],
])('a licence at %s opens %i pages', async (bml_url, pages) => {
  const user: PublicUser = { ...server.person('broker'), bml_license_number: '12', bml_url };
  const { opened } = await draw(<OwnerDetails user={user} />);
  fireEvent.press(screen.getByText(/\(12\)/));
  expect(opened).toHaveLength(pages);
});

test('a profile that could not be loaded can be asked for again', async () => {
  const { user_id, name } = server.person('owner');
  await server.fail({ match: 'User.get', status: 500, once: true });
  await draw(<ProfileScreen />, { route: 'ProfileScreen', params: { user_id } });
  fireEvent.press(await screen.findByRole('button', { name: strings('retry') }));
  expect(await screen.findByText(name)).toBeTruthy();
});

test('only the best rating tells its reasons', () => {
  const review = { value: 5, reason: 'professional,helpful' } as Review;
  expect(reasonText(review)).toBe(`${strings('professional')} , ${strings('helpful')}`);
  expect(reasonText({ ...review, value: 2 })).toBe('');
});
