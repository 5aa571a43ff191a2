const SCRIPTS = '\\.[jt]sx?$';
const [transformer, babel] = require('jest-expo/jest-preset').transform[SCRIPTS];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/scripts/jestSetup.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testTimeout: 30_000,
  testMatch: ['<rootDir>/{src,services,scripts,bench}/**/*.test.{ts,tsx}'],
  transform: { [SCRIPTS]: [transformer, { ...babel, plugins: ['./scripts/importAsRequire'] }] },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|react-redux|@reduxjs|immer|@native-html|use-deep-compare|stringify-entities|character-entities|standard-navigation))',
  ],
};
