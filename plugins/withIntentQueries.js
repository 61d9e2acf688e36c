const { isDeepStrictEqual } = require('node:util')
const { withAndroidManifest } = require('expo/config-plugins')

const action = name => [{ $: { 'android:name': `android.intent.action.${name}` } }]

const asked = [
  { action: action('VIEW'), data: [{ $: { 'android:scheme': 'mailto' } }] },
  { action: action('VIEW_DOWNLOADS') },
]

/**
 * From Android 11 on an app learns whether the phone can write a mail or show the downloads only if
 * its manifest asks for that. Without an answer React Native refuses to try.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    const { manifest } = project.modResults
    const [queries = {}, ...others] = manifest.queries ?? []
    const known = queries.intent ?? []
    const missing = asked.filter(intent => !known.some(other => isDeepStrictEqual(other, intent)))
    manifest.queries = [{ ...queries, intent: [...known, ...missing] }, ...others]
    return project
  })
