import type { Browser } from '@playwright/test';
import { translations } from '../../app/texts/table';
import { openMap, wait, watchFrames } from './measure';

const ROWS = 500;
const ROW_HEIGHT = 134;
// Pixels a second, and for one stroke.
const SPEED = 3000;

async function openList(browser: Browser, url: string) {
  const { context, page } = await openMap(browser, url);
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
  return { context, page, opened, opening };
}

export async function measureList(browser: Browser, url: string) {
  // A browser that has just started holds up the first list that it ever paints.
  const { context: first } = await openList(browser, url);
  await first.close();
  const { context, page, opened, opening } = await openList(browser, url);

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
