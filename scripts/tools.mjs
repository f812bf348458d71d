import { execFileSync, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

export const root = fileURLToPath(new URL('..', import.meta.url));
const inRoot = (path) => join(root, path);

// `signal` ends the command before its time.
export function run(command, args, { env = {}, quiet = false, signal } = {}) {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
      signal,
    });
    const keep = (chunk) => {
      output += chunk;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

export const bin = (name) => inRoot(`node_modules/.bin/${name}`);

const changedAt = (path) => (existsSync(inRoot(path)) ? statSync(inRoot(path)).mtimeMs : 0);

function newest(path) {
  const full = inRoot(path);
  if (!existsSync(full)) return 0;
  const { mtimeMs } = statSync(full);
  if (!statSync(full).isDirectory()) return mtimeMs;
  return Math.max(mtimeMs, ...readdirSync(full).map((name) => newest(join(path, name))));
}

export async function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`Node 20.19 or newer is needed; this is ${process.version}.`);
    process.exit(1);
  }
  console.log('Installing packages …');
  const { code } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code) process.exit(code);
  // Editors look for the generated types.
  await run(bin('tsx'), ['scripts/contract.ts'], { quiet: true });
}

const clientSources = [
  'app',
  'ui-kit',
  'platform',
  'public',
  'scripts/bundle',
  'app.json',
  'package-lock.json',
  'metro.config.js',
  'babel.config.js',
];

const digest = (text) => createHash('sha256').update(text).digest('hex');

// The variables that the bundler writes into the client, and the files that may hold them: as
// a digest, for such files hold secrets too.
function readSettings() {
  const variables = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const files = readdirSync(root).filter((name) => name.startsWith('.env'));
  return digest(
    [
      ...variables.map((pair) => pair.join('=')).sort(),
      ...files.map((name) => readFileSync(inRoot(name), 'utf8')),
    ].join('\n'),
  );
}

const builtSettings = inRoot('.expo/built-settings');

export async function buildClient() {
  const settings = readSettings();
  const before = existsSync(builtSettings) ? readFileSync(builtSettings, 'utf8') : digest('');
  const isSetAsBefore = settings === before;
  if (isSetAsBefore && changedAt('dist/index.html') > Math.max(...clientSources.map(newest))) {
    return { code: 0, output: '' };
  }
  console.log('Building the client, which takes a minute …');
  // The bundler leaves a page behind though it failed or was stopped, and the next start would take
  // it for the client: only a whole build gets to its place.
  rmSync(inRoot('dist'), { recursive: true, force: true });
  mkdirSync(inRoot('.expo'), { recursive: true });
  writeFileSync(builtSettings, settings);
  const folder = inRoot('.expo/unfinished');
  // The bundler would take unchanged files with the old settings from its memory.
  const clear = isSetAsBefore ? [] : ['--clear'];
  const built = await run(bin('expo'), ['export', '--platform', 'web', '--output-dir', folder, ...clear], {
    quiet: true,
    env: { CI: '1' },
  });
  if (built.code === 0) {
    await compress(folder);
    renameSync(folder, inRoot('dist'));
  }
  return built;
}

// As small as can be, which takes longer than a server could spend on an answer.
async function compress(folder) {
  const names = readdirSync(folder, { recursive: true }).filter((name) => /\.(js|json|wasm)$/.test(name));
  await Promise.all(
    names.map(async (name) => {
      const path = join(folder, name);
      writeFileSync(`${path}.br`, await promisify(brotliCompress)(readFileSync(path)));
    }),
  );
}

/** Gives the bundle's size too, in bytes. */
export async function buildAndroid() {
  const folder = mkdtempSync(join(tmpdir(), 'android-'));
  // A release keeps the places of its code in the source map, not in the bundle.
  const args = ['export', '--platform', 'android', '--source-maps', '--output-dir', folder];
  const built = await run(bin('expo'), args, {
    quiet: true,
    env: { CI: '1' },
  });
  const code = readdirSync(folder, { recursive: true }).filter((name) => name.endsWith('.hbc'));
  const size = code.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
  rmSync(folder, { recursive: true });
  return { ...built, size };
}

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
