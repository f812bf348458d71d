import { readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildAndroid } from './tools/buildAndroid.mjs';
import { buildClient } from './tools/buildClient.mjs';
import { findBrowser } from './tools/findBrowser.mjs';
import { installPackages } from './tools/installPackages.mjs';
import { root } from './tools/root.mjs';
import { bin, run } from './tools/run.mjs';

let passed = 0;
let failed = 0;

function report(name, { code, output }, counts = { passed: code ? 0 : 1, failed: code ? 1 : 0 }) {
  passed += counts.passed;
  // A run that breaks off before its first test has failed too.
  failed += code ? Math.max(counts.failed, 1) : counts.failed;
  console.log(`${code ? '✗' : '✓'} ${name}`);
  if (code) console.log(output.slice(-20000));
  // What a failed search prints of its page pushes the name of its test out of sight.
  for (const test of counts.broken ?? []) console.log(`● ${test}`);
}

async function check(name, command, args, env) {
  report(name, await run(command, args, { quiet: true, env }));
}

function readCounts(file, pick) {
  try {
    return pick(JSON.parse(readFileSync(file, 'utf8')));
  } catch {
    return { passed: 0, failed: 0 };
  }
}

const brokenIn = ({ name, status, assertionResults }) => {
  const tests = assertionResults.filter((test) => test.status === 'failed');
  // A file that can't be loaded has no tests.
  if (status === 'failed' && !tests.length) return [name];
  return tests.map(({ fullName }) => `${name} › ${fullName}`);
};

await installPackages();
const browser = await findBrowser();
const results = (name) => join(tmpdir(), `tarvik-${process.pid}-${name}.json`);

await check('contract', bin('tsx'), ['scripts/contract.ts']);
await Promise.all([
  check('types', bin('tsc'), ['--noEmit', '-p', '.']),
  check('lint', bin('biome'), ['check', '--error-on-warnings', '.']),
]);

const units = results('units');
report(
  'unit and component tests',
  await run(bin('jest'), ['--silent', '--json', `--outputFile=${units}`], {
    quiet: true,
    // A busy machine takes its time.
    env: { SEARCH_TIMEOUT: '60000' },
  }),
  readCounts(units, ({ numPassedTests, numFailedTests, testResults }) => ({
    passed: numPassedTests,
    failed: numFailedTests,
    broken: testResults.flatMap(brokenIn),
  })),
);

report('browser bundle', await buildClient());
report('Android bundle', await buildAndroid());
await check('Android start', process.execPath, ['scripts/android/checkStart.mjs']);
await check(
  'Android project',
  bin('expo'),
  ['prebuild', '--platform', 'android', '--no-install', '--clean'],
  { CI: '1' },
);
await check('Android manifest and signing', process.execPath, ['scripts/android/checkProject.mjs']);

const journeys = results('journeys');
report(
  'journeys in the browser',
  await run(bin('playwright'), ['test', '--config', join(root, 'e2e/playwright.config.ts')], {
    quiet: true,
    env: { CHROMIUM: browser, PLAYWRIGHT_JSON_OUTPUT_NAME: journeys },
  }),
  readCounts(journeys, ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected })),
);

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
