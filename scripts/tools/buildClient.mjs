import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { getModifiedTime, resolveFromRoot, root } from './root.mjs';
import { runExpoBuild } from './run.mjs';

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

function getNewestTime(path) {
  const fullPath = resolveFromRoot(path);
  if (!existsSync(fullPath)) return 0;
  const { mtimeMs } = statSync(fullPath);
  if (!statSync(fullPath).isDirectory()) return mtimeMs;
  return Math.max(mtimeMs, ...readdirSync(fullPath).map((name) => getNewestTime(join(path, name))));
}

const hash = (text) => createHash('sha256').update(text).digest('hex');

// Returns a hash of the settings that the bundler writes into the client, from environment variables and
// `.env` files. Only a hash is stored, because these files may contain secrets.
function hashSettings() {
  const variables = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const files = readdirSync(root).filter((name) => name.startsWith('.env'));
  return hash(
    [
      ...variables.map((pair) => pair.join('=')).sort(),
      ...files.map((name) => readFileSync(resolveFromRoot(name), 'utf8')),
    ].join('\n'),
  );
}

const settingsFile = resolveFromRoot('.expo/built-settings');

export async function buildClient() {
  const settings = hashSettings();
  const previousSettings = existsSync(settingsFile) ? readFileSync(settingsFile, 'utf8') : hash('');
  if (
    settings === previousSettings &&
    getModifiedTime('dist/index.html') > Math.max(...clientSources.map(getNewestTime))
  ) {
    return { code: 0, output: '' };
  }
  console.log('Building the client, which takes a minute …');
  // Build in another folder and move only a complete build to `dist`. A failed or interrupted build leaves
  // files behind, and the next start would serve them as the client.
  rmSync(resolveFromRoot('dist'), { recursive: true, force: true });
  mkdirSync(resolveFromRoot('.expo'), { recursive: true });
  writeFileSync(settingsFile, settings);
  const folder = resolveFromRoot('.expo/unfinished');
  const build = await runExpoBuild(['export', '--platform', 'web', '--output-dir', folder]);
  if (build.code === 0) {
    await compress(folder);
    renameSync(folder, resolveFromRoot('dist'));
  }
  return build;
}

// Compresses the files with the highest level, which would take too long during a request.
async function compress(folder) {
  const names = readdirSync(folder, { recursive: true }).filter((name) => /\.(js|json|wasm)$/.test(name));
  await Promise.all(
    names.map(async (name) => {
      const path = join(folder, name);
      writeFileSync(`${path}.br`, await promisify(brotliCompress)(readFileSync(path)));
    }),
  );
}
