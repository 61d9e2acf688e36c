import { openBrowserDialog } from '../browserDialog'
import { offerTriggers, record } from '../browserTest'
import type { Dialogs } from './types'

export * from './types'

export const dialogs: Dialogs = {
  alert(title, message, buttons = [{ text: 'OK' }], options) {
    record('dialogs', 'alert', title, message)
    openBrowserDialog({
      title,
      message,
      buttons: buttons.map(({ text, onPress, style }) => ({
        text,
        onPress,
        isQuiet: style === 'cancel',
      })),
      onDismiss: options?.cancelable ? () => options.onDismiss?.() : undefined,
    })
  },
}

offerTriggers('dialogs', { alert: dialogs.alert })
