import { buildClient } from './tools/buildClient.mjs';
import { installPackages } from './tools/installPackages.mjs';
import { bin, run } from './tools/run.mjs';

await installPackages();
const built = await buildClient();
if (built.code) {
  console.error(built.output);
  process.exit(built.code);
}
const { code } = await run(bin('tsx'), ['local-server/main.ts']);
process.exit(code);
