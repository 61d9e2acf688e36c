import { WebView, type WebViewProps } from '@/platform/webView'
import { colors, useTheme } from '@/uikit'
import { postMessage, setEditorWebView } from './postMessage'

/** The web view with the editor page that is bundled with the app. `postMessage` sends to it. */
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
