import { backButton } from './backButton'

interface BrowserDialogButton {
  text: string
  isSecondary?: boolean
  onPress?: () => void
}

interface BrowserDialog {
  title?: string
  message?: string
  /** Rendered between the message and the buttons. */
  content?: HTMLElement
  buttons: BrowserDialogButton[]
  /**
   * Called when the dialog is closed by a press outside, Escape or the browser's back button. Without `onDismiss` only
   * the dialog's buttons close it.
   */
  onDismiss?: () => void
}

/** Opens a dialog over everything else. The browser keeps the focus inside the dialog until it closes. */
export function openBrowserDialog({ title, message, content, ...rest }: BrowserDialog) {
  const { buttons, onDismiss } = rest
  const dialog = document.createElement('dialog')
  dialog.className = 'lorvanta-dialog'
  dialog.setAttribute('role', 'alertdialog')
  if (title) dialog.append(createTextElement('h2', title))
  if (message) dialog.append(createTextElement('p', message))
  if (title || message) dialog.setAttribute('aria-label', title || message || '')
  if (content) dialog.append(content)

  const row = document.createElement('div')
  for (const button of buttons) {
    const element = createTextElement('button', button.text)
    if (button.isSecondary) element.className = 'quiet'
    element.addEventListener('click', () => finish(button.onPress))
    row.append(element)
  }
  dialog.append(row)

  let isFinished = false
  const finish = (then?: () => void) => {
    isFinished = true
    stopBackListener()
    dialog.close()
    dialog.remove()
    then?.()
  }
  const stopBackListener = backButton.onBrowserBack(() => onDismiss && finish(onDismiss))
  // Escape also acts as the phone's back button, which must not act on the page behind the dialog.
  dialog.addEventListener('keydown', event => event.stopPropagation())
  // The browser closes a dialog at the second Escape even if `cancel` is prevented. So this opens it again.
  dialog.addEventListener('close', () => !isFinished && dialog.showModal())
  dialog.addEventListener('cancel', event => {
    event.preventDefault()
    if (onDismiss) finish(onDismiss)
  })
  dialog.addEventListener('click', event => {
    if (onDismiss && event.target === dialog && isOutside(dialog, event)) finish(onDismiss)
  })

  addStyles()
  document.body.append(dialog)
  dialog.showModal()
}

function isOutside(dialog: HTMLElement, { clientX, clientY }: MouseEvent) {
  const { left, right, top, bottom } = dialog.getBoundingClientRect()
  return clientX < left || clientX > right || clientY < top || clientY > bottom
}

function createTextElement<Tag extends 'h2' | 'p' | 'button'>(tag: Tag, text: string) {
  const element = document.createElement(tag)
  element.textContent = text
  return element
}

function addStyles() {
  if (document.getElementById('lorvanta-dialog-style')) return
  const style = document.createElement('style')
  style.id = 'lorvanta-dialog-style'
  style.textContent = `
    .lorvanta-dialog {
      box-sizing: border-box; width: min(320px, calc(100vw - 48px)); padding: 24px 24px 12px;
      border: 0; border-radius: 12px; background: #fff; color: #212121;
      font: 15px/1.45 'Open Sans', sans-serif; box-shadow: 0 8px 32px rgba(0, 0, 0, 0.3);
    }
    .lorvanta-dialog::backdrop { background: rgba(0, 0, 0, 0.5); }
    .lorvanta-dialog h2 { margin: 0 0 8px; font-size: 18px; line-height: 1.35; }
    .lorvanta-dialog p { margin: 0 0 8px; white-space: pre-line; overflow-wrap: anywhere; }
    .lorvanta-dialog input { box-sizing: border-box; width: 100%; padding: 10px; font: inherit; }
    .lorvanta-dialog > div {
      display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin-top: 12px;
    }
    .lorvanta-dialog button {
      min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
      color: #00707a; font: inherit; font-weight: 700; cursor: pointer;
    }
    .lorvanta-dialog button.quiet { font-weight: 400; }
    .lorvanta-dialog button:focus-visible { outline: 2px solid currentColor; }
    [data-scheme='dark'] .lorvanta-dialog { background: #2b2b2b; color: #f5f5f5; }
    [data-scheme='dark'] .lorvanta-dialog button { color: #5fd0da; }
    [data-scheme='dark'] .lorvanta-dialog input { color-scheme: dark; }
  `
  document.head.append(style)
}
