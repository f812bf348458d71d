import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { expect, markers, signInBefore, test, text } from './fixtures';

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const tab = (page: Page, key: TranslationKey) => page.getByRole('tab', { name: text(key) });

test('a push opens its conversation over the calendar, and back leads to the bare map', async ({
  page,
  server,
  local,
}) => {
  const { person } = await signInBefore(page, local);
  await page.goto('/');
  // Pushes reach the client once it has asked for the permission.
  await page.waitForFunction(() => globalThis.__platform?.some(({ call }) => call === 'getInitialMessage'));
  await tab(page, 'daily_rental').click();
  await button(page, 'choose_booking_date').click();
  const calendar = page.getByRole('dialog', { name: text('choose_booking_date') });
  await expect(calendar).toBeVisible();

  await server.tell('push', { data: { msg_id: `${person.user_id}-0` }, opened: true });
  await expect(page.getByRole('button', { name: text('tarvik_app') })).toBeVisible();
  await expect(calendar).toBeHidden();

  await page.goBack();
  await expect(tab(page, 'daily_rental')).toBeVisible();
  await expect(calendar).toBeHidden();
  // One press opens it again.
  await button(page, 'choose_booking_date').click();
  await expect(calendar).toBeVisible();
});

test('a drawer stands still from the moment it is seen: a press on what moves would be lost', async ({
  page,
}) => {
  await page.goto('/');
  await tab(page, 'daily_rental').click();
  const way = page.evaluate(
    (label) =>
      new Promise<number>((resolve) => {
        function look() {
          const hide = document.querySelector(`[aria-label="${label}"]`);
          if (!hide) return requestAnimationFrame(look);
          const { y } = hide.getBoundingClientRect();
          setTimeout(() => resolve(hide.getBoundingClientRect().y - y), 500);
        }
        look();
      }),
    text('close'),
  );
  await button(page, 'choose_booking_date').click();
  expect(await way).toBe(0);
});

test('a drawer waits below the page that its own screen opens, with what was chosen', async ({
  page,
  local,
}) => {
  await signInBefore(page, local);
  await page.goto('/');
  await tab(page, 'my_profile').click();
  await button(page, 'update_profile').click();
  // The next page opens when the code is sent, whatever the user has opened meanwhile.
  let send = () => {};
  const sent = new Promise<void>((resolve) => {
    send = resolve;
  });
  await page.route('**/auth-graphql*', async (route) => {
    if (route.request().postData()?.includes('requestAccountDeletion')) await sent;
    await route.fallback();
  });
  await button(page, 'delete_account').click();
  await button(page, 'yes').click();
  const field = page.getByRole('button', { name: text('chosen_user_type') });
  await field.click();
  const drawer = page.getByRole('dialog', { name: text('chosen_user_type') });
  await drawer.getByText(text('company'), { exact: true }).click();

  send();
  await expect(page.getByText(text('delete_account_confirmation_screen'))).toBeVisible();
  await expect(drawer).toBeHidden();
  await page.goBack();
  await expect(drawer).toBeVisible();
  await drawer.getByRole('button', { name: text('ok') }).click();
  await expect(drawer).toBeHidden();
  await expect(field).toContainText(text('company'));
});

test('a refused login takes the open dialog with it', async ({ page, server, local }) => {
  await signInBefore(page, local);
  await page.goto('/');
  await tab(page, 'my_profile').click();
  await button(page, 'update_profile').click();
  const refuse = await server.hold('User.update', { authError: true });
  await button(page, 'save').click();
  await button(page, 'delete_account').click();
  const question = page.getByText(text('delete_account_confirmation'));
  await expect(question).toBeVisible();

  await refuse();
  await expect(page.getByText(text('session_ended_not_sent'))).toBeVisible();
  await expect(question).toBeHidden();
});

test('two quick taps on what opens a page open one', async ({ page }) => {
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await button(page, 'show_list').dblclick();
  const row = page.getByRole('button', { name: /ريال/ }).filter({ visible: true }).first();
  await row.dblclick();
  await expect(button(page, 'share')).toBeVisible();
  await page.goBack();
  await expect(row).toBeVisible();
  await button(page, 'show_map').dblclick();
  await expect(button(page, 'show_list')).toBeVisible();
});
