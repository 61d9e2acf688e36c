module.exports = api => {
  const isTest = api.env('test')
  const isWeb = api.caller(caller => caller?.platform === 'web')
  // Expo carries its preset among its own packages, where Babel doesn't look by itself.
  return {
    presets: [
      [
        require.resolve('babel-preset-expo', { paths: [require.resolve('expo')] }),
        { web: { worklets: false, reanimated: false } },
      ],
    ],
    plugins: [
      isTest ? importAsRequire : './scripts/importFromDefinition.js',
      // A phone gets the texts of its animations too, to run them beside the script. A browser has no use for them.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  }
}

/** Tests run as CommonJS, which has no import(). */
function importAsRequire({ template }) {
  const build = template.expression('Promise.resolve().then(() => require(SOURCE))')
  return {
    visitor: {
      CallExpression(path) {
        const { callee, arguments: sources } = path.node
        if (callee.type === 'Import') path.replaceWith(build({ SOURCE: sources[0] }))
      },
    },
  }
}
