module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,editor,sandbox,scripts}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['<rootDir>/src/testing/setup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|@shopify/flash-list|@sentry/react-native|@apollo|rxjs|graphql|standard-navigation|immer))',
  ],
}
