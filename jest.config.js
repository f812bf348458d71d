const preset = require('jest-expo/android/jest-preset');

const exceptions = ['immer', '@reduxjs/toolkit', 'react-redux', 'dayjs', '@maplibre'];

module.exports = {
  ...preset,
  testTimeout: 30000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${exceptions.join('|')}|`),
  ),
};
