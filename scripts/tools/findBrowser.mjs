import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { getBinPath, runCommand } from './run.mjs';

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findInstalledBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const paths = folders.flatMap((folder) => browserNames.map((name) => join(folder, name)));
  return process.env.CHROMIUM ?? paths.find((path) => existsSync(path));
}

// Returns the path of Chromium, and installs it if it is missing. Returns undefined after installing
// Playwright's own Chromium, which Playwright finds without a path.
export async function findBrowser() {
  const installed = findInstalledBrowser();
  if (installed) return installed;
  console.log('Installing Chromium …');
  const mayInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  // Also install the system libraries that Chromium needs.
  const libraries = mayInstall ? ['--with-deps'] : [];
  const { code } = await runCommand(getBinPath('playwright'), ['install', ...libraries, 'chromium'], {
    quiet: true,
  });
  if (code === 0) return undefined;
  if (mayInstall) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'ignore' });
  }
  const browser = findInstalledBrowser();
  if (!browser) throw new Error('Chromium not found. Install it, or set CHROMIUM to its path.');
  return browser;
}
