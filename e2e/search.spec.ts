import type { Page, Route } from '@playwright/test';
import { projects } from '../local-server/market/projects';
import { colors } from '../ui-kit/theme/colors';
import { expect, letPass, markers, searches, test, text } from './fixtures';

const RIYADH = 'الرياض';
const APARTMENT = 'شقة';
const APARTMENTS_FOR_RENT = 1;
const VILLAS_FOR_SALE = 3;

const rgb = (hex: string) =>
  `rgb(${hex
    .match(/[0-9a-f]{2}/gi)
    ?.map((part) => Number.parseInt(part, 16))
    .join(', ')})`;

// The marker of an ordinary listing that no other one covers: a finger could reach it.
async function reachableMarker(page: Page) {
  const index = await markers(page).evaluateAll((elements, color) => {
    const isOnTop = (element: Element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    return elements.findIndex((element) => element.innerHTML.includes(color) && isOnTop(element));
  }, rgb(colors.PRIMARY_05));
  return markers(page).nth(index);
}

async function startFarAway(page: Page) {
  const region = { latitude: 24.2, longitude: 46.4, latitudeDelta: 3.5, longitudeDelta: 2 };
  await page.addInitScript((value) => localStorage.setItem('last_region', JSON.stringify(value)), region);
  await page.goto('/');
}

test('from far away the map shows the regions, and a press flies into one', async ({ page, server }) => {
  await startFarAway(page);
  await expect(page.locator('.map-marker')).toHaveCount(15);
  expect(await searches(server)).toEqual([]);

  await page.getByRole('button', { name: RIYADH, exact: true }).click();
  await expect(markers(page).first()).toBeVisible();
  expect((await searches(server)).length).toBeGreaterThan(0);
});

test('a press on a marker counts though the map comes under it meanwhile', async ({ page }) => {
  const library = new Promise<Route>((resolve) => void page.route(/maplibre-gl/, resolve));
  await startFarAway(page);
  await page.getByRole('button', { name: RIYADH, exact: true }).hover();
  await page.mouse.down();
  await (await library).continue();
  await letPass(page, 1000);
  await page.mouse.up();
  await expect(markers(page).first()).toBeVisible();
});

test('another mode searches anew, the same one changes nothing', async ({ page, server }) => {
  const lastGroup = async () => (await searches(server)).at(-1)?.whereInput.category?.inar;
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  expect(await lastGroup()).toContain(APARTMENTS_FOR_RENT);

  const sale = page.getByRole('tab', { name: text('for_sale') });
  await sale.click();
  await expect(sale).toHaveAttribute('aria-selected', 'true');
  await expect.poll(lastGroup).toContain(VILLAS_FOR_SALE);
  await expect(markers(page).first()).toBeVisible();
  await sale.click();
  await expect(markers(page).first()).toBeVisible();

  await page.getByRole('tab', { name: text('daily_rental') }).click();
  await expect.poll(lastGroup).not.toContain(VILLAS_FOR_SALE);
  expect(await lastGroup()).not.toContain(APARTMENTS_FOR_RENT);
});

test('developers’ projects stand among homes for sale alone', async ({ page }) => {
  const titles = [...new Set(projects.map(({ title }) => title))].join('|');
  const shown = page.locator('.map-marker').getByRole('button', { name: new RegExp(`^(${titles})$`) });
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await expect(shown).toHaveCount(0);
  await page.getByRole('tab', { name: text('for_sale') }).click();
  await expect(shown.first()).toBeVisible();
  await page.getByRole('tab', { name: text('for_rent') }).click();
  await expect(shown).toHaveCount(0);
});

test('fifty markers; a press opens the home’s card and leaves its marker grey', async ({ page, server }) => {
  await page.goto('/');
  await expect(markers(page)).toHaveCount(50);
  const marker = await reachableMarker(page);
  const pill = marker.locator('[style*="background-color"]');
  const card = page.getByRole('button', { name: /ريال/ });

  // A hand trembles.
  await marker.dragTo(marker, { sourcePosition: { x: 15, y: 10 }, targetPosition: { x: 20, y: 10 } });
  await expect(card).toBeVisible();
  await expect(pill).toHaveCSS('background-color', rgb(colors.BLUE_05));
  await expect.poll(async () => (await server.requests('Listing.increment')).length).toBe(1);

  // The empty ground north of the city.
  await page.mouse.click(195, 200);
  await expect(card).toBeHidden();
  await expect(pill).toHaveCSS('background-color', rgb(colors.GRAY_03));
  await expect(markers(page)).toHaveCount(50);
  expect((await searches(server)).filter(({ fromInput }) => fromInput !== 0)).toEqual([]);
});

test('a search that failed says so on the map and is repeated on a press', async ({ page, server }) => {
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await server.fail({ match: 'Search.find', status: 500, once: true });
  await page.getByRole('radio', { name: APARTMENT, exact: true }).click();
  await page.getByRole('button', { name: text('retry') }).click();
  await expect(page.getByText(text('listings_not_loaded'))).toBeHidden();
  const categories = async () => (await searches(server)).map(({ whereInput }) => whereInput.category);
  await expect.poll(async () => (await categories()).slice(-2)).toEqual([{ eq: 1 }, { eq: 1 }]);
});

test('daily rent comes back after a start without its categories', async ({ page, server }) => {
  const chalets = page.getByRole('radio', { name: 'شاليه' });
  await server.fail({ match: 'bookingCategoriesFields', status: 500 });
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await page.getByRole('tab', { name: text('daily_rental') }).click();
  await expect(page.getByText(text('listings_not_loaded'))).toBeVisible();
  await expect(chalets).toBeHidden();

  await server.reset();
  await page.getByRole('button', { name: text('retry') }).click();
  await expect(chalets).toBeVisible();
  await expect.poll(async () => (await searches(server)).at(-1)?.whereInput.category?.inar).toContain(101);
});

test('an answer without its list adds no rows', async ({ page, server }) => {
  await server.fail({
    match: 'Search.find',
    body: '{"data":{"Search":{"find":{"featured":[],"total":900}}}}',
    once: true,
  });
  await page.goto('/');
  await expect.poll(async () => (await searches(server)).length).toBe(1);
  await page.getByRole('tab', { name: text('for_sale') }).click();
  await expect(markers(page).first()).toBeVisible();
});

test('a start without a connection searches as soon as it returns', async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.goto('/');
  await expect(page.getByText(text('error_no_internet_connection'))).toBeVisible();
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(markers(page).first()).toBeVisible();
});

