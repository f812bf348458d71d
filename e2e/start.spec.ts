import { createHash } from 'node:crypto';
import { settings } from '../app/core/settings';
import { translations } from '../app/texts/table';
import { expo } from '../app.json';
import { FIRST_LOAD_LIMIT, measureFirstLoad } from '../scripts/bench/firstLoad';
import {
  expect,
  getListingSearches,
  priceMarkers,
  readLocalStorage,
  signInBeforeLoading,
  test,
  text,
} from './fixtures';

const UUID_4 = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

declare global {
  var splashShown: boolean | undefined;
}

test('the map opens on a new device, even if the server doesn’t respond', async ({ page }) => {
  await page.route(/graphql|geocode|coverage/, () => undefined);
  // Watch for the splash screen in the page, because it may be gone before the test can look for it.
  await page.addInitScript((shown) => {
    new MutationObserver(() => {
      globalThis.splashShown ||= document.body?.textContent.includes(shown);
    }).observe(document, { childList: true, subtree: true, characterData: true });
  }, expo.version);
  await page.goto('/');

  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
  await expect(page.locator('canvas')).toBeVisible();
  expect(await page.evaluate(() => globalThis.splashShown)).toBe(true);
  await expect.poll(() => readLocalStorage(page, 'device_token')).toMatch(UUID_4);
  const token = await readLocalStorage(page, 'device_token');
  await expect.poll(() => readLocalStorage(page, 'open_times')).toBe(1);

  await page.reload();
  await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
  await expect.poll(() => readLocalStorage(page, 'open_times')).toBe(2);
  expect(await readLocalStorage(page, 'device_token')).toBe(token);
});

test('the first load stays below its size limit', async ({ page }) => {
  expect(await measureFirstLoad(page, '/')).toBeLessThan(FIRST_LOAD_LIMIT);
});

test('the client starts even if its stored data is damaged', async ({ page }) => {
  await page.addInitScript(() => {
    const keys = ['token', 'localUserCache', 'users', 'categoriesFields', 'favorites', 'opened_ads'];
    keys.push('followedSimilarListings', 'reported_listings', 'last_category', 'last_filters', 'last_region');
    for (const key of keys) localStorage.setItem(key, key.startsWith('last') ? '[{"a":' : '{}');
  });
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('starting offline shows the network error in the chosen language', async ({ page }) => {
  await page.addInitScript(() => {
    localStorage.setItem('last_language', '"en"');
    Object.defineProperty(navigator, 'onLine', { value: false });
  });
  await page.goto('/');
  await expect(page.getByText(translations.network_error.en)).toBeVisible();
});

test.describe('"Try again" on a screen whose script failed to load', () => {
  const cases = [
    ['loads the script again after a network error', undefined],
    ['reloads the client if a new release has replaced the script', { status: 404 }],
    ['reloads the client if the host returns HTML instead', { contentType: 'text/html', body: '<html>' }],
  ] as const;
  for (const [title, response] of cases) {
    test(title, async ({ page }) => {
      await page.route(/auth-\w+\.js/, (route) => (response ? route.fulfill(response) : route.abort()));
      await page.goto('/');
      await page.getByRole('tab', { name: text('my_profile') }).click();
      const retry = page.getByRole('button', { name: text('retry') });
      await expect(retry).toBeVisible();

      await page.unrouteAll();
      await retry.click();
      await expect(response ? priceMarkers(page).first() : page.getByLabel(text('hint_phone'))).toBeVisible();
    });
  }
});

test('a drawer whose script is gone offers to reload the client', async ({ page }) => {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await page.route(/\.js$/, (route) => route.fulfill({ status: 404 }));
  await page.getByRole('button', { name: text('search'), exact: true }).click();
  const retry = page.getByRole('button', { name: text('retry') });
  await expect(retry).toBeVisible();

  await page.unrouteAll();
  await retry.click();
  await page.getByRole('button', { name: text('search'), exact: true }).click();
  await expect(page.getByRole('button', { name: text('reset_search') })).toBeVisible();
});

test('the first search requests the published homes around the center of Riyadh', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();

  const [first] = await getListingSearches(server);
  expect(first).toMatchObject({ fromInput: 0, premium: true, whereInput: { published: { eq: 1 } } });
  const corners = first?.polygon?.map(({ lat, lng }) => [lat.toFixed(4), lng.toFixed(4)].join());
  expect(corners).toEqual(['24.5730,46.8551', '24.9561,46.8551', '24.9561,46.5617', '24.5730,46.5617']);

  const requests = (await server.requests()).filter(({ path }) => path.endsWith('graphql'));
  expect(requests.length).toBeGreaterThan(3);
  for (const { headers } of requests) {
    const signed = `${settings.requestConstant}|${headers['req-time']}|${expo.version}`;
    expect(headers['req-hash']).toBe(createHash('sha256').update(signed).digest('hex'));
  }
});

test('server errors don’t sign the user out', async ({ page, server, local }) => {
  const { token, person } = await signInBeforeLoading(page, local);
  const account = page.getByRole('tab', { name: text('my_profile') });
  await page.goto('/');
  await expect
    .poll(() => readLocalStorage(page, 'localUserCache'))
    .toMatchObject({ user_id: person.user_id });

  await server.fail({ match: 'User.get', status: 500 });
  for (const _ of ['first', 'second']) {
    await page.reload();
    await expect.poll(async () => (await server.requests('User.get')).length).toBeGreaterThan(1);
    await account.click();
    await expect(page.getByText(person.name ?? '').first()).toBeVisible();
    expect(await readLocalStorage(page, 'token')).toBe(token);
  }
});

test('an expired session asks the user to sign in on the current screen, with one message', async ({
  page,
  server,
  local,
}) => {
  const printed: string[] = [];
  page.on('console', (message) => printed.push(message.text()));
  const { token, person } = await signInBeforeLoading(page, local);
  await page.goto('/');
  await expect
    .poll(() => readLocalStorage(page, 'localUserCache'))
    .toMatchObject({ user_id: person.user_id });
  await page.getByRole('tab', { name: text('my_profile') }).click();
  await expect(page.getByText(person.name ?? '').first()).toBeVisible();

  await server.expireSessions();
  await page.getByRole('button', { name: text('favorites') }).click();

  await expect(page.getByText(text('error_invalid_token'))).toHaveCount(1);
  await expect(page.getByRole('textbox', { name: text('hint_phone') }).last()).toBeVisible();
  await expect.poll(() => readLocalStorage(page, 'token')).toBeFalsy();
  expect(printed.filter((line) => line.includes(token))).toEqual([]);
});

test('a screen that fails to render shows the error screen, which restarts the app', async ({ page }) => {
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('searchListing')) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    for (const listing of json.data.Search.find.listings) listing.address = { broken: true };
    await route.fulfill({ response, json });
  });
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await page.getByRole('button', { name: text('show_list') }).click();
  await expect(page.getByText(text('error_sorry'))).toBeVisible();

  await page.unrouteAll({ behavior: 'wait' });
  await page.getByRole('button', { name: text('continue') }).click();
  await expect(priceMarkers(page).first()).toBeVisible();
});
