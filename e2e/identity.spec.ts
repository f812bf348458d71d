import { expect, readLocalStorage, signInBeforeLoading, test, text } from './fixtures';

test('an owner verifies their identity and returns to the screen that required it', async ({
  page,
  server,
  local,
}) => {
  await signInBeforeLoading(page, local, 500000004);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  const verifyOffice = page.getByRole('button', { name: text('verify_your_office') });
  const addLicence = page.getByRole('button', { name: text('add_fal_license') });
  await verifyOffice.click();
  const signIn = page.frameLocator('iframe').getByRole('button', { name: 'تسجيل الدخول' });
  await expect(signIn).toBeVisible();
  await expect.poll(() => readLocalStorage(page, 'IS_FIRST_IAM_ATTEMPT')).toBe(false);
  await page.goBack();
  await expect(addLicence).toBeHidden();

  // From the second attempt on, the user must enter their ID number first.
  await verifyOffice.click();
  const number = page.getByRole('textbox', { name: text('id_number') });
  await number.fill('1044100001');
  await page.keyboard.press('Enter');
  await expect(page.getByText('رقم الهوية موثق في حساب آخر')).toBeVisible();
  await expect(number).toHaveValue('1044100001');
  await number.fill('1044100004');
  await page.getByRole('button', { name: text('check') }).click();

  // Losing the connection for a moment must not reload the sign-in page.
  await expect(signIn).toBeVisible();
  await server.simulateEvent('connection', { online: false });
  await server.simulateEvent('connection', { online: true });
  await signIn.click();

  await expect(addLicence).toBeVisible();
  expect(await server.requests('User.getIAMUrl')).toHaveLength(2);
  await verifyOffice.click();
  await expect(page.getByRole('button', { name: text('continue') })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: text('continue') })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
});
