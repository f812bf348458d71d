import { bin, installPackages, run } from './tools.mjs';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

await installPackages();
await Promise.race([
  run(bin('expo'), ['start', '--port', METRO_PORT]),
  run(bin('tsx'), ['watch', 'local-server/main.ts'], { env: { METRO: `http://localhost:${METRO_PORT}` } }),
]);
