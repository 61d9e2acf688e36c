export interface DialogButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export interface DialogOptions {
  /** Whether a press outside the dialog or on the back button closes it. */
  cancelable?: boolean
  onDismiss?: () => void
}

export interface Dialogs {
  /** The system's own dialog. By default it has an "OK" button. */
  alert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions): void
}
