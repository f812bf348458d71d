import type { Page } from '@playwright/test';
import { saveCard } from '../local-server/resolvers/payments/cards';
import { expect, signInBeforeLoading, test, text } from './fixtures';

const BROKER = 500000003;
const QUICK_SALE = 5200154;
const RENTAL = 5200027;
const mada = { brand: 'MADA', masked: '446404******0007', expiry: '4012', outcome: 'accepted' } as const;

type Key = Parameters<typeof text>[0];

const visibleText = (page: Page, key: Key) =>
  page.getByText(text(key), { exact: true }).filter({ visible: true });
const press = (page: Page, key: Key) =>
  page
    .getByRole('button', { name: text(key), exact: true })
    .filter({ visible: true })
    .last()
    .click();

async function type(page: Page, key: Key, value: string) {
  const field = page.getByRole('textbox', { name: text(key), exact: true }).filter({ visible: true });
  await field.click();
  await field.pressSequentially(value);
}

async function payWithNewCard(page: Page, number: string) {
  await page.getByRole('radio', { name: text('bank_card') }).click();
  await type(page, 'card_number', number);
  await type(page, 'expiration_date', '4001');
  await type(page, 'card_security_code', '737');
  await press(page, 'pay');
}

test('a broker tops up the wallet with a new card, then finds the saved card and the invoice', async ({
  page,
  local,
}) => {
  await signInBeforeLoading(page, local, BROKER);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  await page.getByRole('button', { name: text('wallet') }).click();
  await expect(page.getByText('250 ريال').filter({ visible: true })).toBeVisible();

  await press(page, 'topup');
  await page.getByRole('textbox').filter({ visible: true }).fill('50');
  await press(page, 'continue');
  await payWithNewCard(page, '4111111111111111');
  await expect(visibleText(page, 'payment_success_title')).toBeVisible();
  await press(page, 'continue');
  await expect(page.getByText('300 ريال').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('50 ريال', { exact: true }).filter({ visible: true })).toHaveCount(2);

  await press(page, 'back');
  await page.getByRole('button', { name: text('manage_cards') }).click();
  await expect(page.getByText(/1111/).filter({ visible: true })).toBeVisible();
  await press(page, 'back');
  await page.getByRole('button', { name: text('payments'), exact: true }).click();
  await page
    .getByRole('button', { name: text('point_type_charge') })
    .first()
    .click();
  await expect(page.frameLocator('iframe').getByText('50.00')).toBeVisible();
});

test('an offer is submitted after its fee is paid with a card whose bank asks to confirm', async ({
  page,
  local,
}) => {
  await signInBeforeLoading(page, local);
  const checkout = page.waitForResponse(/PaymentSuccessScreen/);
  await page.goto(`/?link=tarviksa://ad/${QUICK_SALE}`);
  await press(page, 'make_purchase_offer');
  await page.getByRole('textbox', { name: text('make_purchase_offer') }).fill('900000');
  await page.keyboard.press('Tab');
  await page.getByRole('checkbox').click();
  await checkout;
  // Simulate a new release that has deleted the script files of the running client.
  await page.route('**/*.js', (route) => route.fulfill({ status: 404 }));
  await press(page, 'make_purchase_offer');
  await payWithNewCard(page, '4444444444444448');

  const bank = page.frameLocator('iframe');
  await bank.getByRole('button', { name: 'تأكيد الدفع' }).click();
  await expect(visibleText(page, 'payment_success_title')).toBeVisible();
  await press(page, 'continue');
  await expect(visibleText(page, 'offer_submitted')).toBeVisible();

  await page.unroute('**/*.js');
  await page.goto(`/?link=tarviksa://ad/${QUICK_SALE}`);
  await expect(page.getByRole('button', { name: text('edit_offer') })).toBeVisible();
});

async function openTopUp(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  await page.getByRole('button', { name: text('wallet') }).click();
  await press(page, 'topup');
}

