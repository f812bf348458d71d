import { bin, buildClient, installPackages, run } from './tools.mjs';

await installPackages();
const { code } = await buildClient();
if (code) process.exit(code);
await run(bin('tsx'), ['local-server/main.ts']);
