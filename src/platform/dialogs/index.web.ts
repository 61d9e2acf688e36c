import { openBrowserDialog } from '../browserDialog'
import { addTestTriggers, recordCall } from '../browserTest'
import type { Dialogs } from './types'

export * from './types'

export const dialogs: Dialogs = {
  alert(title, message, buttons = [{ text: 'OK' }], options) {
    recordCall('dialogs', 'alert', title, message)
    openBrowserDialog({
      title,
      message,
      buttons: buttons.map(({ text, onPress, style }) => ({
        text,
        onPress,
        isSecondary: style === 'cancel',
      })),
      onDismiss: options?.cancelable ? () => options.onDismiss?.() : undefined,
    })
  },
}

addTestTriggers('dialogs', { alert: dialogs.alert })
