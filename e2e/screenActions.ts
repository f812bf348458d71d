import { expect, type Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import type { LocalServer } from '../local-server/server';

const VILLA_FOR_SALE = 3;

/** Returns helpers that find controls on the topmost screen by their text in this language. */
export function createScreenActions(language: 'ar' | 'en') {
  const text = (key: TranslationKey) => translations[key][language].trim();
  const button = (page: Page, name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const fill = (page: Page, key: TranslationKey, value: string) =>
    page
      .getByRole('textbox', { name: text(key), exact: true })
      .filter({ visible: true })
      .fill(value);

  /** Opens a field's wheel picker, moves the wheel with these keys, and confirms. */
  async function choose(page: Page, key: TranslationKey, ...keys: string[]) {
    await button(page, new RegExp(`^${text(key)}`)).click();
    const wheel = page.getByRole('slider').filter({ visible: true }).last();
    await wheel.focus();
    for (const name of keys) await wheel.press(name);
    await button(page, text('ok')).click();
    await expect(wheel).toBeHidden();
  }

  const findVilla = ({ world }: LocalServer) =>
    [...world.listings.values()].find(({ category }) => category === VILLA_FOR_SALE)?.id;

  /** Opens a service at the end of the open listing. Scrolls down first, because the end is rendered late. */
  async function chooseService(page: Page, key: TranslationKey) {
    const card = button(page, text(key));
    await page.mouse.move(180, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 600);
      await expect(card).toBeInViewport({ timeout: 500 });
    }).toPass();
    await card.click();
  }

  async function openService(page: Page, local: LocalServer, key: TranslationKey) {
    await page.goto(`/?link=tarviksa://ad/${findVilla(local)}`);
    await chooseService(page, key);
  }

  return { text, button, fill, choose, findVilla, chooseService, openService };
}
