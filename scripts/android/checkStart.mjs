// Runs the Android code as a push message does that reaches the closed app: without a window. What is
// measured by then is wrong until the process ends, and shows on a phone alone.
import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { bin, run } from '../tools/run.mjs';

const folder = mkdtempSync(join(tmpdir(), 'start-'));
const file = join(folder, 'index.js');
const release = '--platform android --dev false --minify false --entry-file app/index.ts';
const built = await run(bin('expo'), ['export:embed', ...release.split(' '), '--bundle-output', file], {
  quiet: true,
  env: { CI: '1' },
});
assert.equal(built.code, 0, built.output);
const code = readFileSync(file, 'utf8');
rmSync(folder, { recursive: true });

// In place of all that the phone gives: it can be called, read and made anew, and gives itself.
const anything = new Proxy(class {}, {
  get(target, name) {
    if (name === 'prototype') return target.prototype;
    if (name === Symbol.toPrimitive) return () => '{}';
    return name === 'then' || typeof name === 'symbol' ? undefined : anything;
  },
  apply: () => anything,
  construct: () => anything,
});

const measured = [];
const measure = (name, constants) => ({
  getConstants() {
    measured.push(name);
    return constants;
  },
});
const size = { width: 1080, height: 2280, scale: 3, fontScale: 1 };
const modules = {
  DeviceInfo: measure('window', { Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size } }),
  StatusBarManager: measure('status bar', { HEIGHT: 24 }),
  RNCSafeAreaContext: measure('insets', {}),
};
const parts = {};
const phone = createContext({
  console,
  TextEncoder,
  setTimeout,
  clearTimeout,
  // Else the bundle brings promises of its own, which never go on here.
  HermesInternal: { hasPromise: () => true },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, load) => Object.assign(parts, { [name]: load }),
  nativeModuleProxy: new Proxy(modules, { get: (_, name) => modules[name] ?? anything }),
  nativeFabricUIManager: anything,
  expo: anything,
});
phone.global = phone;
runInContext(code, phone);
// Some of it goes on after an answer.
await pause(500);
assert.deepEqual(measured, [], 'Something measures before there is a window: load it with the root');

// Else nothing would have been looked at.
parts.AppRegistry().runApplication('tarvik', { rootTag: 1, initialProps: {} });
assert.deepEqual(measured.sort(), ['insets', 'status bar', 'window']);