test('a second tab warns about a payment whose response was lost in the first tab', async ({
  page,
  context,
  local,
  server,
}) => {
  const { person } = await signInBeforeLoading(page, local, BROKER);
  saveCard({ world: local.world, user: person, token: undefined, language: 'ar', origin: local.url }, mada);
  const second = await context.newPage();
  for (const tab of [page, second]) {
    await openTopUp(tab);
    await press(tab, 'continue');
    await tab.getByRole('radio', { name: text('bank_card') }).click();
  }
  await server.fail({ match: 'makePayment', isLost: true, once: true });
  await press(page, 'pay');
  await expect(visibleText(page, 'maybe_charged')).toBeVisible();
  await press(second, 'pay');
  await expect(second.getByRole('button', { name: text('pay_again') })).toBeVisible();
  expect(await server.requests('makePayment')).toHaveLength(1);
});

test('a user who leaves and reopens the checkout during a payment is charged once', async ({
  page,
  local,
  server,
}) => {
  const { person } = await signInBeforeLoading(page, local, BROKER);
  saveCard({ world: local.world, user: person, token: undefined, language: 'ar', origin: local.url }, mada);
  await openTopUp(page);
  // Delete the default amount first. Otherwise, the new digits would be added to it.
  const amount = page.getByRole('textbox').filter({ visible: true });
  await amount.press('ControlOrMeta+a');
  await amount.press('Backspace');
  await amount.pressSequentially('50');
  await press(page, 'continue');
  await page.getByRole('radio', { name: text('bank_card') }).click();
  const releaseMakePayment = await server.hold('makePayment');
  await press(page, 'pay');
  await expect.poll(() => server.requests('makePayment')).toHaveLength(1);

  await press(page, 'back');
  await press(page, 'continue');
  await page.getByRole('radio', { name: text('bank_card') }).click();
  const pay = page.getByRole('button', { name: text('pay'), exact: true }).filter({ visible: true });
  await expect(pay).toBeDisabled();
  await releaseMakePayment();
  await expect(visibleText(page, 'payment_success_title')).toBeVisible();
  await press(page, 'continue');
  await expect(page.getByText('300 ريال').filter({ visible: true }).first()).toBeVisible();
  expect(await server.requests('makePayment')).toHaveLength(1);
});

test('a user who leaves the bank’s page can return to it, and pays once', async ({ page, local, server }) => {
  const { person } = await signInBeforeLoading(page, local, BROKER);
  await openTopUp(page);
  await press(page, 'continue');
  await payWithNewCard(page, '4444444444444448');
  const confirm = page.frameLocator('iframe').getByRole('button', { name: 'تأكيد الدفع' });
  await expect(confirm).toBeVisible();
  await page.goBack();
  await expect(visibleText(page, 'bank_answer_awaited')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);

  await press(page, 'return_to_bank');
  await expect(confirm).toBeVisible();
  await server.simulateEvent('link', { url: `tarviksa://ad/${RENTAL}` });
  await expect(confirm).toBeHidden();
  await page.goBack();
  await press(page, 'return_to_bank');
  await confirm.click();
  await expect(visibleText(page, 'payment_success_title')).toBeVisible();
  expect(person.points_balance).toBe(26000);
});

test('a payment that the user rejects on the bank’s page is not charged, and the map opens', async ({
  page,
  local,
}) => {
  const { person } = await signInBeforeLoading(page, local, BROKER);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  await page.getByRole('button', { name: text('wallet') }).click();
  await press(page, 'topup');
  await press(page, 'continue');
  await payWithNewCard(page, '4444444444444448');
  await page.frameLocator('iframe').getByRole('button', { name: 'رفض' }).click();
  await expect(visibleText(page, 'payment_failed')).toBeVisible();
  await expect(page.getByRole('tab', { name: text('for_rent') })).toBeVisible();
  expect(person.points_balance).toBe(25000);
});

test('a tenant with enough income pays the down payment and sees the confirmation', async ({
  page,
  local,
}) => {
  await signInBeforeLoading(page, local);
  await page.goto(`/?link=tarviksa://ad/${RENTAL}`);
  await press(page, 'rent_now');
  await press(page, 'rnpl_start');
  await type(page, 'monthly_income', '20000');
  await type(page, 'total_commitments', '0');
  await press(page, 'calculate');
  await expect(visibleText(page, 'rnpl_good_financial')).toBeVisible();
  await page.getByRole('checkbox').filter({ visible: true }).click();
  await press(page, 'pay_downpayment');
  await payWithNewCard(page, '4464040000000007');
  await press(page, 'continue');
  await expect(visibleText(page, 'rnpl_downpayment_success')).toBeVisible();
});
