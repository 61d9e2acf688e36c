import { Alert } from 'react-native'
import { appState } from '../appState'
import type { Dialogs } from './types'

export * from './types'

export const dialogs: Dialogs = {
  alert: (title, message, buttons, options) =>
    inForeground(() => Alert.alert(title, message, buttons, options)),
}

/**
 * While another app or a permission dialog covers this app, React Native drops dialogs on Android. Without this, a
 * reader who leaves the app during a request never sees that it has failed.
 */
function inForeground(open: () => void) {
  if (appState.current() !== 'background') return open()
  const stop = appState.onChange(state => {
    if (state !== 'active') return
    stop()
    open()
  })
}
