import { buildClient } from './tools/buildClient.mjs';
import { findBrowser } from './tools/findBrowser.mjs';
import { installPackages } from './tools/installPackages.mjs';
import { getBinPath, runCommand } from './tools/run.mjs';

await installPackages();
const browser = await findBrowser();
const build = await buildClient();
if (build.code) {
  console.error(build.output);
  process.exit(build.code);
}
const { code } = await runCommand(getBinPath('tsx'), ['scripts/bench/main.ts', ...process.argv.slice(2)], {
  env: { CHROMIUM: browser },
});
process.exit(code);
