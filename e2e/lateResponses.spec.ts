import type { Page, Route } from '@playwright/test';
import { expect, readLocalStorage, signInBeforeLoading, test, text, waitInPage } from './fixtures';

const button = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('button', { name: text(key), exact: true }).filter({ visible: true });
const field = (page: Page, key: Parameters<typeof text>[0]) =>
  page.getByRole('textbox', { name: text(key), exact: true }).filter({ visible: true });
const openAccount = (page: Page) => page.getByRole('tab', { name: text('my_profile') }).click();

/** Lets the server process a request, but holds the response until the test releases it. */
async function holdResponse(page: Page, address: string, fits: (route: Route) => boolean) {
  let resolveHeldResponse = (_: () => Promise<void>) => {};
  const heldResponse = new Promise<() => Promise<void>>((resolve) => {
    resolveHeldResponse = resolve;
  });
  await page.route(address, async (route) => {
    if (!fits(route)) return route.continue();
    const response = await route.fetch();
    resolveHeldResponse(() => route.fulfill({ response }));
  });
  return { heldResponse };
}

const slowRequests: [string, string, (route: Route) => boolean][] = [
  ['the upload', '**/upload/**', () => true],
  ['the response', '**/auth-graphql*', (route) => Boolean(route.request().postData()?.includes('update('))],
];
for (const [slowPart, address, fits] of slowRequests) {
  test(`saving a profile never changes the next user, even if ${slowPart} is late`, async ({
    page,
    local,
    server,
  }) => {
    await signInBeforeLoading(page, local);
    const owner = local.world.findByPhone(500000002);
    const before = { ...owner };
    await page.goto('/');
    await openAccount(page);
    await button(page, 'update_profile').click();

    await field(page, 'hint_name').fill('Somebody else');
    const picture = page.waitForEvent('filechooser');
    await button(page, 'change_image').click();
    await button(page, 'add_image_from_files').click();
    const { heldResponse } = await holdResponse(page, address, fits);
    const upload = page.waitForRequest('**/upload/**');
    await (await picture).setFiles('docs/screens.png');
    await upload;
    await button(page, 'save').click();
    const releaseResponse = await heldResponse;

    await page.goBack();
    await button(page, 'logout').click();
    await openAccount(page);
    await field(page, 'hint_phone').fill('0500000002');
    await field(page, 'hint_password').fill('owner1234');
    await page.keyboard.press('Enter');
    await expect(page.getByText(text('login_successfully'))).toBeVisible();
    const requestCount = (await server.requests('User.update')).length;

    await releaseResponse();
    await waitInPage(page, 500);
    expect(await server.requests('User.update')).toHaveLength(requestCount);
    await expect(page.getByText(text('update_profile_success'))).toBeHidden();
    await openAccount(page);
    await expect(page.getByRole('button', { name: before.name ?? '' })).toBeVisible();
    await expect
      .poll(() => readLocalStorage(page, 'localUserCache'))
      .toMatchObject({ user_id: before.user_id });
    expect(owner).toMatchObject({ name: before.name, img: before.img });
  });
}

test('a response that is a web page or incomplete shows the network error in Arabic', async ({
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
