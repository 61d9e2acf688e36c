import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A file that is packaged with the app, such as "TextEditor.bundle/editor.html". */
interface PackagedPage {
  packaged: string
  /** The page finds this text in the fragment of `document.baseURI`. */
  fragment?: string
}

export type WebViewSource =
  | PackagedPage
  | { html: string; baseUrl?: string }
  | { uri: string; headers?: Record<string, string> }

export interface NavigationState {
  url: string
  title?: string
  loading: boolean
  canGoBack: boolean
  canGoForward: boolean
}

export interface WebViewHandle {
  goBack(): void
  goForward(): void
  reload(): void
  stopLoading(): void
  runScript(script: string): void
  /** Sends a "message" event to the page: on iOS to its window, otherwise to its document. */
  postMessage(text: string): void
}

/**
 * Limits of `WebView` in a browser: a page from another site gets neither `headers` nor `userAgent`, and `onNavigation`
 * isn't called for its links.
 */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source: WebViewSource
  /** Runs in the page after it has loaded. Pages send messages with `window.ReactNativeWebView.postMessage(text)`. */
  script?: string
  userAgent?: string
  /** Default true. */
  scrollEnabled?: boolean
  /** Default false: media play only after a touch. */
  autoPlaysMedia?: boolean
  allowsFullscreen?: boolean
  /** iOS: whether videos play inside the page instead of full screen. Default true. */
  playsInline?: boolean
  onMessage?: (text: string) => void
  onLoadStart?: () => void
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void
  onLoadEnd?: () => void
  onError?: (error: Error) => void
  /** Rendered if the page can't be loaded, in place of the system's English message. */
  renderFailure?: () => ReactElement
  onNavigation?: (state: NavigationState) => void
  /**
   * Whether the page may load the URL. It isn't called for iframes. The page may open another app only if
   * `isJustTouched`.
   */
  allowsNavigation?: (url: string, isJustTouched: boolean) => boolean
  /**
   * Whether a link that asks for a new window replaces the page. By default it opens outside the app: most links in
   * embedded posts ask for one, and the reader couldn't return to the post.
   */
  opensWindowsInside?: boolean
  onTouchStart?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibilityLabel?: string
}
