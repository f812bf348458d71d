import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** Waits until the page stops changing and shows no loading indicator. */
async function waitUntilStable(page: Page) {
  // A drawer gets its `dialog` role only when its animation has ended.
  const unfinished = page.locator('[role=progressbar]:not([aria-valuenow]), [aria-modal]:not([role])');
  let lastHtml = '';
  async function isUnchanged() {
    const before = lastHtml;
    lastHtml = await page.locator('body').innerHTML();
    return lastHtml === before && (await unfinished.filter({ visible: true }).count()) === 0;
  }
  await expect.poll(isUnchanged, { intervals: [300] }).toBe(true);
}

/** Returns the accessibility issues of a page, e.g. missing labels. */
export async function findAccessibilityIssues(page: Page) {
  await waitUntilStable(page);
  // Skip color contrast, because the palette must not change. Skip page regions, because the client keeps the
  // screens below the current one in the page.
  const { violations } = await new AxeBuilder({ page }).disableRules(['color-contrast', 'region']).analyze();
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
