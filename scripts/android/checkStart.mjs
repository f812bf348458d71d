// Starts the Android bundle without a window, as a push message to the closed app does. Screen sizes measured
// without a window would stay wrong until the process ends. This mistake only shows on a phone.
import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { runExpoBuild } from '../tools/run.mjs';

const folder = mkdtempSync(join(tmpdir(), 'start-'));
const file = join(folder, 'index.js');
const releaseOptions = '--platform android --dev false --minify false --entry-file app/index.ts';
const build = await runExpoBuild(['export:embed', ...releaseOptions.split(' '), '--bundle-output', file]);
assert.equal(build.code, 0, build.output);
const code = readFileSync(file, 'utf8');
rmSync(folder, { recursive: true });

// Replaces all native modules: reading a property, calling or constructing this object returns the object
// itself.
const nativeStub = new Proxy(class {}, {
  get(target, name) {
    if (name === 'prototype') return target.prototype;
    if (name === Symbol.toPrimitive) return () => '{}';
    return name === 'then' || typeof name === 'symbol' ? undefined : nativeStub;
  },
  apply: () => nativeStub,
  construct: () => nativeStub,
});

const measurements = [];
const createMeasuringModule = (name, constants) => ({
  getConstants() {
    measurements.push(name);
    return constants;
  },
});
const size = { width: 1080, height: 2280, scale: 3, fontScale: 1 };
const nativeModules = {
  DeviceInfo: createMeasuringModule('window', {
    Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size },
  }),
  StatusBarManager: createMeasuringModule('status bar', { HEIGHT: 24 }),
  RNCSafeAreaContext: createMeasuringModule('insets', {}),
};
const callableModules = {};
const sandbox = createContext({
  console,
  TextEncoder,
  setTimeout,
  clearTimeout,
  // Otherwise, the bundle uses a promise polyfill that never resolves here.
  HermesInternal: { hasPromise: () => true },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, load) => Object.assign(callableModules, { [name]: load }),
  nativeModuleProxy: new Proxy(nativeModules, { get: (_, name) => nativeModules[name] ?? nativeStub }),
  nativeFabricUIManager: nativeStub,
  expo: nativeStub,
});
sandbox.global = sandbox;
runInContext(code, sandbox);
// Wait for code that runs after asynchronous calls.
await pause(500);
assert.deepEqual(measurements, [], 'Something measures before there is a window: load it with the root');

// Make sure that this check detects measurements: rendering the app must cause all three.
callableModules.AppRegistry().runApplication('tarvik', { rootTag: 1, initialProps: {} });
assert.deepEqual(measurements.sort(), ['insets', 'status bar', 'window']);
