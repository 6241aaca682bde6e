const preset = require('jest-expo/android/jest-preset');

const [firstIgnored, ...otherIgnored] = preset.transformIgnorePatterns;
const transform = { ...preset.transform };
const script = Object.keys(transform).find(
  pattern => Array.isArray(transform[pattern]) && transform[pattern][0].includes('babel-jest'),
);
const [babelJest, babel] = transform[script];
transform[script] = [babelJest, { ...babel, plugins: [require.resolve('./test/importAsRequire')] }];
transform['\\.mjs$'] = transform[script];

module.exports = {
  preset: 'jest-expo/android',
  transform,
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['<rootDir>/test/mocks.js'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.js'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#test/(.*)$': '<rootDir>/test/$1',
    '^react-freeze$': '<rootDir>/platform/navigation/Freeze',
    '^auction-app-module$': '<rootDir>/auction-app-module/src',
    '^@sellvane/platform/(.*)$': '<rootDir>/platform/$1',
  },
  transformIgnorePatterns: [
    firstIgnored.replace('(?!(', '(?!(@shopify|d3-|internmap|firebase|@firebase|immer|react-redux|@reduxjs|'),
    ...otherIgnored,
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/ios', '<rootDir>/.cache'],
  // A busy machine may take its time.
  testTimeout: 20_000,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/native/'],
};
