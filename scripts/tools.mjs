import { execFileSync, spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

export const root = new URL('..', import.meta.url).pathname;
const inRoot = (path) => join(root, path);

export function run(command, args, { env = {}, quiet = false } = {}) {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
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
  console.log('Installing packages …');
  const { code } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code) process.exit(code);
}

const clientSources = [
  'app',
  'ui-kit',
  'platform',
  'public',
  'app.json',
  'package-lock.json',
  'metro.config.js',
  'babel.config.js',
];

export async function buildClient({ quiet = false } = {}) {
  if (changedAt('dist/index.html') > Math.max(...clientSources.map(newest))) return { code: 0, output: '' };
  console.log('Building the client …');
  const built = await run(bin('expo'), ['export', '--platform', 'web', '--output-dir', 'dist'], {
    quiet,
    // Leaves out what nobody imports.
    env: { CI: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' },
  });
  if (built.code === 0) {
    fetchMapEarly();
    await compress();
  }
  return built;
}

const builtFiles = () => readdirSync(inRoot('dist'), { recursive: true }).map(String);

// The map library is needed a moment after the client: the browser gets it meanwhile.
function fetchMapEarly() {
  const library = builtFiles().find((name) => /maplibre-gl-[0-9a-f]+\.js$/.test(name));
  const hint = `<link rel="preload" as="script" fetchpriority="low" href="/${library}" />`;
  const page = inRoot('dist/index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${hint}</head>`));
}

// As small as can be, which takes longer than a server could spend on an answer.
async function compress() {
  const names = builtFiles().filter((name) => /\.(js|json|wasm)$/.test(name));
  await Promise.all(
    names.map(async (name) => {
      const path = inRoot(`dist/${name}`);
      writeFileSync(`${path}.br`, await promisify(brotliCompress)(readFileSync(path)));
    }),
  );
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
