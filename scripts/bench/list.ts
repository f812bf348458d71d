import type { Browser } from '@playwright/test';
import { translations } from '../../app/texts/table';
import { openPhone, timeOfFirstMarker, wait, watchFrames } from './measure';

const ROWS = 500;
const ROW_HEIGHT = 134;
// Pixels a second, and for one stroke.
const SPEED = 3000;

export async function measureList(browser: Browser, url: string) {
  const { context, page } = await openPhone(browser);
  await page.goto(url);
  await timeOfFirstMarker(page);
  await page.locator('canvas').waitFor();
  await wait(1000);
  const row = page.getByRole('button', { name: /ريال/ }).first();

  const before = Date.now();
  let opened = 0;
  const opening = await watchFrames(page, async () => {
    await page.getByRole('button', { name: translations.show_list.ar }).click();
    await row.waitFor();
    opened = Date.now() - before;
    // The new screen's first picture is painted a little later, and is no part of scrolling.
    await wait(1000);
  });

  const list = await context.newCDPSession(page);
  const offset = () =>
    page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)));
  const scrolling = await watchFrames(page, async () => {
    for (let before = -1, now = 0; now < ROWS * ROW_HEIGHT; before = now, now = await offset()) {
      if (now === before) throw new Error(`The list ends at ${now}`);
      await list.send('Input.synthesizeScrollGesture', {
        x: 195,
        y: 500,
        yDistance: -SPEED,
        speed: SPEED,
        gestureSourceType: 'mouse',
      });
    }
  });
  await context.close();
  return { opened, opening, scrolling };
}
