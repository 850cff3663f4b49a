const { transform } = require('jest-expo/jest-preset');

const untranspiled = [
  'react-native',
  '@react-native',
  '@react-native-community',
  'expo',
  '@expo',
  '@expo-google-fonts',
  'react-navigation',
  '@react-navigation',
  'standard-navigation',
  'immer',
  'nitro-core',
  '@reduxjs',
  'react-redux',
  'use-latest-callback',
  'hono',
  '@hono',
];

module.exports = {
  preset: 'jest-expo',
  transform,
  testMatch: ['<rootDir>/(src|backend|scripts)/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.cache'],
  moduleNameMapper: {
    // The build of the HTTP library for Node.js; the one for phones is picked otherwise.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  setupFiles: ['<rootDir>/scripts/jest.setup.js', '<rootDir>/src/platform/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.after.js'],
  testTimeout: 60_000,
  transformIgnorePatterns: [`/node_modules/(?!(${untranspiled.join('|')}))`],
};
