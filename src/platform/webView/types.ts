import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A file that ships with the app, such as "TextEditor.bundle/editor.html". */
interface PackagedPage {
  packaged: string
  /** The page finds it behind the "#" of `document.baseURI`. */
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
  /** Reaches the page as a "message" event: on its document, and on iOS on its window. */
  postMessage(text: string): void
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source: WebViewSource
  /** Runs in the page once it has loaded. Pages talk back with `window.ReactNativeWebView.postMessage(text)`. */
  script?: string
  userAgent?: string
  /** Default true. */
  scrollEnabled?: boolean
  /** Default false: the reader has to touch a player before it sounds. */
  autoPlaysMedia?: boolean
  allowsFullscreen?: boolean
  /** iOS: whether a video plays within the page. Default true. */
  playsInline?: boolean
  onMessage?: (text: string) => void
  onLoadStart?: () => void
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void
  onLoadEnd?: () => void
  onError?: (error: Error) => void
  /** Covers a page that couldn't be loaded, in place of the system's English notice. */
  renderFailure?: () => ReactElement
  onNavigation?: (state: NavigationState) => void
  /**
   * Answers whether the page itself may go to the address; frames inside it aren't asked about. It may
   * start another app only when the reader has just touched the page.
   */
  allowsNavigation?: (url: string, isJustTouched: boolean) => boolean
  onTouchStart?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibilityLabel?: string
}

/** In the browser a foreign page gets no headers and no user agent, and doesn't tell where it goes. */
