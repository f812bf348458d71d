import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, run } from './run.mjs';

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
