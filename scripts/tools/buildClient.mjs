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
import { changedAt, inRoot, root } from './root.mjs';
import { bin, run } from './run.mjs';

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

function newest(path) {
  const full = inRoot(path);
  if (!existsSync(full)) return 0;
  const { mtimeMs } = statSync(full);
  if (!statSync(full).isDirectory()) return mtimeMs;
  return Math.max(mtimeMs, ...readdirSync(full).map((name) => newest(join(path, name))));
}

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
  if (settings === before && changedAt('dist/index.html') > Math.max(...clientSources.map(newest))) {
    return { code: 0, output: '' };
  }
  console.log('Building the client, which takes a minute …');
  // The bundler leaves a page behind though it failed or was stopped, and the next start would take
  // it for the client: only a whole build gets to its place.
  rmSync(inRoot('dist'), { recursive: true, force: true });
  mkdirSync(inRoot('.expo'), { recursive: true });
  writeFileSync(builtSettings, settings);
  const folder = inRoot('.expo/unfinished');
  const built = await run(bin('expo'), ['export', '--platform', 'web', '--output-dir', folder], {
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
