export * from './tools/buildAndroid.mjs';
export * from './tools/buildClient.mjs';
export * from './tools/findBrowser.mjs';
export * from './tools/installPackages.mjs';
export * from './tools/root.mjs';
export * from './tools/run.mjs';
