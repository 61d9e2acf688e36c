const { withMainActivity } = require('expo/config-plugins')

const start = 'class MainActivity : ReactActivity() {\n'

const overrideOnNewIntent = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`

/**
 * Android can end the app's process and keep its activity in the list of recent apps. If a link then restarts the
 * app, `onNewIntent` is called before the JavaScript runs. Without `setIntent`, `getInitialURL` would return the link
 * of the first start.
 */
module.exports = config =>
  withMainActivity(config, project => {
    const { modResults } = project
    if (modResults.contents.includes(overrideOnNewIntent)) return project
    if (!modResults.contents.includes(start))
      throw new Error('MainActivity.kt has no known class declaration')
    modResults.contents = modResults.contents.replace(start, start + overrideOnNewIntent)
    return project
  })
