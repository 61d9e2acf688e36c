import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Keyboard } from 'react-native'
import { appState } from '@/platform/appState'
import { WebView, type WebViewProps } from '@/platform/webView'
import { colors, useTheme } from '@/uikit'
import { postMessage, setEditorWebView } from './postMessage'

/** The web view with the editor page that is bundled with the app. `postMessage` sends to it. */
export function EditorPageView(props: Pick<WebViewProps, 'onMessage' | 'onError'>) {
  const { type, common } = useTheme()
  useKeyboardAfterDialog()
  return (
    <WebView
      {...props}
      ref={setEditorWebView}
      source={{ packaged: 'TextEditor.bundle/editor.html', fragment: type }}
      testID="editor-page"
      accessibilityLabel="Tulisan"
      style={{ flex: 1, backgroundColor: colors[common.background.primary] }}
      onTouchStart={() => postMessage({ type: 'focus_editor' })}
    />
  )
}

/**
 * When a dialog opens, Android closes the keyboard. It doesn't open it again after the dialog, and neither does the page:
 * its text has kept the focus all the time. The writer would have to tap the text after each change of a link or heading.
 */
function useKeyboardAfterDialog() {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    let wasOpen = false
    const unsubscribers = [
      appState.onBlur(() => {
        wasOpen = Keyboard.isVisible()
      }),
      appState.onFocus(() => {
        if (wasOpen) postMessage({ type: 'open_keyboard' })
      }),
    ]
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe()
    }
  }, [isFocused])
}
