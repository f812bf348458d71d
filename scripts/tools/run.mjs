import { spawn } from 'node:child_process';
import { getHeapStatistics } from 'node:v8';
import { resolveFromRoot, root } from './root.mjs';

const runningCommands = new Set();

// Stops all running commands when this script ends. A signal sent to npm only arrives here because
// `package.json` starts the scripts with `exec`. Otherwise, the shell in between would not forward the
// signal.
process.on('exit', () => {
  for (const child of runningCommands) child.kill();
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, () => process.exit(1));
}

export function runCommand(command, args, { env = {}, quiet = false } = {}) {
  return new Promise((resolve) => {
    let output = '';
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    });
    runningCommands.add(child);
    const appendOutput = (chunk) => {
      output += chunk;
    };
    child.stdout?.on('data', appendOutput);
    child.stderr?.on('data', appendOutput);
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => {
      runningCommands.delete(child);
      resolve({ code: code ?? 1, output });
    });
  });
}

export const getBinPath = (name) => resolveFromRoot(`node_modules/.bin/${name}`);

// On a machine with 2 GB of memory, Node uses at most 1 GB for its heap. That is too little for a build.
const MIN_HEAP = 1600;
const isSmallMachine = getHeapStatistics().heap_size_limit < MIN_HEAP * 2 ** 20;

/** Runs an Expo command that bundles the client. */
export function runExpoBuild(args) {
  // On a small machine, use only one worker, because each needs memory of its own.
  const options = isSmallMachine ? ['--max-workers', '1'] : [];
  const heapOption = isSmallMachine ? ` --max-old-space-size=${MIN_HEAP}` : '';
  return runCommand(getBinPath('expo'), [...args, ...options], {
    quiet: true,
    env: { CI: '1', NODE_OPTIONS: (process.env.NODE_OPTIONS ?? '') + heapOption },
  });
}
