import { buildClient } from './tools/buildClient.mjs';
import { installPackages } from './tools/installPackages.mjs';
import { getBinPath, runCommand } from './tools/run.mjs';

await installPackages();
const build = await buildClient();
if (build.code) {
  console.error(build.output);
  process.exit(build.code);
}
const { code } = await runCommand(getBinPath('tsx'), ['local-server/main.ts']);
process.exit(code);
