import { bin, buildClient, findBrowser, installPackages, run } from './tools.mjs';

await installPackages();
const browser = await findBrowser();
const { code } = await buildClient();
if (code) process.exit(code);
const result = await run(bin('tsx'), ['scripts/bench/main.ts', ...process.argv.slice(2)], {
  env: { CHROMIUM: browser },
});
process.exit(result.code);
