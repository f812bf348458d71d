import { bin, buildClient, installPackages, run } from './tools.mjs';

await installPackages();
const built = await buildClient();
const { code } = built.code ? built : await run(bin('tsx'), ['local-server/main.ts']);
process.exit(code);
