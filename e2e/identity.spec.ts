import { expect, readStorage, signInBefore, test, text } from './fixtures';

test('an owner proves an identity and is back where it was asked for', async ({ page, server, local }) => {
  await signInBefore(page, local, 500000004);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  const verifyOffice = page.getByRole('button', { name: text('verify_your_office') });
  const addLicence = page.getByRole('button', { name: text('add_fal_license') });
  await verifyOffice.click();
  const signIn = page.frameLocator('iframe').getByRole('button', { name: 'تسجيل الدخول' });
  await expect(signIn).toBeVisible();
  await expect.poll(() => readStorage(page, 'IS_FIRST_IAM_ATTEMPT')).toBe(false);
  await page.goBack();
  await expect(addLicence).toBeHidden();

  // From the second time on the number is asked for first.
  await verifyOffice.click();
  const number = page.getByRole('textbox', { name: text('id_number') });
  await number.fill('1044100001');
  await page.keyboard.press('Enter');
  await expect(page.getByText('رقم الهوية موثق في حساب آخر')).toBeVisible();
  await expect(number).toHaveValue('1044100001');
  await number.fill('1044100004');
  await page.getByRole('button', { name: text('check') }).click();

  // The connection breaks off and comes back: the page in use stays as it is.
  await expect(signIn).toBeVisible();
  await server.tell('connection', { online: false });
  await server.tell('connection', { online: true });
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
