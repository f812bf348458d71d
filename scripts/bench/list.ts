import type { Browser } from '@playwright/test';
import { translations } from '../../app/texts/table';
import { measureFrames, openClientMap, wait } from './measure';

const ROWS = 500;
const ROW_HEIGHT = 134;
// Speed of scrolling in pixels per second, and distance of one swipe in pixels.
const SPEED = 3000;

async function openList(browser: Browser, url: string) {
  const { context, page } = await openClientMap(browser, url);
  const row = page.getByRole('button', { name: /ريال/ }).first();

  const startTime = Date.now();
  let opened = 0;
  const opening = await measureFrames(page, async () => {
    await page.getByRole('button', { name: translations.show_list.ar }).click();
    await row.waitFor();
    opened = Date.now() - startTime;
    // Wait until the screen is fully painted, so that painting doesn't count as scrolling.
    await wait(1000);
  });
  return { context, page, opened, opening };
}

export async function measureListScreen(browser: Browser, url: string) {
  // Open the list once without measuring, because the first list in a new browser is slower.
  const { context: first } = await openList(browser, url);
  await first.close();
  const { context, page, opened, opening } = await openList(browser, url);

  const list = await context.newCDPSession(page);
  const getScrollOffset = () =>
    page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)));
  const scrolling = await measureFrames(page, async () => {
    for (let before = -1, now = 0; now < ROWS * ROW_HEIGHT; before = now, now = await getScrollOffset()) {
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
