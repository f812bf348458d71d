import { changedAt } from './root.mjs';
import { bin, run } from './run.mjs';

export async function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  if (process.versions.node.localeCompare('20.19.4', 'en', { numeric: true }) < 0) {
    console.error(`Node 20.19.4 or newer is needed; this is ${process.version}.`);
    process.exit(1);
  }
  console.log('Installing packages …');
  const { code } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code) process.exit(code);
  // Editors look for the generated types.
  await run(bin('tsx'), ['scripts/contract.ts'], { quiet: true });
}
