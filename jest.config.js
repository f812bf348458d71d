const preset = require('jest-expo/android/jest-preset');

const exceptions = ['immer', '@reduxjs/toolkit', 'react-redux', 'dayjs', '@maplibre'];

module.exports = {
  ...preset,
  setupFiles: [...preset.setupFiles, './jest.setup.ts'],
  testTimeout: 30000,
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // For React Native the icons come as .mjs files, which Jest does not transform.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(e2e|dist|android)/'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${exceptions.join('|')}|`),
  ),
};
