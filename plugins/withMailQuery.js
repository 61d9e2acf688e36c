const { withAndroidManifest } = require('expo/config-plugins')

/** From Android 11 on an app learns whether a mail can be written only if its manifest asks for that. */
module.exports = function withMailQuery(config) {
  return withAndroidManifest(config, project => {
    const { manifest } = project.modResults
    const intent = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'mailto' } }],
    }
    const [queries = {}, ...others] = manifest.queries ?? []
    const known = (queries.intent ?? []).filter(
      ({ data }) => data?.[0].$['android:scheme'] !== 'mailto',
    )
    manifest.queries = [{ ...queries, intent: [...known, intent] }, ...others]
    return project
  })
}
