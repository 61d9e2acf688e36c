import { ActivityIndicator } from 'react-native'
import { links } from '@/platform/links'
import { WebView } from '@/platform/webView'
import { RetryButton } from '@/shell/RetryButton'
import { colors, Text, useTheme, View } from '@/uikit'

interface Props {
  /** HTML. */
  document?: string | null
  loading: boolean
  injectedJavascript?: string
  onRetry: () => void
}

/** Renders an HTML document from the server in the theme's colours. The view fills its parent. */
export function DocumentRenderer({ document, loading, injectedJavascript = '', onRetry }: Props) {
  const textColor = colors[useTheme().common.component.text]
  if (loading || !document) {
    return (
      <View flex={1} flexAlignItems="center" flexJustifyContent="center">
        {loading ? (
          <ActivityIndicator size="large" color={textColor} />
        ) : (
          <>
            <View marginBottom={16}>
              <Text>Failed to show document</Text>
            </View>
            <RetryButton onRetry={onRetry} />
          </>
        )}
      </View>
    )
  }
  const script = styleScript(textColor) + injectedJavascript
  return (
    <WebView
      // Remounts for another script, because a phone's web view runs it only when the page loads.
      key={script}
      testID="document"
      style={{ flex: 1, backgroundColor: 'transparent' }}
      source={{ html: inColor(document, textColor) }}
      script={script}
      allowsNavigation={openMailLinksOutside}
      opensWindowsInside
    />
  )
}

const inColor = (html: string, color: string) =>
  html
    .replaceAll('&nbsp;', ' ')
    .replaceAll('fill="black"', `fill="${color}"`)
    .replaceAll('border-bottom:1px solid #000', `border-bottom:1px solid ${color}`)

function styleScript(color: string) {
  const colorStyle = `color:${color} !important;background-color:transparent !important`
  const rules = [
    `html{padding:0px !important;${colorStyle}}`,
    `body{font-family:Arial,sans-serif;margin:0 !important;padding:32px 0 0 !important;text-align:left !important;${colorStyle}}`,
    `a{color:${colors.cyanDark}}`,
  ]
  // Without this meta tag a phone renders the document as wide as a desktop's window.
  const viewport = '<meta name="viewport" content="width=device-width, initial-scale=1">'
  return `document.head.insertAdjacentHTML('beforeend', '${viewport}<style>${rules.join('')}</style>');`
}

function openMailLinksOutside(url: string) {
  if (!url.startsWith('mailto')) return true
  links.openURL(url).catch(() => {})
  return false
}
