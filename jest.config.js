const preset = require('jest-expo/jest-preset');

// Packages that come as modern modules and so must be compiled for the tests, besides those the preset names.
const modern = ['color', 'immer', 'react-redux', '@preeternal', 'supercluster', 'kdbush'];
const [compiled, ...others] = preset.transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo',
  testTimeout: 120_000, // a first run compiles a lot inside the tests
  roots: ['<rootDir>/src', '<rootDir>/mock-server', '<rootDir>/jest'],
  resolver: 'react-native-worklets/jest/resolver.js',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['<rootDir>/jest/setup.ts', 'react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest/patience.ts', '<rootDir>/jest/reactWarnings.ts'],
  transformIgnorePatterns: [compiled.replace('(?!(', `(?!(${modern.join('|')}|`), ...others],
};
