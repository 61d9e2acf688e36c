/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Lorvanta',
  slug: 'lorvanta',
  scheme: 'lorvanta',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.lorvanta.app' },
  ios: { bundleIdentifier: 'com.lorvanta.app' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
}
