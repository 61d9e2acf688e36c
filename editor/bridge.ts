import type { MessageToApp, MessageToPage } from '@/features/writing/editor/bridge/messages'

declare const ReactNativeWebView: { postMessage(text: string): void }

export const sendToApp = (message: MessageToApp) =>
  ReactNativeWebView.postMessage(JSON.stringify(message))

export function onAppMessage(listener: (message: MessageToPage) => void) {
  const handleEvent = (event: Event) => {
    // The web view creates these events itself, without a `source`. One with a source comes from another window.
    if (event instanceof MessageEvent && event.source === null) listener(JSON.parse(event.data))
  }
  // Android dispatches the event on the document, iOS on the window.
  document.addEventListener('message', handleEvent)
  window.addEventListener('message', handleEvent)
}
