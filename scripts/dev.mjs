import { createServer } from 'node:net';
import { installPackages } from './tools/installPackages.mjs';
import { bin, run } from './tools/run.mjs';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(Number(port), () => server.close(() => resolve(true)));
  });

// Whatever answers there would be taken for the client.
for (const [name, port] of Object.entries({ PORT: process.env.PORT ?? '8080', METRO_PORT })) {
  if (await isFree(port)) continue;
  console.error(`Port ${port} is in use: choose another with ${name}.`);
  process.exit(1);
}

await installPackages();
const { code } = await Promise.race([
  run(bin('expo'), ['start', '--port', METRO_PORT]),
  run(bin('tsx'), ['watch', 'local-server/main.ts'], { env: { METRO: `http://localhost:${METRO_PORT}` } }),
]);
// Neither is of use without the other, which ends with this script.
process.exit(code);
