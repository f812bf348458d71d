import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runExpoBuild } from './run.mjs';

/** Builds the Android bundle. `size` is the bundle's size in bytes. */
export async function buildAndroid() {
  const folder = mkdtempSync(join(tmpdir(), 'android-'));
  // Create source maps, as a release does. Without them, the bundle itself would contain the source
  // positions.
  const args = ['export', '--platform', 'android', '--source-maps', '--output-dir', folder];
  const build = await runExpoBuild(args);
  const bundles = readdirSync(folder, { recursive: true }).filter((name) => name.endsWith('.hbc'));
  const size = bundles.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
  rmSync(folder, { recursive: true });
  return { ...build, size };
}
