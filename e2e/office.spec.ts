import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { expect, signInBeforeLoading, test, text } from './fixtures';

const button = (page: Page, key: TranslationKey) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const field = (page: Page, key: TranslationKey) =>
  page.getByRole('textbox', { name: text(key), exact: true });
const link = (hash: string) => `/?link=tarviksa://open_hash/${hash}?sub_user_id=2`;

/** Opens a screen from its chat message. A link opens the same screen, but without the message's data. */
async function openFromChat(page: Page, hash: string, actionButton: TranslationKey) {
  await expect(button(page, 'chat')).toBeVisible();
  await expect(button(page, actionButton)).toHaveCount(0);
  await button(page, 'chat').click();
  await page.getByText('تطبيق ترفيك').filter({ visible: true }).first().click();
  await page.getByText(hash, { exact: true }).click();
}

test('an invited user signs in, joins the office, asks to leave, and the manager removes them', async ({
  page,
  browser,
  baseURL,
  server,
  local,
}) => {
  await page.goto(link('accept_joining'));
  await field(page, 'hint_phone').fill('0500000007');
  await field(page, 'hint_password').fill('invited1');
  await page.keyboard.press('Enter');
  await openFromChat(page, '#قبول-الانضمام', 'joining_office_join');
  await expect(page.getByText('يدعوك مكتب ركن الدار العقاري للانضمام إليه.', { exact: true })).toBeVisible();
  await button(page, 'joining_office_join').dblclick();
  await expect(page.getByText(text('joining_office_accepted_confirmed'))).toBeVisible();
  const joined = await server.requests('takeAction');
  expect(joined.map(({ variables }) => variables)).toEqual([{ sub_user_id: 2 }]);

  await page.getByRole('tab', { name: text('my_profile') }).click();
  await page.getByRole('button', { name: `${text('user_profile')},` }).click();
  await button(page, 'options').click();
  await page.getByText(text('leave_office_request')).click();
  await button(page, 'agree').click();
  await expect(page.getByText(text('request_sent'))).toBeVisible();

  const manager = await browser.newPage({ baseURL });
  await signInBeforeLoading(manager, local, 500000005);
  await manager.goto(link('accept_separation'));
  await openFromChat(manager, '#قبول-الانفصال', 'remove');
  await button(manager, 'remove').click();
  await expect(manager.getByText(text('office_employee_removal_success'))).toBeVisible();
  await expect(manager.getByRole('tab', { name: text('for_sale') })).toBeVisible();
  expect(local.world.findByPhone(500000007)?.manager_id).toBe(0);
  await manager.close();
});
