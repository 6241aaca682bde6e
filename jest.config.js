const preset = require('jest-expo/android/jest-preset');

const [firstIgnored, ...otherIgnored] = preset.transformIgnorePatterns;
const SCRIPT = '\\.[jt]sx?$';
const { [SCRIPT]: scripts, ...assets } = preset.transform;
const [babelJest, { caller }] = scripts;

const babel = supportsReactCompiler => [
  babelJest,
  { caller: { ...caller, supportsReactCompiler }, plugins: [require.resolve('./test/importAsRequire')] },
];

module.exports = {
  preset: 'jest-expo/android',
  // The first pattern that fits counts. As in a build, the React Compiler works on the app's own code and no other.
  transform: {
    '(/node_modules/.*|\\.test)\\.m?[jt]sx?$': babel(false),
    [SCRIPT]: babel(true),
    ...assets,
  },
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
  // A busy machine may take its time, above all with code that is loaded, and so translated, in the middle of a test.
  testTimeout: 180_000,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/native/'],
};
