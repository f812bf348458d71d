import { installPackages } from './tools/installPackages.mjs';
import { bin, run } from './tools/run.mjs';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

await installPackages();
const { code } = await Promise.race([
  run(bin('expo'), ['start', '--port', METRO_PORT]),
  run(bin('tsx'), ['watch', 'local-server/main.ts'], { env: { METRO: `http://localhost:${METRO_PORT}` } }),
]);
// Neither is of use without the other, which ends with this script.
process.exit(code);
