import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PublicUser, Review } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type Account, server } from '@/testing/server';
import { OwnerDetails } from './OwnerDetails';
import { ProfileMenu } from './ProfileMenu';
import { ProfileScreen } from './ProfileScreen';
import { formatFiveStarReviewReasons } from './ReviewCard';

async function openOptions() {
  fireEvent.press(await screen.findByRole('button', { name: strings('options') }));
  await screen.findByText(strings('options'));
  return screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
}

const accountOptions: TranslationKey[] = ['update_profile', 'change_password', 'change_phone'];

test.each<[string, Account, number, TranslationKey[]]>([
  ['the verified manager of an office', 'manager', 1, [...accountOptions, 'financial_settings', 'logout']],
  [
    'an employee who is not verified',
    'member',
    0,
    ['VERIFY_IAM_SCREEN', ...accountOptions, 'leave_office_request', 'logout'],
  ],
])('shows the right options to %s', async (_, as, iam_verified, labels) => {
  const user = Object.assign(server.person(as), { iam_verified });
  await renderWithProviders(<ProfileMenu user={user} myProfile />, { as });
  expect((await openOptions()).slice(-labels.length)).toEqual(labels.map((label) => strings(label)));
});

test('hides the option to leave the office after the manager has removed the user', async () => {
  const user = server.person('member');
  await renderWithProviders(<ProfileMenu user={user} myProfile />, { as: 'member' });
  await openOptions();
  await server.fail({ match: 'Offices.Users.requestUserRemoval', error: 'You are no member', once: true });
  user.manager_id = 0;
  fireEvent.press(screen.getByRole('button', { name: strings('leave_office_request') }));
  fireEvent.press(await screen.findByRole('button', { name: strings('agree') }));
  await screen.findByText('You are no member');
  await waitFor(async () => expect(await openOptions()).not.toContain(strings('leave_office_request')));
});

test('offers to unfollow a user after following them', async () => {
  await renderWithProviders(<ProfileMenu user={server.person('owner')} myProfile={false} />, {
    as: 'seeker',
  });
  expect(await openOptions()).toEqual(
    expect.arrayContaining([strings('block_user'), strings('report_user')]),
  );
  fireEvent.press(screen.getByRole('button', { name: strings('follow_user') }));
  await waitFor(async () => expect(await openOptions()).toContain(strings('unfollow_user')));
});

test('shows no options to a guest', async () => {
  await renderWithProviders(<ProfileMenu user={server.person('owner')} myProfile={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['https://example.com/licence', 1],
  ['javascript:alert(1)', 0],
])('a press on a license with the URL %s opens %i screens', async (bml_url, pages) => {
  const user: PublicUser = { ...server.person('broker'), bml_license_number: '12', bml_url };
  const { opened } = await renderWithProviders(<OwnerDetails user={user} />);
  fireEvent.press(screen.getByText(/\(12\)/));
  expect(opened).toHaveLength(pages);
});

test('reloads a profile that failed to load', async () => {
  const { user_id, name } = server.person('owner');
  await server.fail({ match: 'User.get', status: 500, once: true });
  await renderWithProviders(<ProfileScreen />, { route: 'ProfileScreen', params: { user_id } });
  fireEvent.press(await screen.findByRole('button', { name: strings('retry') }));
  expect(await screen.findByText(name)).toBeTruthy();
});

test('shows reasons only for the best rating', () => {
  const review = { value: 5, reason: 'professional,helpful' } as Review;
  expect(formatFiveStarReviewReasons(review)).toBe(`${strings('professional')} , ${strings('helpful')}`);
  expect(formatFiveStarReviewReasons({ ...review, value: 2 })).toBe('');
});
