const preset = require('jest-expo/android/jest-preset');

// Packages that ship modern JavaScript, which has to be translated for the tests.
const modern = [
  'react-native',
  '@react-native',
  '@react-native-community',
  'expo',
  '@expo',
  '@react-navigation',
  'standard-navigation',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
];

const [source, [translator, options]] = Object.entries(preset.transform).find(
  ([, { 0: name }]) => name === 'babel-jest',
);
const plugins = ['@babel/plugin-transform-dynamic-import'];

/** @type {import('jest').Config} */
module.exports = {
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: ['react-native-gesture-handler/jestSetup.js'],
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
      transform: { [source]: [translator, { ...options, plugins }] },
      transformIgnorePatterns: [
        `/node_modules/(?!(${modern.join('|')}))`,
        '/node_modules/react-native-reanimated/plugin/',
      ],
    },
    {
      displayName: 'service',
      testEnvironment: 'node',
      roots: ['<rootDir>/service'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
