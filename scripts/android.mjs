import { installPackages } from './tools/installPackages.mjs';
import { getModifiedTime } from './tools/root.mjs';
import { getBinPath, runCommand } from './tools/run.mjs';

await installPackages();
// Regenerate the Android project if packages have changed: its versions and permissions may be outdated.
const isOutdated = getModifiedTime('android') < getModifiedTime('package-lock.json');
const prebuild = await runCommand(
  getBinPath('expo'),
  ['prebuild', '--platform', 'android', '--no-install', isOutdated ? '--clean' : '--no-clean'],
  { env: { CI: '1' } },
);
if (prebuild.code) process.exit(prebuild.code);
const { code } = await runCommand(getBinPath('expo'), ['run:android', ...process.argv.slice(2)]);
process.exit(code);
