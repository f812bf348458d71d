import type { Page, Route } from '@playwright/test';
import { projects } from '../local-server/market/projects';
import { colors } from '../ui-kit/theme/colors';
import { expect, getListingSearches, priceMarkers, test, text, waitInPage } from './fixtures';

const RIYADH = 'الرياض';
const APARTMENT = 'شقة';
const APARTMENTS_FOR_RENT = 1;
const VILLAS_FOR_SALE = 3;

const rgb = (hex: string) =>
  `rgb(${hex
    .match(/[0-9a-f]{2}/gi)
    ?.map((part) => Number.parseInt(part, 16))
    .join(', ')})`;

// Finds the marker of a regular listing that no other marker covers.
async function findReachableMarker(page: Page) {
  const index = await priceMarkers(page).evaluateAll((elements, color) => {
    const isOnTop = (element: Element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    return elements.findIndex((element) => element.innerHTML.includes(color) && isOnTop(element));
  }, rgb(colors.PRIMARY_05));
  return priceMarkers(page).nth(index);
}

async function openZoomedOutMap(page: Page) {
  const region = { latitude: 24.2, longitude: 46.4, latitudeDelta: 3.5, longitudeDelta: 2 };
  await page.addInitScript((value) => localStorage.setItem('last_region', JSON.stringify(value)), region);
  await page.goto('/');
}

test('the zoomed-out map shows regions, and pressing a region zooms in', async ({ page, server }) => {
  await openZoomedOutMap(page);
  await expect(page.locator('.map-marker')).toHaveCount(15);
  expect(await getListingSearches(server)).toEqual([]);

  await page.getByRole('button', { name: RIYADH, exact: true }).click();
  await expect(priceMarkers(page).first()).toBeVisible();
  expect((await getListingSearches(server)).length).toBeGreaterThan(0);
});

test('a press on a region works even if the map loads meanwhile', async ({ page }) => {
  const library = new Promise<Route>((resolve) => void page.route(/maplibre-gl/, resolve));
  await openZoomedOutMap(page);
  await page.getByRole('button', { name: RIYADH, exact: true }).hover();
  await page.mouse.down();
  await (await library).continue();
  await waitInPage(page, 1000);
  await page.mouse.up();
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('pressing another tab starts a new search, pressing the same tab changes nothing', async ({
  page,
  server,
}) => {
  const lastGroup = async () => (await getListingSearches(server)).at(-1)?.whereInput.category?.inar;
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  expect(await lastGroup()).toContain(APARTMENTS_FOR_RENT);

  const sale = page.getByRole('tab', { name: text('for_sale') });
  await sale.click();
  await expect(sale).toHaveAttribute('aria-selected', 'true');
  await expect.poll(lastGroup).toContain(VILLAS_FOR_SALE);
  await expect(priceMarkers(page).first()).toBeVisible();
  await sale.click();
  await expect(priceMarkers(page).first()).toBeVisible();

  await page.getByRole('tab', { name: text('daily_rental') }).click();
  await expect.poll(lastGroup).not.toContain(VILLAS_FOR_SALE);
  expect(await lastGroup()).not.toContain(APARTMENTS_FOR_RENT);
});

test('the map shows developers’ projects only among homes for sale', async ({ page }) => {
  const titles = [...new Set(projects.map(({ title }) => title))].join('|');
  const shown = page.locator('.map-marker').getByRole('button', { name: new RegExp(`^(${titles})$`) });
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await expect(shown).toHaveCount(0);
  await page.getByRole('tab', { name: text('for_sale') }).click();
  await expect(shown.first()).toBeVisible();
  await page.getByRole('tab', { name: text('for_rent') }).click();
  await expect(shown).toHaveCount(0);
});

test('the map shows fifty markers, and pressing one opens its card and turns the marker gray', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await expect(priceMarkers(page)).toHaveCount(50);
  const marker = await findReachableMarker(page);
  const background = marker.locator('[style*="background-color"]');
  const card = page.getByRole('button', { name: /ريال/ });

  // Move the mouse slightly during the press, as people do.
  await marker.dragTo(marker, { sourcePosition: { x: 15, y: 10 }, targetPosition: { x: 20, y: 10 } });
  await expect(card).toBeVisible();
  await expect(background).toHaveCSS('background-color', rgb(colors.BLUE_05));
  await expect.poll(async () => (await server.requests('Listing.increment')).length).toBe(1);

  // Click an empty area of the map, north of the city.
  await page.mouse.click(195, 200);
  await expect(card).toBeHidden();
  await expect(background).toHaveCSS('background-color', rgb(colors.GRAY_03));
  await expect(priceMarkers(page)).toHaveCount(50);
  expect((await getListingSearches(server)).filter(({ fromInput }) => fromInput !== 0)).toEqual([]);
});

test('a failed search shows an error on the map, and the user can retry', async ({ page, server }) => {
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await server.fail({ match: 'Search.find', status: 500, once: true });
  await page.getByRole('radio', { name: APARTMENT, exact: true }).click();
  await page.getByRole('button', { name: text('retry') }).click();
  await expect(page.getByText(text('listings_not_loaded'))).toBeHidden();
  const categories = async () =>
    (await getListingSearches(server)).map(({ whereInput }) => whereInput.category);
  await expect.poll(async () => (await categories()).slice(-2)).toEqual([{ eq: 1 }, { eq: 1 }]);
});

test('daily rentals can be loaded again after their categories failed to load', async ({ page, server }) => {
  const chalets = page.getByRole('radio', { name: 'شاليه' });
  await server.fail({ match: 'bookingCategoriesFields', status: 500 });
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await page.getByRole('tab', { name: text('daily_rental') }).click();
  await expect(page.getByText(text('listings_not_loaded'))).toBeVisible();
  await expect(chalets).toBeHidden();

  await server.reset();
  await page.getByRole('button', { name: text('retry') }).click();
  await expect(chalets).toBeVisible();
  await expect
    .poll(async () => (await getListingSearches(server)).at(-1)?.whereInput.category?.inar)
    .toContain(101);
});

test('a response without listings does not break the map', async ({ page, server }) => {
  await server.fail({
    match: 'Search.find',
    body: '{"data":{"Search":{"find":{"featured":[],"total":900}}}}',
    once: true,
  });
  await page.goto('/');
  await expect.poll(async () => (await getListingSearches(server)).length).toBe(1);
  await page.getByRole('tab', { name: text('for_sale') }).click();
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('a client started offline searches as soon as the connection returns', async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.goto('/');
  await expect(page.getByText(text('error_no_internet_connection'))).toBeVisible();
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(priceMarkers(page).first()).toBeVisible();
});

test('category and filters are kept after two restarts', async ({ page, server }) => {
  const apartments = page.getByRole('radio', { name: APARTMENT, exact: true });
  const twoRooms = {
    category: { eq: 1 },
    beds: { eq: 2 },
    price: { gte: 1, lte: 1000000000000 },
    published: { eq: 1 },
  };
  const lastSearch = async () => (await getListingSearches(server)).at(-1)?.whereInput;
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
    await expect(priceMarkers(page).first()).toBeVisible();
    expect((await getListingSearches(server)).map(({ whereInput }) => whereInput)).toEqual([twoRooms]);
  }
});

test('the list can be sorted, loses its sorting when the map opens, and loads more rows at its end', async ({
  page,
  server,
}) => {
  const lastSearch = async () => (await getListingSearches(server)).at(-1);
  await page.goto('/');
  await expect(priceMarkers(page).first()).toBeVisible();
  await page.getByRole('button', { name: text('show_list') }).click();
  const firstCard = page.getByRole('button', { name: /ريال/ }).first();
  const latest = await firstCard.innerText();

  const nearest = page.getByRole('radio', { name: text('sort_nearest') });
  await nearest.click();
  await expect.poll(lastSearch).toMatchObject({ fromInput: 0, sort: { distance: 'asc' } });
  expect(await lastSearch()).not.toHaveProperty('polygon');
  await expect(firstCard).not.toHaveText(latest, { useInnerText: true });

  // Sorting by distance ignores the map's area, so opening the map resets the sorting.
  await page.getByRole('button', { name: text('show_map') }).click();
  await expect.poll(lastSearch).toHaveProperty('polygon');
  await expect(priceMarkers(page).first()).toBeVisible();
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

  // If the search fails, the sort option isn't selected.
  const byPrice = page.getByRole('radio', { name: text('sort_price') });
  await server.fail({ match: 'Search.find', status: 500 });
  await byPrice.click();
  await expect.poll(lastSearch).toHaveProperty('sort', { price: 'asc' });
  await expect(byPrice).not.toBeChecked();
  await server.reset();

  // Changing the sorting scrolls to the top and loads only the first page.
  await byPrice.click();
  await expect.poll(lastSearch).toMatchObject({ fromInput: 0, sort: { price: 'asc' } });
  await expect(byPrice).toBeChecked();
  await expect(firstCard).toBeInViewport();
  await waitInPage(page, 500);
  expect(await lastSearch()).toMatchObject({ fromInput: 0 });
});
