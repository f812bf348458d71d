import { buildClient } from './tools/buildClient.mjs';
import { findBrowser } from './tools/findBrowser.mjs';
import { installPackages } from './tools/installPackages.mjs';
import { bin, run } from './tools/run.mjs';

await installPackages();
const browser = await findBrowser();
const built = await buildClient();
if (built.code) {
  console.error(built.output);
  process.exit(built.code);
}
const { code } = await run(bin('tsx'), ['scripts/bench/main.ts', ...process.argv.slice(2)], {
  env: { CHROMIUM: browser },
});
process.exit(code);
