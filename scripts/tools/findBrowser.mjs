import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { bin, run } from './run.mjs';

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function installedBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const paths = folders.flatMap((folder) => browserNames.map((name) => join(folder, name)));
  return process.env.CHROMIUM ?? paths.find((path) => existsSync(path));
}

// The journeys run in a Chromium: the one that is there, else the test tool's own
// download, else the system's package.
export async function findBrowser() {
  const found = installedBrowser();
  if (found) return found;
  console.log('Installing Chromium …');
  const mayInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  // A bare machine lacks the libraries too that a browser needs.
  const libraries = mayInstall ? ['--with-deps'] : [];
  const { code } = await run(bin('playwright'), ['install', ...libraries, 'chromium'], { quiet: true });
  if (code === 0) return undefined;
  if (mayInstall) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'ignore' });
  }
  const browser = installedBrowser();
  if (!browser) throw new Error('No Chromium: install one, or name it in CHROMIUM.');
  return browser;
}
