const preset = require('jest-expo/jest-preset');

// Packages that come as modern modules and so must be compiled for the tests, besides those the preset names.
const modern = ['color', 'immer', 'react-redux', '@preeternal', 'supercluster', 'kdbush'];
const [compiled, ...others] = preset.transformIgnorePatterns;

// Rooms and prices differ from day to day, so each test file begins at the same moment, on the day on which most tests'
// companies stand. To try another: `TESTS_BEGIN=2028-02-29T23:59 npx jest`. Workers inherit what is set here.
process.env.TESTS_BEGIN ??= '2026-05-04T12:00';

module.exports = {
  preset: 'jest-expo',
  testTimeout: 120_000, // a first run compiles a lot inside the tests
  workerIdleMemoryLimit: '512MB', // a worker keeps something of each file: eight grew to 15 GB
  roots: ['<rootDir>/src', '<rootDir>/mock-server', '<rootDir>/jest'],
  resolver: 'react-native-worklets/jest/resolver.js',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  fakeTimers: { now: new Date(process.env.TESTS_BEGIN).getTime() },
  setupFiles: ['<rootDir>/jest/startDate.ts', '<rootDir>/jest/setup.ts', 'react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest/patience.ts', '<rootDir>/jest/reactWarnings.ts'],
  transformIgnorePatterns: [compiled.replace('(?!(', `(?!(${modern.join('|')}|`), ...others],
};
