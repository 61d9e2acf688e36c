const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// What a build shows: the app, or one of the two pages that stand beside it.
const pages = { app: './src/app/entry', gallery: './gallery', bare: './bench/page' }
const page = pages[process.env.PAGE ?? 'app']

const { resolveRequest } = config.resolver
config.resolver.resolveRequest = (context, name, platform) =>
  (resolveRequest ?? context.resolveRequest)(context, name === '@page' ? page : name, platform)

// A module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

// Browsers that know this hint compile a script in the background, before it runs.
const hint = '//# allFunctionsCalledOnLoad\n'
const { customSerializer } = config.serializer
config.serializer.customSerializer = async (entry, before, graph, options) => {
  const output = await customSerializer(entry, before, graph, options)
  if (graph.transformOptions.platform !== 'web') return output
  for (const file of output.artifacts ?? []) {
    if (file.type === 'js') file.source = hint + file.source
    // The hint moves everything down by one line.
    if (file.type === 'map') file.source = file.source.replace('"mappings":"', '"mappings":";')
  }
  return output
}

module.exports = config
