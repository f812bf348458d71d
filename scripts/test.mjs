import { readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildAndroid } from './tools/buildAndroid.mjs';
import { buildClient } from './tools/buildClient.mjs';
import { findBrowser } from './tools/findBrowser.mjs';
import { installPackages } from './tools/installPackages.mjs';
import { root } from './tools/root.mjs';
import { getBinPath, runCommand } from './tools/run.mjs';

let passed = 0;
let failed = 0;

function report(name, { code, output }, counts = { passed: code ? 0 : 1, failed: code ? 1 : 0 }) {
  passed += counts.passed;
  // A run that stops before its first test counts as one failure.
  failed += code ? Math.max(counts.failed, 1) : counts.failed;
  console.log(`${code ? '✗' : '✓'} ${name}`);
  if (code) console.log(output.slice(-20000));
  // List the failed tests again, because long error output may hide their names.
  for (const test of counts.failedTests ?? []) console.log(`● ${test}`);
}

async function check(name, command, args, env) {
  report(name, await runCommand(command, args, { quiet: true, env }));
}

function readCounts(file, getCounts) {
  try {
    return getCounts(JSON.parse(readFileSync(file, 'utf8')));
  } catch {
    return { passed: 0, failed: 0 };
  }
}

const listFailedTests = ({ name, status, assertionResults }) => {
  const tests = assertionResults.filter((test) => test.status === 'failed');
  // A file that can't be loaded has no tests.
  if (status === 'failed' && !tests.length) return [name];
  return tests.map(({ fullName }) => `${name} › ${fullName}`);
};

await installPackages();
const browser = await findBrowser();
const getReportPath = (name) => join(tmpdir(), `tarvik-${process.pid}-${name}.json`);

await check('contract', getBinPath('tsx'), ['scripts/contract.ts']);
await Promise.all([
  check('types', getBinPath('tsc'), ['--noEmit', '-p', '.']),
  check('lint', getBinPath('biome'), ['check', '--error-on-warnings', '.']),
]);

const jestReport = getReportPath('units');
report(
  'unit and component tests',
  await runCommand(getBinPath('jest'), ['--silent', '--json', `--outputFile=${jestReport}`], {
    quiet: true,
    // Queries in tests may take long on a busy machine.
    env: { SEARCH_TIMEOUT: '60000' },
  }),
  readCounts(jestReport, ({ numPassedTests, numFailedTests, testResults }) => ({
    passed: numPassedTests,
    failed: numFailedTests,
    failedTests: testResults.flatMap(listFailedTests),
  })),
);

report('browser bundle', await buildClient());
report('Android bundle', await buildAndroid());
await check('Android start', process.execPath, ['scripts/android/checkStart.mjs']);
await check(
  'Android project',
  getBinPath('expo'),
  ['prebuild', '--platform', 'android', '--no-install', '--clean'],
  { CI: '1' },
);
await check('Android manifest and signing', process.execPath, ['scripts/android/checkProject.mjs']);

const playwrightReport = getReportPath('journeys');
report(
  'journeys in the browser',
  await runCommand(getBinPath('playwright'), ['test', '--config', join(root, 'e2e/playwright.config.ts')], {
    quiet: true,
    env: { CHROMIUM: browser, PLAYWRIGHT_JSON_OUTPUT_NAME: playwrightReport },
  }),
  readCounts(playwrightReport, ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  })),
);

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
