import { WebView, type WebViewProps } from '@/platform/webView'
import { colors, useTheme } from '@/uikit'
import { postMessage, setEditorWebView } from './postMessage'

/** Shows the page that ships with the app, and makes it the one that `postMessage` reaches. */
export function EditorPageView(props: Pick<WebViewProps, 'onMessage' | 'onError'>) {
  const { type, common } = useTheme()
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
