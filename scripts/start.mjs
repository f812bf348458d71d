import { bin, buildClient, installPackages, run } from './tools.mjs';

await installPackages();
const built = await buildClient();
if (built.code) {
  console.error(built.output);
  process.exit(built.code);
}
const { code } = await run(bin('tsx'), ['local-server/main.ts']);
process.exit(code);
