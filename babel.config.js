module.exports = api => {
  api.cache(true)
  // Expo carries its preset among its own packages, where Babel doesn't look by itself.
  return {
    presets: [require.resolve('babel-preset-expo', { paths: [require.resolve('expo')] })],
  }
}
