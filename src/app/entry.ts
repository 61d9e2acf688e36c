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
    // A fatal error can prevent every page from rendering. Then nothing else would hide the splash screen.
    splash.hide()
    const name = error instanceof Error ? error.name : 'Error'
    dialogs.alert(name, `Fatal Error : ${name} ${error}`, [{ text: 'Close' }])
    crashReporter.exception(error, { level: 'fatal' })
    return
  }
  // Tracking errors that are thrown as a text break nothing that the reader sees, so they aren't reported.
  if (typeof error === 'string' && error.includes('WithTracking')) return
  crashReporter.exception(error, { level: 'error' })
})

// Without this the system hides the splash screen at the first render, when the app is still empty. The navigators hide
// it once a page has rendered.
splash.keep()
push.start(settings.PUBLIC_ONE_SIGNAL_APP_ID)

registerRootComponent(crashReporter.wrap(App))
