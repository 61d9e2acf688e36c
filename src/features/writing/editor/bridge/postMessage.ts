import type { MessageToPage } from './messages'

export interface EditorWebView {
  postMessage(text: string): void
}

let currentWebView: EditorWebView | null = null

/** Sets the web view that `postMessage` sends to. Returns the cleanup function. */
export function setEditorWebView(webView: EditorWebView | null) {
  currentWebView = webView
  return () => {
    // The next editor can mount before this one unmounts. Then `currentWebView` is already the next editor's.
    if (currentWebView === webView) currentWebView = null
  }
}

/** Without a page the message is dropped. Once a page has loaded, it requests its state with `editor_mounted`. */
export const postMessage = (message: MessageToPage) =>
  currentWebView?.postMessage(JSON.stringify(message))
