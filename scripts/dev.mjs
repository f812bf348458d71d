import { createServer } from 'node:net';
import { installPackages } from './tools/installPackages.mjs';
import { getBinPath, runCommand } from './tools/run.mjs';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(Number(port), () => server.close(() => resolve(true)));
  });

// Both ports must be free. Otherwise, the developer would see another program's server.
for (const [name, port] of Object.entries({ PORT: process.env.PORT ?? '8080', METRO_PORT })) {
  if (await isFree(port)) continue;
  console.error(`Port ${port} is in use: choose another with ${name}.`);
  process.exit(1);
}

await installPackages();
const { code } = await Promise.race([
  runCommand(getBinPath('expo'), ['start', '--port', METRO_PORT]),
  runCommand(getBinPath('tsx'), ['watch', '--include', 'contract/*.graphql', 'local-server/main.ts'], {
    env: { METRO: `http://localhost:${METRO_PORT}` },
  }),
]);
// If one of the two servers stops, end this script, which also stops the other.
process.exit(code);
