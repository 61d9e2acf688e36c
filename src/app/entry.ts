import { registerRootComponent } from 'expo'
import App from '@/app/App'
import { crashReporter } from '@/platform/crashReporter'
import { dialogs } from '@/platform/dialogs'
import { push } from '@/platform/push'
import { splash } from '@/platform/splash'
import { settings } from '@/settings'

if (!__DEV__) crashReporter.start({ environment: settings.RELEASE_STAGE, sampleRate: 0.5 })
crashReporter.setTag('react-native', true)

crashReporter.onScriptError((error, isFatal) => {
  if (!error) return
  if (isFatal) {
    // No page may come any more.
    splash.hide()
    const name = error instanceof Error ? error.name : 'Error'
    dialogs.alert(name, `Fatal Error : ${name} ${error}`, [{ text: 'Close' }])
    crashReporter.exception(error, { level: 'fatal' })
    return
  }
  // A tracked component that the reader left before its event was ready says so; nothing is wrong.
  if (typeof error === 'string' && error.includes('WithTracking')) return
  crashReporter.exception(error, { level: 'error' })
})

// The phone would take its start picture away with the first empty view. The navigators do it.
splash.keep()
push.start(settings.PUBLIC_ONE_SIGNAL_APP_ID)

registerRootComponent(crashReporter.wrap(App))
