export interface DialogButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export interface DialogOptions {
  /** A press beside the dialog or on the back button closes it. */
  cancelable?: boolean
  onDismiss?: () => void
}

export interface Dialogs {
  /** The system's own dialog. Without buttons it gets one, "OK". */
  alert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions): void
}
