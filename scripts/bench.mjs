import { bin, buildClient, findBrowser, installPackages, run } from './tools.mjs';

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