test('category and filters are still in force after two restarts', async ({ page, server }) => {
  const apartments = page.getByRole('radio', { name: APARTMENT, exact: true });
  const twoRooms = {
    category: { eq: 1 },
    beds: { eq: 2 },
    price: { gte: 1, lte: 1000000000000 },
    published: { eq: 1 },
  };
  const lastSearch = async () => (await searches(server)).at(-1)?.whereInput;
  await page.goto('/');
  await apartments.click();
  await page.getByRole('button', { name: text('search'), exact: true }).click();
  await page
    .getByRole('radiogroup', { name: text('fil_rooms') })
    .getByRole('radio', { name: '2' })
    .click();
  await expect.poll(lastSearch).toEqual(twoRooms);

  for (const _ of ['first', 'second']) {
    await server.reset();
    await page.reload();
    await expect(apartments).toBeChecked();
    await expect(markers(page).first()).toBeVisible();
    expect((await searches(server)).map(({ whereInput }) => whereInput)).toEqual([twoRooms]);
  }
});

test('the list is sorted by distance and back, and goes on where it ends', async ({ page, server }) => {
  const lastSearch = async () => (await searches(server)).at(-1);
  await page.goto('/');
  await expect(markers(page).first()).toBeVisible();
  await page.getByRole('button', { name: text('show_list') }).click();
  const firstCard = page.getByRole('button', { name: /ريال/ }).first();
  const latest = await firstCard.innerText();

  const nearest = page.getByRole('radio', { name: text('sort_nearest') });
  await nearest.click();
  await expect.poll(lastSearch).toMatchObject({ fromInput: 0, sort: { distance: 'asc' } });
  expect(await lastSearch()).not.toHaveProperty('polygon');
  await expect(firstCard).not.toHaveText(latest, { useInnerText: true });

  // Homes near the device may lie far from the map, which shows its own.
  await page.getByRole('button', { name: text('show_map') }).click();
  await expect.poll(lastSearch).toHaveProperty('polygon');
  await expect(markers(page).first()).toBeVisible();
  await page.getByRole('button', { name: text('show_list') }).click();
  await expect(nearest).not.toBeChecked();
  await expect(firstCard).toHaveText(latest, { useInnerText: true });

  await page.mouse.move(195, 500);
  const scrollOn = async () => {
    await page.mouse.wheel(0, 1000);
    return lastSearch();
  };
  await expect
    .poll(scrollOn, { intervals: [50] })
    .toMatchObject({ fromInput: 54, polygon: expect.anything() });
  expect(await lastSearch()).not.toHaveProperty('sort');

  // An order that could not be had is not marked.
  const byPrice = page.getByRole('radio', { name: text('sort_price') });
  await server.fail({ match: 'Search.find', status: 500 });
  await byPrice.click();
  await expect.poll(lastSearch).toHaveProperty('sort', { price: 'asc' });
  await expect(byPrice).not.toBeChecked();
  await server.reset();

  // Another order begins at the top of its first page, and asks for no other.
  await byPrice.click();
  await expect.poll(lastSearch).toMatchObject({ fromInput: 0, sort: { price: 'asc' } });
  await expect(byPrice).toBeChecked();
  await expect(firstCard).toBeInViewport();
  await letPass(page, 500);
  expect(await lastSearch()).toMatchObject({ fromInput: 0 });
});
