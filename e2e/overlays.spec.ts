import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { expect, priceMarkers, signInBeforeLoading, test, text } from './fixtures';

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const tab = (page: Page, key: TranslationKey) => page.getByRole('tab', { name: text(key) });

test('a push message closes the calendar and opens its conversation, and going back shows the map', async ({
  page,
  server,
  local,
}) => {
  const { person } = await signInBeforeLoading(page, local);
  await page.goto('/');
  // The client receives push messages only after it has asked for the permission.
  await page.waitForFunction(() => globalThis.__platform?.some(({ call }) => call === 'getInitialMessage'));
  await tab(page, 'daily_rental').click();
  await button(page, 'choose_booking_date').click();
  const calendar = page.getByRole('dialog', { name: text('choose_booking_date') });
  await expect(calendar).toBeVisible();

  await server.simulateEvent('push', { data: { msg_id: `${person.user_id}-0` }, opened: true });
  await expect(page.getByRole('button', { name: text('tarvik_app') })).toBeVisible();
  await expect(calendar).toBeHidden();

  await page.goBack();
  await expect(tab(page, 'daily_rental')).toBeVisible();
  await expect(calendar).toBeHidden();
  // One press must be enough to open the calendar again.
  await button(page, 'choose_booking_date').click();
  await expect(calendar).toBeVisible();
});

test('a drawer does not move once it is visible, because a press on a moving button would be lost', async ({
  page,
}) => {
  await page.goto('/');
  await tab(page, 'daily_rental').click();
  const movedDistance = page.evaluate(
    (label) =>
      new Promise<number>((resolve) => {
        function check() {
          const closeButton = document.querySelector(`[aria-label="${label}"]`);
          if (!closeButton) return requestAnimationFrame(check);
          const { y } = closeButton.getBoundingClientRect();
          setTimeout(() => resolve(closeButton.getBoundingClientRect().y - y), 500);
        }
        check();
      }),
    text('close'),
  );
  await button(page, 'choose_booking_date').click();
  expect(await movedDistance).toBe(0);
});

test('a drawer hides while another screen opens above, and comes back with its selection', async ({
  page,
  local,
}) => {
  await signInBeforeLoading(page, local);
  await page.goto('/');
  await tab(page, 'my_profile').click();
  await button(page, 'update_profile').click();
  // The next screen opens when the code is sent, even if the user has opened a drawer meanwhile.
  let releaseRequest = () => {};
  const requestReleased = new Promise<void>((resolve) => {
    releaseRequest = resolve;
  });
  await page.route('**/auth-graphql*', async (route) => {
    if (route.request().postData()?.includes('requestAccountDeletion')) await requestReleased;
    await route.fallback();
  });
  await button(page, 'delete_account').click();
  await button(page, 'yes').click();
  const field = page.getByRole('button', { name: text('chosen_user_type') });
  await field.click();
  const drawer = page.getByRole('dialog', { name: text('chosen_user_type') });
  await drawer.getByText(text('company'), { exact: true }).click();

  releaseRequest();
  await expect(page.getByText(text('delete_account_confirmation_screen'))).toBeVisible();
  await expect(drawer).toBeHidden();
  await page.goBack();
  await expect(drawer).toBeVisible();
  await drawer.getByRole('button', { name: text('ok') }).click();
  await expect(drawer).toBeHidden();
  await expect(field).toContainText(text('company'));
});

test('an expired session closes the open dialog', async ({ page, server, local }) => {
  await signInBeforeLoading(page, local);
  await page.goto('/');
  await tab(page, 'my_profile').click();
  await button(page, 'update_profile').click();
  const releaseUpdate = await server.hold('User.update', { authError: true });
  await button(page, 'save').click();
  await button(page, 'delete_account').click();
  const question = page.getByText(text('delete_account_confirmation'));
  await expect(question).toBeVisible();

  await releaseUpdate();
  await expect(page.getByText(text('session_ended_not_sent'))).toBeVisible();
  await expect(question).toBeHidden();
});

test('a double tap opens a screen only once', async ({ page }) => {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await button(page, 'show_list').dblclick();
  const row = page.getByRole('button', { name: /ريال/ }).filter({ visible: true }).first();
  await row.dblclick();
  await expect(button(page, 'share')).toBeVisible();
  await page.goBack();
  await expect(row).toBeVisible();
  await button(page, 'show_map').dblclick();
  await expect(button(page, 'show_list')).toBeVisible();
});
