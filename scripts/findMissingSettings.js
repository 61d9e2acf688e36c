const { join } = require('node:path')
const { buildSync } = require('esbuild')

/**
 * The environment variables that this build lacks. Without them the app would use the sandbox, which no phone of a
 * reader can reach, and show test ads. Throws if a variable has an invalid value.
 */
module.exports = function findMissingSettings() {
  const { outputFiles } = buildSync({
    entryPoints: [join(__dirname, '../src/settings/index.ts')],
    bundle: true,
    format: 'cjs',
    write: false,
  })
  const module = { exports: {} }
  new Function('module', outputFiles[0].text)(module)
  const missing = Object.entries(module.exports.settings)
    .filter(([, value]) => /localhost|sandbox/.test(value))
    .map(([key]) => `EXPO_PUBLIC_${key.replace(/^PUBLIC_/, '')}`)
  if (!process.env.EXPO_PUBLIC_RELEASE_STAGE)
    missing.unshift('EXPO_PUBLIC_RELEASE_STAGE=production')
  return missing
}
