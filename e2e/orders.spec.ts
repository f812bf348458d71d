import type { Page, Route } from '@playwright/test';
import { expect, letPass, readStorage, signInBefore, test, text } from './fixtures';

const button = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const field = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('textbox', { name: text(key), exact: true }).filter({ visible: true });
const openAccount = (page: Page) => page.getByRole('tab', { name: text('my_profile') }).click();

/** The server acts at once, its answer stays on the way until it is let go. */
async function holdAnswer(page: Page, address: string, fits: (route: Route) => boolean) {
  let hold = (_: () => Promise<void>) => {};
  const held = new Promise<() => Promise<void>>((resolve) => {
    hold = resolve;
  });
  await page.route(address, async (route) => {
    if (!fits(route)) return route.continue();
    const response = await route.fetch();
    hold(() => route.fulfill({ response }));
  });
  return { held };
}

const late: [string, string, (route: Route) => boolean][] = [
  ['the picture', '**/upload/**', () => true],
  ['the answer', '**/auth-graphql*', (route) => Boolean(route.request().postData()?.includes('update('))],
];
for (const [what, address, fits] of late) {
  test(`a profile never lands with the next user, though ${what} is late`, async ({
    page,
    local,
    server,
  }) => {
    await signInBefore(page, local);
    const owner = local.world.findByPhone(500000002);
    const before = { ...owner };
    await page.goto('/');
    await openAccount(page);
    await button(page, 'update_profile').click();

    await field(page, 'hint_name').fill('Somebody else');
    const picture = page.waitForEvent('filechooser');
    await button(page, 'change_image').click();
    await button(page, 'add_image_from_files').click();
    const { held } = await holdAnswer(page, address, fits);
    const upload = page.waitForRequest('**/upload/**');
    await (await picture).setFiles('docs/screens.png');
    await upload;
    await button(page, 'save').click();
    const letGo = await held;

    await page.goBack();
    await button(page, 'logout').click();
    await openAccount(page);
    await field(page, 'hint_phone').fill('0500000002');
    await field(page, 'hint_password').fill('owner1234');
    await page.keyboard.press('Enter');
    await expect(page.getByText(text('login_successfully'))).toBeVisible();
    const asked = (await server.requests('User.update')).length;

    await letGo();
    await letPass(page, 500);
    expect(await server.requests('User.update')).toHaveLength(asked);
    await expect(page.getByText(text('update_profile_success'))).toBeHidden();
    await openAccount(page);
    await expect(page.getByRole('button', { name: before.name ?? '' })).toBeVisible();
    await expect.poll(() => readStorage(page, 'localUserCache')).toMatchObject({ user_id: before.user_id });
    expect(owner).toMatchObject({ name: before.name, img: before.img });
  });
}

test('an answer that is a page or half a text is told like a lost connection, in Arabic', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await openAccount(page);
  await field(page, 'hint_phone').fill('0500000001');
  await field(page, 'hint_password').fill('seeker123');
  const pages = ['<!doctype html><title>Sign in to this Wi-Fi</title>', '{"data":{"User":{"lo'];
  for (const [index, body] of pages.entries()) {
    await server.fail({ match: 'login', body, once: true });
    await button(page, 'login').click();
    await expect.poll(() => server.requests('login')).toHaveLength(index + 1);
    await expect(page.getByText(text('network_error'))).toBeVisible();
  }
  await button(page, 'login').click();
  await expect(page.getByText(text('login_successfully'))).toBeVisible();
});
