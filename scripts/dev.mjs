import { installPackages } from './tools/installPackages.mjs';
import { bin, run } from './tools/run.mjs';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

await installPackages();
// Neither is of use without the other.
const ended = new AbortController();
const { signal } = ended;
const both = [
  run(bin('expo'), ['start', '--port', METRO_PORT], { signal }),
  run(bin('tsx'), ['watch', 'local-server/main.ts'], {
    env: { METRO: `http://localhost:${METRO_PORT}` },
    signal,
  }),
];
const { code } = await Promise.race(both);
ended.abort();
process.exitCode = code;
