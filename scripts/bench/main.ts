// How quick the client is, beside a page that shows the same map and the same homes and
// nothing else. The figures depend on the machine and on what else it does: compare ratios.
import { cpSync, mkdirSync, mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { createServer } from '../../local-server/server';
import { FIRST_LOAD_LIMIT, nameGrown, noteParts, readFirstLoad } from './firstLoad';
import { measureList } from './list';
import { measureListing } from './listing';
import { openPhone } from './measure';
import { measureMoves } from './moves';
import { measureStart, readFirstSearch } from './start';

const { buildAndroid } = require('../tools/buildAndroid.mjs');

const root = join(__dirname, '../..');
const NOTE = '--note';
const wishes = process.argv.slice(2);
const chosen = wishes.filter((wish) => wish !== NOTE);
const notes = wishes.includes(NOTE);

const print = (name: string, figure: string, goal = '') =>
  console.log(`${name.padEnd(44)}${figure.padEnd(34)}${goal}`);
const ms = (time: number) => `${Math.round(time)} ms`;

// The built client and, in a folder beside it, the bare page.
function layOut() {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  for (const name of readdirSync(join(root, 'dist'))) {
    symlinkSync(join(root, 'dist', name), join(folder, name));
  }
  mkdirSync(join(folder, 'bare'));
  cpSync(join(root, 'scripts/bench/bare.html'), join(folder, 'bare/index.html'));
  cpSync(join(root, 'node_modules/maplibre-gl/dist/maplibre-gl.js'), join(folder, 'bare/maplibre-gl.js'));
  return folder;
}

function printFrames(name: string, frames: number[]) {
  const late = frames.filter((length) => length > 17).length;
  const share = ((100 * late) / frames.length).toFixed(1);
  print(name, `longest ${ms(Math.max(...frames))}, ${share} % over 17 ms`, 'none over 50 ms, 1 % over 17 ms');
}

const measurements = {
  async start(browser: Browser, url: string) {
    const measure = async (line: 'quick' | 'slow') => {
      const { client, bare } = await measureStart(browser, url, line);
      return `${ms(client)}, bare page ${ms(bare)}: ${(client / bare).toFixed(2)}`;
    };
    print('Cold start to the first priced marker', await measure('quick'), 'at most 2.4');
    print('  on a slow line', await measure('slow'), 'at most 1.8');
  },
  async load(browser: Browser, url: string) {
    const { context, page } = await openPhone(browser);
    const { total, parts } = await readFirstLoad(page, url);
    await context.close();
    print('JavaScript of the first load, compressed', `${total} KB`, `under ${FIRST_LOAD_LIMIT} KB`);
    const grown = nameGrown(parts);
    if (grown) console.log(`  ${grown}`);
    if (notes) noteParts(parts);
  },
  async moves(browser: Browser, url: string) {
    const { delay, request, memory } = await measureMoves(browser, url);
    print(
      'End of a move to other markers',
      `${ms(request)} for the request + ${ms(delay)}`,
      'at most + 50 ms',
    );
    print('Memory after 0, 10, 20, 30 searches', `${memory.map(Math.round).join(', ')} MB`, 'level');
  },
  async list(browser: Browser, url: string) {
    const { opened, opening, scrolling } = await measureList(browser, url);
    print('Opening the list', ms(opened));
    printFrames('  its frames', opening);
    printFrames('Scrolling 500 rows', scrolling);
  },
  async listing(browser: Browser, url: string) {
    const { opened, stepped } = await measureListing(browser, url);
    const times = ({ details, picture }: typeof opened) => `details ${ms(details)}, picture ${ms(picture)}`;
    print('Opening a listing', times(opened));
    print('Stepping to the next', times(stepped));
  },
  async android() {
    const { code, output, size } = await buildAndroid();
    if (code) throw new Error(output);
    print('Android bundle', `${(size / 1e6).toFixed(2)} MB`, 'at most 6.55 MB');
  },
};

// All of them, or those that are named: npm run bench -- start list
async function main() {
  const folder = layOut();
  const server = await createServer({ dist: folder });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM || undefined,
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });
  try {
    writeFileSync(join(folder, 'bare/search.json'), await readFirstSearch(browser, server.url));
    for (const [name, measure] of Object.entries(measurements)) {
      if (!chosen.length || chosen.includes(name)) await measure(browser, server.url);
    }
  } finally {
    await browser.close();
    await server.close();
    rmSync(folder, { recursive: true });
  }
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
