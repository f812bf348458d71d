/*
 * Tests the license form against the test server with three links: the user's own license, another
 * license and a page that is no license. Each case types the link, sends it and waits for the
 * matching message.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { BMLVerificationScreen } from './BMLVerificationScreen';

// Each case starts with a fresh server, so a license verified in one case can't change the result
// of the next.
beforeEach(() => server.reset());

const send = () => screen.getByRole('button', { name: strings('send') });
/**
 * The second case replaces the last digit, which turns 1200010003 into 1200010004.
 */
const ownLicenseUrl = 'http://localhost:8080/site/licenses/1200010003';

test.each([
  ['the user’s own license', ownLicenseUrl, 'bml_license_exists'],
  ['another license', ownLicenseUrl.replace(/3$/, '4'), 'bml_license_verified'],
  ['a link that is no license', 'http://localhost:8080/site/blog', 'bml_invalid_license'],
] as const)('shows the result for %s', async (_, url, expectedMessage) => {
  await renderWithProviders(<BMLVerificationScreen />, { as: 'broker', route: 'BMLVerificationScreen' });
  // The field is still empty here, and an empty link must not be sendable.
  expect(send()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText(strings('add_license_link')), url);
  fireEvent.press(send());
  await screen.findByText(strings(expectedMessage));
  expect(screen.getByLabelText(strings('add_license_link'))).toHaveProp('value', url);
});
