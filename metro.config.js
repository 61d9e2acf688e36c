const { readFileSync } = require('node:fs')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// What a build shows: the app, or one of the pages that stand beside it.
const pages = {
  app: './src/app/entry',
  gallery: './gallery',
  bare: './bench/page',
  floor: './bench/floor',
}
const page = pages[process.env.PAGE ?? 'app']

const { resolveRequest } = config.resolver
config.resolver.resolveRequest = (context, name, platform) =>
  (resolveRequest ?? context.resolveRequest)(context, name === '@page' ? page : name, platform)

// A module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

// In development a phone requests split bundles. Each page would then open blank, fetch
// megabytes, and not open at all without the cable.
const { rewriteRequestUrl } = config.server
config.server.rewriteRequestUrl = url => {
  const address = rewriteRequestUrl(url)
  return /[?&]platform=(android|ios)\b/.test(address)
    ? address.replace(/([?&])lazy=true\b/, '$1lazy=false')
    : address
}

// Settings are written into the modules, so one that an earlier build left in the cache fits only the same.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
// So are the places of the kits' components, which their indexes name.
const kits = ['uikit', 'uikit2'].map(kit =>
  readFileSync(`${__dirname}/src/${kit}/index.ts`, 'utf8'),
)
config.cacheVersion = JSON.stringify([settings.sort(), kits])

module.exports = config
