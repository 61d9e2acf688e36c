import { useImperativeHandle, useRef, useState } from 'react'
import { WebView as SystemWebView } from 'react-native-webview'
import { appState } from '../appState'
import { device } from '../device'
import { links } from '../links'
import type { NavigationState, WebViewProps } from './types'

export * from './types'

const pageAddress = /^(https?|file|about|data|blob):/i

/** A page of the web that ends its process sooner, before the reader's eyes, would do so for ever. */
const SHORTEST_LIFE = 10_000

/** As long as in a browser: a page may first have to ask its server where a touched link leads. */
const TOUCH_COUNTS_FOR = 5000

export function WebView(props: WebViewProps) {
  const { ref, script = '', allowsNavigation, onNavigation } = props
  const view = useRef<SystemWebView>(null)
  const touchedAt = useRef(Number.NEGATIVE_INFINITY)
  // The system ends the process of every page when memory is short, as behind the camera. Android's
  // views are of no use after that, so each makes way for a new one, which loads its source again.
  const [life, setLife] = useState(() => ({ number: 0, begunAt: Date.now() }))
  const revive = () => {
    const isYoung = Date.now() - life.begunAt < SHORTEST_LIFE && appState.current() === 'active'
    if (isYoung && !('packaged' in props.source)) return
    setLife({ number: life.number + 1, begunAt: Date.now() })
  }
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    runScript: text => view.current?.injectJavaScript(`${text};\ntrue;`),
    postMessage: text => view.current?.postMessage(text),
  }))
  return (
    <SystemWebView
      key={life.number}
      ref={view}
      onRenderProcessGone={revive}
      onContentProcessDidTerminate={revive}
      style={props.style}
      testID={props.testID}
      accessibilityLabel={props.accessibilityLabel}
      userAgent={props.userAgent}
      scrollEnabled={props.scrollEnabled}
      // With it Android's web view keeps every touch from the list around it.
      nestedScrollEnabled={props.scrollEnabled ?? true}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback={props.playsInline ?? true}
      mediaPlaybackRequiresUserAction={!props.autoPlaysMedia}
      allowsFullscreenVideo={props.allowsFullscreen}
      {...sourceProps(props)}
      // Without a last value that can be copied, iOS reports a failed script.
      injectedJavaScript={`${script};\ntrue;`}
      onMessage={({ nativeEvent }) => props.onMessage?.(nativeEvent.data)}
      onLoadStart={props.onLoadStart}
      onLoadProgress={({ nativeEvent }) => props.onLoadProgress?.(nativeEvent.progress)}
      onLoadEnd={props.onLoadEnd}
      renderError={props.renderFailure}
      onError={({ nativeEvent }) => props.onError?.(new Error(nativeEvent.description))}
      onNavigationStateChange={onNavigation && (state => onNavigation(navigationOf(state)))}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const isJustTouched = Date.now() - touchedAt.current < TOUCH_COUNTS_FOR
        if (isTopFrame !== false && allowsNavigation?.(url, isJustTouched) === false) return false
        if (pageAddress.test(url)) return true
        // For mail, a phone number or another app: here it would only lead to an error. No page may
        // start one by itself.
        if (isJustTouched) links.openURL(url).catch(() => {})
        return false
      }}
      onTouchStart={() => {
        touchedAt.current = Date.now()
        props.onTouchStart?.()
      }}
    />
  )
}

function sourceProps({ source }: WebViewProps) {
  if ('html' in source) return { source }
  if ('uri' in source) return { source: { ...source, uri: unambiguous(source.uri) } }
  const { packaged, fragment = '' } = source
  const isAndroid = device.systemName === 'android'
  // iOS takes the address for the name of a file, with the "#" and all behind it.
  const setFragment = isAndroid ? undefined : `location.hash = ${JSON.stringify(fragment)};true;`
  return {
    source: { uri: isAndroid ? `file:///android_asset/${packaged}#${fragment}` : packaged },
    injectedJavaScriptBeforeContentLoaded: setFragment,
    allowFileAccess: true,
    bounces: false,
    // The app's own buttons give the focus back to the page.
    keyboardDisplayRequiresUserAction: false,
  }
}

/**
 * iOS reads another host than everybody else from "https://a.id\@b.id", and headers meant for one
 * would reach the other.
 */
const unambiguous = (address: string) => (URL.canParse(address) ? new URL(address).href : address)

function navigationOf(state: NavigationState): NavigationState {
  const { url, title, loading, canGoBack, canGoForward } = state
  return { url, title, loading, canGoBack, canGoForward }
}
