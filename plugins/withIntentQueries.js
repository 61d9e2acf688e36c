const { isDeepStrictEqual } = require('node:util')
const { withAndroidManifest } = require('expo/config-plugins')

const action = name => [{ $: { 'android:name': `android.intent.action.${name}` } }]

const queriedIntents = [
  { action: action('VIEW'), data: [{ $: { 'android:scheme': 'mailto' } }] },
  { action: action('VIEW_DOWNLOADS') },
]

/**
 * Since Android 11 an app can check whether a mail app or the downloads can be opened only if its manifest declares
 * these queries. Without them the check fails, and the app doesn't try to open them.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    const { manifest } = project.modResults
    const [queries = {}, ...others] = manifest.queries ?? []
    const known = queries.intent ?? []
    const missing = queriedIntents.filter(
      intent => !known.some(other => isDeepStrictEqual(other, intent)),
    )
    manifest.queries = [{ ...queries, intent: [...known, ...missing] }, ...others]
    return project
  })
