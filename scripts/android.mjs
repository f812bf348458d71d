import { installPackages } from './tools/installPackages.mjs';
import { changedAt } from './tools/root.mjs';
import { bin, run } from './tools/run.mjs';

await installPackages();
// An older project has the version and the permissions of its day, and other packages need another one.
const isOutdated = changedAt('android') < changedAt('package-lock.json');
const made = await run(
  bin('expo'),
  ['prebuild', '--platform', 'android', '--no-install', isOutdated ? '--clean' : '--no-clean'],
  { env: { CI: '1' } },
);
if (made.code) process.exit(made.code);
const { code } = await run(bin('expo'), ['run:android', ...process.argv.slice(2)]);
process.exit(code);
