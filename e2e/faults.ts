import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** Until two looks at the page show the same, and nothing that is still to come. */
async function rest(page: Page) {
  // A drawer is no dialog before it has come to rest.
  const unfinished = page.locator('[role=progressbar]:not([aria-valuenow]), [aria-modal]:not([role])');
  let seen = '';
  async function isSame() {
    const before = seen;
    seen = await page.locator('body').innerHTML();
    return seen === before && (await unfinished.filter({ visible: true }).count()) === 0;
  }
  await expect.poll(isSame, { intervals: [300] }).toBe(true);
}

/** What would keep somebody who listens to the screen from using it. */
export async function faults(page: Page) {
  await rest(page);
  // The palette is given, and screens stand one over the other.
  const { violations } = await new AxeBuilder({ page }).disableRules(['color-contrast', 'region']).analyze();
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
