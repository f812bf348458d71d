const preset = require('jest-expo/android/jest-preset');

// Use the users' time zone. Between midnight and 3 a.m., their date differs from the UTC date.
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
  // Restart workers that use too much memory. Each test file leaves some behind, and a small machine would
  // run out.
  workerIdleMemoryLimit: '600MB',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // These packages are ES modules, which Jest doesn't transform. Use their bundled versions.
    '^(d3-[a-z-]+|internmap)$': '<rootDir>/node_modules/$1/dist/$1.js',
    // The icons for React Native are `.mjs` files, which Jest doesn't transform. Use their CommonJS versions.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(e2e|dist|android)/'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${exceptions.join('|')}|`),
  ),
};
