// Measures the client's speed and compares it with a minimal page that shows the same map and homes. Times
// depend on the machine and its load, so compare the ratios.
import { cpSync, mkdirSync, mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { createServer } from '../../local-server/server';
import { FIRST_LOAD_LIMIT, measureFirstLoad } from './firstLoad';
import { measureListScreen } from './list';
import { measureListingScreen } from './listing';
import { openPhonePage } from './measure';
import { measureMapMoves } from './moves';
import { captureFirstSearch, measureStartTime } from './start';

const { buildAndroid } = require('../tools/buildAndroid.mjs');

const root = join(__dirname, '../..');
const chosenNames = process.argv.slice(2);

const print = (name: string, figure: string, goal = '') =>
  console.log(`${name.padEnd(44)}${figure.padEnd(34)}${goal}`);
const ms = (time: number) => `${Math.round(time)} ms`;

// Creates a folder with the built client and the minimal page.
function createBenchmarkFolder() {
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
  const lateFrames = frames.filter((length) => length > 17).length;
  const share = ((100 * lateFrames) / frames.length).toFixed(1);
  print(name, `longest ${ms(Math.max(...frames))}, ${share} % over 17 ms`, 'none over 50 ms, 1 % over 17 ms');
}

const measurements = {
  async start(browser: Browser, url: string) {
    const measure = async (network: 'quick' | 'slow') => {
      const { client, bare } = await measureStartTime(browser, url, network);
      return `${ms(client)}, bare page ${ms(bare)}: ${(client / bare).toFixed(2)}`;
    };
    print('Cold start to the first priced marker', await measure('quick'), 'at most 2.4');
    print('  on a slow line', await measure('slow'), 'at most 1.8');
  },
  async load(browser: Browser, url: string) {
    const { context, page } = await openPhonePage(browser);
    const size = await measureFirstLoad(page, url);
    await context.close();
    print('JavaScript of the first load, compressed', `${size} KB`, `under ${FIRST_LOAD_LIMIT} KB`);
  },
  async moves(browser: Browser, url: string) {
    const { delay, request, memory } = await measureMapMoves(browser, url);
    print(
      'End of a move to other markers',
      `${ms(request)} for the request + ${ms(delay)}`,
      'at most + 50 ms',
    );
    print('Memory after 0, 10, 20, 30 searches', `${memory.map(Math.round).join(', ')} MB`, 'level');
  },
  async list(browser: Browser, url: string) {
    const { opened, opening, scrolling } = await measureListScreen(browser, url);
    print('Opening the list', ms(opened));
    printFrames('  its frames', opening);
    printFrames('Scrolling 500 rows', scrolling);
  },
  async listing(browser: Browser, url: string) {
    const { opened, stepped } = await measureListingScreen(browser, url);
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

// Runs all measurements, or only those named: npm run bench -- start list
async function main() {
  const folder = createBenchmarkFolder();
  const server = await createServer({ dist: folder });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM || undefined,
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });
  try {
    writeFileSync(join(folder, 'bare/search.json'), await captureFirstSearch(browser, server.url));
    for (const [name, measure] of Object.entries(measurements)) {
      if (!chosenNames.length || chosenNames.includes(name)) await measure(browser, server.url);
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
