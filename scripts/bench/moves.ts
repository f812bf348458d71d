import type { Browser, CDPSession, Page } from '@playwright/test';
import { getMedian, measureMemory, openClientMap, wait } from './measure';

const MOVES = 30;
const DISTANCE = 160;
const STEPS = 12;

interface Move {
  stopped: number;
  requested: number;
  responded: number;
  rendered: number;
}

declare global {
  var move: Partial<Move> | undefined;
}

// Records when the map stops moving, its search is sent, the response arrives, and new markers appear.
function watchMoves() {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const { move } = globalThis;
    if (!move || !String(request[1]?.body).includes('query searchListing')) return send(...request);
    move.requested ??= performance.now();
    const response = await send(...request);
    move.responded = performance.now();
    return response;
  };
  let position = '';
  const check = () => {
    const { move } = globalThis;
    const marker = document.querySelector<HTMLElement>('.map-marker');
    const now = marker?.style.transform ?? '';
    if (move && !move.requested && now !== position) move.stopped = performance.now();
    position = now;
    requestAnimationFrame(check);
  };
  requestAnimationFrame(check);
  const changes = new MutationObserver((records) => {
    const { move } = globalThis;
    const hasNewMarker = records.some(({ addedNodes }) =>
      [...addedNodes].some((node) => node instanceof HTMLElement && node.className === 'map-marker'),
    );
    if (!move?.responded || move.rendered || !hasNewMarker) return;
    requestAnimationFrame(() => {
      move.rendered ??= performance.now();
    });
  });
  document.addEventListener('DOMContentLoaded', () =>
    changes.observe(document.body, { childList: true, subtree: true }),
  );
}

const findFreeMapPoint = (page: Page) =>
  page.evaluate(() => {
    for (let y = 180; y < 700; y += 20) {
      for (let x = 60; x < 340; x += 20) {
        if (document.elementFromPoint(x, y) instanceof HTMLCanvasElement) return { x, y };
      }
    }
    throw new Error('Found no place on the map without markers');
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

export async function measureMapMoves(browser: Browser, url: string) {
  const { context, page } = await openClientMap(browser, url, watchMoves);
  const session = await context.newCDPSession(page);
  const delays: number[] = [];
  const requests: number[] = [];
  const memory = [await measureMemory(session)];

  for (let index = 0; index < MOVES; index += 1) {
    const side = index % 4 < 2 ? DISTANCE : -DISTANCE;
    await page.evaluate(() => {
      globalThis.move = {};
    });
    await drag(session, await findFreeMapPoint(page), index % 2 ? { x: side } : { y: side });
    const handle = await page.waitForFunction(() => globalThis.move?.rendered && globalThis.move);
    const { stopped, requested, responded, rendered } = (await handle.jsonValue()) as Move;
    requests.push(responded - requested);
    delays.push(rendered - stopped - (responded - requested));
    if (index % 10 === 9) memory.push(await measureMemory(session));
  }
  await context.close();
  return { delay: getMedian(delays), request: getMedian(requests), memory };
}
