const unit = require('../jest.config')

const asMetro = { name: 'metro', bundler: 'metro', platform: 'android', engine: 'hermes' }
const babel = caller => ['babel-jest', { caller: { ...asMetro, ...caller } }]

module.exports = {
  ...unit,
  rootDir: '..',
  testMatch: ['<rootDir>/phone/*.test.ts'],
  globalSetup: '<rootDir>/phone/startSandbox.js',
  globalTeardown: '<rootDir>/phone/stopSandbox.js',
  setupFiles: [
    '<rootDir>/phone/problems.ts',
    '<rootDir>/phone/nativeModules.ts',
    '<rootDir>/phone/network.ts',
  ],
  // The React Compiler runs on the app's own code, as in a phone's bundle.
  transform: {
    '/node_modules/.*\\.[jt]sx?$': babel({ isNodeModule: true }),
    '\\.[jt]sx?$': babel({ supportsReactCompiler: true }),
  },
  transformIgnorePatterns: unit.transformIgnorePatterns.map(pattern =>
    pattern.replace('@sentry/react-native', '@sentry|yoga-layout'),
  ),
  // With an empty cache each worker would compile the whole app.
  maxWorkers: 1,
  verbose: true,
  // With an empty cache the first page waits until the whole app is compiled.
  testTimeout: 600_000,
  // Otherwise the app's timers would keep the process running after the tests.
  forceExit: true,
}
