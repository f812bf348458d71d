import { getModifiedTime } from './root.mjs';
import { getBinPath, runCommand } from './run.mjs';

export async function installPackages() {
  if (getModifiedTime('node_modules/.package-lock.json') >= getModifiedTime('package-lock.json')) return;
  if (process.versions.node.localeCompare('20.19.4', 'en', { numeric: true }) < 0) {
    console.error(`Node 20.19.4 or newer is needed; this is ${process.version}.`);
    process.exit(1);
  }
  console.log('Installing packages …');
  const { code } = await runCommand('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code) process.exit(code);
  // Generate the GraphQL types, so that editors find them.
  await runCommand(getBinPath('tsx'), ['scripts/contract.ts'], { quiet: true });
}
