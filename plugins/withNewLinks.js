const { withMainActivity } = require('expo/config-plugins')

const start = 'class MainActivity : ReactActivity() {\n'

const takeNewLink = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`

/**
 * Android can end the app and keep its place among the recent ones. The link that brings it back comes
 * before its code runs, which then asks for the address, and would get that of its first start.
 */
module.exports = config =>
  withMainActivity(config, project => {
    const { modResults } = project
    if (modResults.contents.includes(takeNewLink)) return project
    if (!modResults.contents.includes(start)) throw new Error('MainActivity has an unknown form')
    modResults.contents = modResults.contents.replace(start, start + takeNewLink)
    return project
  })
