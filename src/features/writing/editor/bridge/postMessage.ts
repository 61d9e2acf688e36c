import type { MessageToPage } from './messages'

export interface EditorWebView {
  postMessage(text: string): void
}

let current: EditorWebView | null = null

/** Makes a web view the one that messages go to. Gives what takes it out again. */
export function setEditorWebView(webView: EditorWebView | null) {
  current = webView
  return () => {
    // An editor that is closing may have been followed by the next one already.
    if (current === webView) current = null
  }
}

/** Without a page the message is dropped. A page that has loaded asks for its state by itself. */
export const postMessage = (message: MessageToPage) => current?.postMessage(JSON.stringify(message))
