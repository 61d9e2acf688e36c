module.exports = api => {
  const isTest = api.env('test')
  // Expo carries its preset among its own packages, where Babel doesn't look by itself.
  return {
    presets: [require.resolve('babel-preset-expo', { paths: [require.resolve('expo')] })],
    plugins: isTest ? [importAsRequire] : [],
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
