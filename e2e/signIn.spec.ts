import type { Page } from '@playwright/test';
import { expect, readLocalStorage, signInBeforeLoading, test, text } from './fixtures';

const PHONE = '0512345678';
const PASSWORD = 'a long secret';

const field = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('textbox', { name: text(key), exact: true }).filter({ visible: true });
const button = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const openAccount = (page: Page) => page.getByRole('tab', { name: text('my_profile') }).click();

test('a new user registers, signs out, signs in and stays signed in after a restart', async ({
  page,
  server,
}) => {
  const printed: string[] = [];
  page.on('console', (message) => printed.push(message.text()));
  await page.goto('/');
  await openAccount(page);

  await button(page, 'register').click();
  await field(page, 'hint_phone').fill(PHONE);
  await page.keyboard.press('Enter');
  await field(page, 'verification_code').pressSequentially('000000');
  await expect(page.getByText('رمز التحقق غير صحيح')).toBeVisible();
  const code = (await server.codes()).at(-1)?.code ?? '';
  await field(page, 'verification_code').fill(code);

  await field(page, 'hint_password').fill(PASSWORD);
  await field(page, 'hint_password_confirm').fill(`${PASSWORD} `);
  await button(page, 'next').click();
  await expect(page.getByText(text('error_password_confirmation_doesnt_match'))).toBeVisible();
  expect(await server.requests('verify')).toEqual([]);
  await field(page, 'hint_password_confirm').fill(PASSWORD);
  await page.keyboard.press('Enter');

  // The profile opens next, and going back doesn't return to the registration.
  await expect(page.getByText(text('update_profile'))).toBeVisible();
  await page.goBack();
  await openAccount(page);
  await button(page, 'logout').click();
  await expect.poll(() => readLocalStorage(page, 'token')).toBe('');

  await openAccount(page);
  await page.getByRole('button', { name: '512345678' }).click();
  await field(page, 'hint_password').fill(PASSWORD);
  await button(page, 'login').dblclick();
  await expect(page.getByText(text('login_successfully'))).toBeVisible();
  const logins = await server.requests('login');
  expect(logins).toHaveLength(1);
  expect(logins[0]?.variables).toMatchObject({ phone: '512345678', pw: PASSWORD });
  expect(logins[0]?.variables).toHaveProperty('device_id');
  expect(logins[0]?.headers.logging).toBe('skip');

  await page.reload();
  await openAccount(page);
  await expect(button(page, 'logout')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain(PASSWORD);
  expect(printed.filter((line) => line.includes(PASSWORD))).toEqual([]);
});

test('a guest who opens the favorites signs in first, and then sees the map', async ({ page }) => {
  await page.goto('/');
  await button(page, 'favorites').click();
  await field(page, 'hint_phone').fill('+966 50 000 0001');
  await field(page, 'hint_password').fill('12345 ');
  await button(page, 'login').click();
  await expect(page.getByText(text('error_invalid_password'))).toBeVisible();
  // Type letter by letter, to test that the field keeps its focus.
  await field(page, 'hint_password').clear();
  await field(page, 'hint_password').pressSequentially('seeker123');
  await page.keyboard.press('Enter');
  await expect(page.getByText(text('login_successfully'))).toBeVisible();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
});

test('resetting the password with the code from an SMS signs the user in and opens the map', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await openAccount(page);
  await button(page, 'question_forgot_password').click();
  await field(page, 'hint_phone').fill('0500000001');
  await page.keyboard.press('Enter');
  await field(page, 'hint_password').fill(PASSWORD);
  await field(page, 'hint_password_confirm').fill(PASSWORD);
  await expect(button(page, 'reset_password')).toBeDisabled();
  const code = (await server.codes()).at(-1)?.code;
  await server.simulateEvent('event', { type: 'sms', text: `رمز التحقق: ${code}` });
  await button(page, 'reset_password').click();
  await expect.poll(() => readLocalStorage(page, 'token')).toBeTruthy();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
  await openAccount(page);
  await expect(button(page, 'logout')).toBeVisible();
});

test('a new profile picture is saved although the session had expired', async ({ page, local, server }) => {
  const { person } = await signInBeforeLoading(page, local);
  await page.goto('/');
  await openAccount(page);
  await button(page, 'update_profile').click();
  await server.expireSessions();
  const picture = page.waitForEvent('filechooser');
  await button(page, 'change_image').click();
  await button(page, 'add_image_from_files').click();
  await (await picture).setFiles('docs/screens.png');

  await field(page, 'hint_phone').fill('0500000001');
  await field(page, 'hint_password').fill('seeker123');
  await button(page, 'login').click();
  await button(page, 'save').click();
  await expect(page.getByText(text('update_profile_success'))).toBeVisible();
  expect(local.world.files.has(`users/${person.img}`)).toBe(true);
});

test('changing the phone number keeps the session and the saved password', async ({ page, server }) => {
  await page.goto('/');
  await openAccount(page);
  await field(page, 'hint_phone').fill('0500000001');
  await field(page, 'hint_password').fill('seeker123');
  await page.keyboard.press('Enter');
  await expect(page.getByText(text('login_successfully'))).toBeVisible();

  await openAccount(page);
  await button(page, 'change_phone').click();
  await field(page, 'hint_new_phone').fill('+966 51 234 567');
  await expect(button(page, 'continue')).toBeDisabled();
  await field(page, 'hint_new_phone').fill('+966 51 234 5678');
  await button(page, 'continue').click();
  await field(page, 'enter_verification_code').fill('12');
  await button(page, 'save').click();
  await expect(page.getByText(text('error_invalid_vcode')).first()).toBeVisible();
  const sent = (await server.codes()).at(-1);
  expect(sent?.sentTo).toBe(512345678);
  await server.simulateEvent('event', { type: 'sms', text: `رمز التحقق: ${sent?.code}` });
  await expect(field(page, 'enter_verification_code')).toHaveValue(String(sent?.code));
  await button(page, 'save').click();
  await button(page, 'successful_update_phone').click();

  await openAccount(page);
  await expect(page.getByText('0512 345 678')).toBeVisible();
  await button(page, 'logout').click();
  await server.simulateEvent('event', { type: 'biometrics', available: true, confirms: true });
  await openAccount(page);
  await page.getByRole('button', { name: '512345678' }).click();
  await button(page, 'login').click();
  await expect(page.getByText(text('login_successfully'))).toBeVisible();
});

test('changing the password replaces the token, and the user stays signed in', async ({
  page,
  server,
  local,
}) => {
  const { token } = await signInBeforeLoading(page, local);
  await page.goto('/');
  await openAccount(page);
  await button(page, 'change_password').click();
  await field(page, 'hint_old_password').fill('short');
  await page.keyboard.press('Enter');
  await page.keyboard.type(PASSWORD);
  await page.keyboard.press('Enter');
  await page.keyboard.type(PASSWORD);
  await button(page, 'save').click();
  await expect(field(page, 'hint_old_password')).toBeFocused();
  await field(page, 'hint_old_password').fill('seeker123');
  await field(page, 'hint_password_confirm').focus();
  await page.keyboard.press('Enter');
  await expect(page.getByText(text('password_updated'))).toBeVisible();
  await expect(button(page, 'logout')).toBeVisible();
  await expect.poll(() => readLocalStorage(page, 'token')).not.toBe(token);

  await page.reload();
  await openAccount(page);
  await expect(button(page, 'logout')).toBeVisible();
  const [change] = await server.requests('changePassword');
  expect(change?.variables).toMatchObject({ phone: '500000001', pw: 'seeker123', npw: PASSWORD });
});
