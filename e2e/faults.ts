import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** What would keep somebody who listens to the screen from using it. */
export async function faults(page: Page) {
  await page.waitForTimeout(500);
  // A drawer is no dialog before it has come to rest.
  const unfinished = page.locator('[role=progressbar]:not([aria-valuenow]), [aria-modal]:not([role])');
  await expect(unfinished.filter({ visible: true })).toHaveCount(0);
  // The palette is given, and screens stand one over the other.
  const { violations } = await new AxeBuilder({ page }).disableRules(['color-contrast', 'region']).analyze();
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
