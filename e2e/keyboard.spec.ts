import type { Page } from '@playwright/test';
import { findProject } from '../local-server/market/projects';
import { expect, priceMarkers, signInBeforeLoading, test, text } from './fixtures';

const getFocusedName = (page: Page) => page.evaluate(() => document.activeElement?.ariaLabel);

/** Presses a key until the element with this name has the focus. Returns the number of presses. */
async function focusByKey(page: Page, key: 'Tab' | 'Shift+Tab', name: string) {
  for (let presses = 1; presses <= 20; presses += 1) {
    await page.keyboard.press(key);
    if ((await getFocusedName(page)) === name) return presses;
  }
  throw new Error(`${name} is further than twenty presses away`);
}

test('the keyboard can open the search and a listing, and going back restores the focus', async ({
  page,
}) => {
  const focused = page.locator(':focus');
  await page.goto('/');
  await expect(priceMarkers(page)).toHaveCount(50);
  await expect(page.locator('canvas')).toBeVisible();
  await expect(page.getByRole('button', { name: text('search'), exact: true })).toBeVisible();

  // The map, its markers and three tabs come before the search button.
  expect(await focusByKey(page, 'Tab', text('search'))).toBeLessThan(8);
  await page.keyboard.press('Enter');
  const drawer = page.getByRole('dialog');
  await expect(drawer.locator(':focus')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(drawer).toBeHidden();
  await expect(focused).toHaveAccessibleName(text('search'));

  // Go back to the markers and find one with a price. Markers of projects and services have none.
  const onMap = page.locator('.map-marker :focus');
  while (!(await onMap.count())) await page.keyboard.press('Shift+Tab');
  const price = /\d/;
  for (const arrow of ['ArrowDown', 'ArrowRight', 'ArrowUp', 'ArrowLeft', 'ArrowDown']) {
    await page.keyboard.press(arrow);
    if (price.test((await getFocusedName(page)) ?? '')) break;
  }
  await expect(onMap).toHaveAccessibleName(price);

  await page.keyboard.press('Enter');
  const card = page.getByRole('button', { name: /ريال/ });
  await expect(card).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(card).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { level: 1 }).filter({ visible: true })).toBeFocused();
  await focusByKey(page, 'Shift+Tab', text('back'));
  await page.keyboard.press('Enter');
  await expect(card).toBeFocused();
});

test('the focus is not lost when the focused element is replaced or disabled', async ({
  page,
  local,
  server,
}) => {
  await signInBeforeLoading(page, local);
  const releaseGetProject = await server.hold('getProject');
  await page.goto('/?link=tarviksa://red/2100');
  const back = page.getByRole('button', { name: text('back') }).filter({ visible: true });
  await back.focus();
  await releaseGetProject();
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();

  // Reserving a unit of this project requires a verified identity.
  await page.goto('/?link=tarviksa://red/2101');
  await page
    .getByRole('button', { name: findProject(2101)?.homes[0]?.code })
    .first()
    .press('Enter');
  await expect(page.getByRole('heading', { level: 1 }).filter({ visible: true })).toBeFocused();
  const reserve = page.getByRole('button', { name: text('reserve_project_unit') }).filter({ visible: true });
  await reserve.press('Enter');
  const releaseBookUnit = await server.hold('RealEstateProjectOperations.bookUnit');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: text('confirm') })
    .press('Enter');
  await expect(reserve).toBeDisabled();
  await expect(reserve).toBeFocused();
  await releaseBookUnit();
  await expect(reserve).toBeEnabled();
  await expect(reserve).toBeFocused();

  await page.goto('/?link=tarviksa://ad/5200017');
  const favorite = page
    .getByRole('button', { name: text('favorites'), exact: true })
    .filter({ visible: true });
  const releaseCreateFav = await server.hold('createFav');
  await favorite.press('Enter');
  await expect(favorite).toBeDisabled();
  await expect(favorite).toBeFocused();
  await releaseCreateFav();
  await expect(favorite).toBeEnabled();
  await expect(favorite).toBeFocused();
});

test('when the focused element disappears, the next one gets the focus', async ({ page, local, server }) => {
  await signInBeforeLoading(page, local, 500000003);
  await page.goto('/?link=tarviksa://open_hash/my_clients');
  const clients = page.getByRole('button', { name: /05/ }).filter({ visible: true });
  const next = await clients.nth(1).innerText();
  const releaseDeleteClient = await server.hold('deleteClient');
  const remove = page.getByRole('button', { name: text('delete'), exact: true }).first();
  await remove.press('Enter');
  await page.getByRole('button', { name: text('yes'), exact: true }).press('Enter');
  await expect(remove).toBeFocused();
  // The row disappears while Space is held down, and the focus moves to the next client. Space must not open
  // that client.
  await page.keyboard.down('Space');
  await releaseDeleteClient();
  await expect(clients.first()).toHaveText(next, { useInnerText: true });
  await expect(clients.first()).toBeFocused();
  await page.keyboard.down('Space');
  await page.keyboard.up('Space');
  await expect(clients.first()).toBeFocused();

  // A button that is replaced by a spinner gets the focus back afterwards.
  await page.goto('/?link=tarviksa://open_hash/open_request?search_id=8001');
  const releaseIgnoreSearch = await server.hold('ignoreSearch');
  const ignore = page.getByRole('button', { name: text('ignore') });
  await ignore.press('Enter');
  await expect(ignore).toBeHidden();
  await expect(page.locator(':focus')).toBeVisible();
  await releaseIgnoreSearch();
  await expect(ignore).toBeFocused();

  // A link has opened this screen, so no element of the map had the focus before. The map's heading gets it.
  await page.getByRole('button', { name: text('back') }).press('Enter');
  await expect(page.getByRole('heading', { name: text('map') })).toBeFocused();
});

test('a failed sign-in keeps the focus in the password field', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  await expect(page.getByRole('heading', { name: text('login') })).toBeFocused();
  const password = page.getByRole('textbox', { name: text('hint_password') });
  await page.getByRole('textbox', { name: text('hint_phone') }).fill('0500000001');
  await password.fill('another one');
  await page.getByRole('button', { name: text('login'), exact: true }).press('Enter');
  await expect(password).toBeFocused();
});

test('Escape closes the form for a new card, but not the checkout', async ({ page, local }) => {
  await signInBeforeLoading(page, local, 500000004);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  for (const key of ['wallet', 'topup', 'continue'] as const) {
    await page
      .getByRole('button', { name: text(key) })
      .filter({ visible: true })
      .last()
      .press('Enter');
  }
  const card = page.getByRole('radio', { name: text('bank_card') });
  await card.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(card).toBeFocused();
});

test('a digit of an amount can be corrected after a tap beside the amount', async ({ page, local }) => {
  await signInBeforeLoading(page, local, 500000003);
  await page.goto('/');
  await page.getByRole('tab', { name: text('my_profile') }).click();
  for (const key of ['wallet', 'topup'] as const) {
    await page
      .getByRole('button', { name: text(key) })
      .filter({ visible: true })
      .first()
      .click();
  }
  const amount = page.getByRole('textbox').filter({ visible: true });
  await amount.fill('1050');
  // In Arabic, the left side of the input is empty.
  await amount.click({ position: { x: 20, y: 10 } });
  await page.keyboard.press('Backspace');
  await page.keyboard.type('7');
  await expect(amount).toHaveValue('1,057');

  await amount.fill('1050');
  await page.keyboard.press('Home');
  await page.keyboard.press('Delete');
  await page.keyboard.type('2');
  await expect(amount).toHaveValue('2,050');
});
