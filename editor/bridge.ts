import type { MessageToApp, MessageToPage } from '@/features/writing/editor/bridge/messages'

declare const ReactNativeWebView: { postMessage(text: string): void }

export const tellApp = (message: MessageToApp) =>
  ReactNativeWebView.postMessage(JSON.stringify(message))

export function onAppMessage(listener: (message: MessageToPage) => void) {
  const hear = (event: Event) => {
    // The web view makes up its events. One with a source was sent by some other window.
    if (event instanceof MessageEvent && event.source === null) listener(JSON.parse(event.data))
  }
  // Android tells the document, iOS the window.
  document.addEventListener('message', hear)
  window.addEventListener('message', hear)
}
