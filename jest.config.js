module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,editor,sandbox}/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // The ES modules that Metro bundles, with the changes from `patches`. Jest would take Apollo's CommonJS copy.
    '^@apollo/client$': '<rootDir>/node_modules/@apollo/client/core/index.js',
    '^@apollo/client/(.*)$': '<rootDir>/node_modules/@apollo/client/$1/index.js',
  },
  setupFiles: ['<rootDir>/src/testing/setup.ts'],
  // On a busy machine a suite's first render alone can take the usual five seconds.
  testTimeout: 20_000,
  transformIgnorePatterns: [
    'node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|@shopify/flash-list|@sentry/react-native|@apollo|rxjs|graphql|standard-navigation|immer))',
  ],
}
