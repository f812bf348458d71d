const preset = require('jest-expo/android/jest-preset');

// As where the users are: between midnight and three their day is not that of UTC.
process.env.TZ = 'Asia/Riyadh';

const exceptions = ['immer', '@reduxjs/toolkit', 'react-redux', 'dayjs', '@maplibre', '@intercom'];

module.exports = {
  ...preset,
  setupFiles: [
    ...preset.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/testing/device/index.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  testTimeout: 300000,
  // A worker keeps much of what each file has loaded: without end, a small machine runs out of memory.
  workerIdleMemoryLimit: '600MB',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // Written as modules, which Jest does not transform.
    '^(d3-[a-z-]+|internmap)$': '<rootDir>/node_modules/$1/dist/$1.js',
    // For React Native the icons come as .mjs files, which Jest does not transform.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(e2e|dist|android)/'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${exceptions.join('|')}|`),
  ),
};
