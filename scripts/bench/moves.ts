import type { Browser, CDPSession, Page } from '@playwright/test';
import { median, openMap, usedMemory, wait } from './measure';

const MOVES = 30;
const DISTANCE = 160;
const STEPS = 12;

interface Move {
  stopped: number;
  asked: number;
  answered: number;
  redrawn: number;
}

declare global {
  var move: Partial<Move> | undefined;
}

// Notes when the map last moved before its search was sent, and when other markers stood there.
function watchMoves() {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const { move } = globalThis;
    if (!move || !String(request[1]?.body).includes('query searchListing')) return send(...request);
    move.asked ??= performance.now();
    const answer = await send(...request);
    move.answered = performance.now();
    return answer;
  };
  let place = '';
  const look = () => {
    const { move } = globalThis;
    const marker = document.querySelector<HTMLElement>('.map-marker');
    const now = marker?.style.transform ?? '';
    if (move && !move.asked && now !== place) move.stopped = performance.now();
    place = now;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  const changes = new MutationObserver((records) => {
    const { move } = globalThis;
    const isRedrawn = records.some(({ addedNodes }) =>
      [...addedNodes].some((node) => node instanceof HTMLElement && node.className === 'map-marker'),
    );
    if (!move?.answered || move.redrawn || !isRedrawn) return;
    requestAnimationFrame(() => {
      move.redrawn ??= performance.now();
    });
  });
  document.addEventListener('DOMContentLoaded', () =>
    changes.observe(document.body, { childList: true, subtree: true }),
  );
}

const findGround = (page: Page) =>
  page.evaluate(() => {
    for (let y = 180; y < 700; y += 20) {
      for (let x = 60; x < 340; x += 20) {
        if (document.elementFromPoint(x, y) instanceof HTMLCanvasElement) return { x, y };
      }
    }
    throw new Error('Nowhere is the ground free');
  });

async function drag(finger: CDPSession, from: { x: number; y: number }, by: { x?: number; y?: number }) {
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', share?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        share === undefined ? [] : [{ x: from.x + (by.x ?? 0) * share, y: from.y + (by.y ?? 0) * share }],
    });
  await send('touchStart', 0);
  for (let step = 1; step <= STEPS; step += 1) {
    await send('touchMove', step / STEPS);
    await wait(16);
  }
  await send('touchEnd');
}

export async function measureMoves(browser: Browser, url: string) {
  const { context, page } = await openMap(browser, url, watchMoves);
  const session = await context.newCDPSession(page);
  const delays: number[] = [];
  const requests: number[] = [];
  const memory = [await usedMemory(session)];

  for (let index = 0; index < MOVES; index += 1) {
    const side = index % 4 < 2 ? DISTANCE : -DISTANCE;
    await page.evaluate(() => {
      globalThis.move = {};
    });
    await drag(session, await findGround(page), index % 2 ? { x: side } : { y: side });
    const handle = await page.waitForFunction(() => globalThis.move?.redrawn && globalThis.move);
    const { stopped, asked, answered, redrawn } = (await handle.jsonValue()) as Move;
    requests.push(answered - asked);
    delays.push(redrawn - stopped - (answered - asked));
    if (index % 10 === 9) memory.push(await usedMemory(session));
  }
  await context.close();
  return { delay: median(delays), request: median(requests), memory };
}
