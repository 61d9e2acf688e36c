import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { encodeComponent } from '@/core/encodeComponent'
import { getWebsiteOnlyPath, isOwnSite, resolveAddress, toAppPath } from '@/core/resolveAddress'
import { NotFoundView } from '@/navigation/NotFoundView'
import { RouteActions } from '@/navigation/routes'
import { useOpenPath } from '@/navigation/useOpenPath'
import { device } from '@/platform/device'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { type NavigationState, WebView, type WebViewHandle } from '@/platform/webView'
import { settings } from '@/settings'
import type { ReleaseStage } from '@/settings/readSettings'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { type BrowserScreenProps, getScreenURL } from './BrowserScreenProps'
import { FailedPage } from './FailedPage'
import { ProgressLine } from './ProgressLine'
import { useBackInPage } from './useBackInPage'
import { useLoadProgress } from './useLoadProgress'

/** A page that exists only on the platform's website, with the reader signed in. */
export default function InternalWebViewPage({ route, navigation }: BrowserScreenProps) {
  const address = getScreenURL(route)
  const url = withSource(address)
  const [accessToken, setAccessToken] = useState<string>()
  const tracker = useTrackerConsumer()
  useEffect(() => {
    // The app may have been in the background for hours. With an expired token the site would treat the reader as a
    // guest.
    AuthHelper.getFreshAccessToken(tracker).then(setAccessToken)
  }, [tracker])
  // The URL can come from any link. Schemes other than http and https could run scripts or read the phone's files.
  if (!/^https?:\/\//i.test(url)) return <NotFoundView />
  const openInExternalBrowser = (foreign: string) => {
    const query = `url=${encodeComponent(foreign)}`
    navigation.dispatch(RouteActions.replace('ExternalBrowser', { query }))
  }
  if (!isOwnSite(url)) return <ExternalPage onOpen={() => openInExternalBrowser(address)} />
  // Rendering the page before the token is known would load it twice.
  if (accessToken === undefined) return null
  return (
    <OwnSitePage
      key={url}
      url={url}
      accessToken={accessToken}
      navigation={navigation}
      onRedirect={openInExternalBrowser}
    />
  )
}

/**
 * Opens a page of another site in the `ExternalBrowser` screen, which shows the page's domain. In `OwnSitePage` it
 * would look like a page of the platform, and could ask for the reader's password.
 */
function ExternalPage({ onOpen }: { onOpen: () => void }) {
  const open = useEffectEvent(onOpen)
  useEffect(() => open(), [])
  return null
}

interface OwnSitePageProps extends Pick<BrowserScreenProps, 'navigation'> {
  url: string
  accessToken: string
  /** Called when the URL redirects to another site. */
  onRedirect: (address: string) => void
}

function OwnSitePage({ url, accessToken, navigation, onRedirect }: OwnSitePageProps) {
  const openPath = useOpenPath()
  const webView = useRef<WebViewHandle>(null)
  const { updateHistory } = useBackInPage(webView, navigation)
  const lastAddress = useRef('')
  const hasLoaded = useRef(false)
  const [progress, reportProgress] = useLoadProgress()
  const isIos = device.systemName === 'ios'

  const onLoadPage = (address: string) => {
    const previous = lastAddress.current
    lastAddress.current = address
    // The WebView may report the end of loading twice for a page. A second `goBack` would leave the previous page, too.
    if (address === previous) return
    const path = getOwnPath(address)
    if (path && path !== getOwnPath(previous) && isNativePath(path)) openPath(path)
    if (address.includes('about:blank')) webView.current?.goForward()
    else if (path && isOwnSite(address) && getWebsiteOnlyPath(path)) return
    else if (isIos) webView.current?.stopLoading()
    else webView.current?.goBack()
  }
  /** Returns false for a link to another site, and opens the link in a new screen that shows the site's domain. */
  const allowsNavigation = (address: string, isJustTouched: boolean) => {
    if (!/^https?:/i.test(address) || isOwnSite(address)) return true
    const path = toAppPath(address)
    // The first page redirected before it had loaded. Replace this screen, or going back would lead to an empty one.
    if (!hasLoaded.current && !isJustTouched) onRedirect(address)
    else if (path) openPath(path)
    return false
  }
  const onNavigation = (state: NavigationState) => {
    updateHistory(state)
    // iOS can stop a page that has begun to load (`stopLoading`). Android goes back once it has loaded.
    if (state.loading === isIos) onLoadPage(state.url)
  }

  return (
    <KeyboardAvoidingPage>
      <ProgressLine progress={progress} edge="top" />
      <WebView
        ref={webView}
        source={{ uri: url, headers: getHeaders(url, accessToken) }}
        allowsFullscreen
        opensWindowsInside
        onLoadProgress={reportProgress}
        onLoadEnd={() => {
          hasLoaded.current = true
        }}
        renderFailure={() => <FailedPage onRetry={() => webView.current?.reload()} />}
        allowsNavigation={allowsNavigation}
        onNavigation={onNavigation}
        style={{ flex: 1 }}
      />
    </KeyboardAvoidingPage>
  )
}

/** Adds `lrvsource=app`, by which the site recognises the app, unless the URL already ends with `?lrvsource=app`. */
export function withSource(url: string) {
  if (!url) return ''
  const [address, ...fragment] = url.replace(/(\?lrvsource=app)+$/, '').split('#')
  const separator = address.includes('?') ? '&' : '?'
  return [`${address}${separator}lrvsource=app`, ...fragment].join('#')
}

/** Only the platform's site gets the reader's token, and in public builds only over https. */
export function getHeaders(
  url: string,
  accessToken: string,
  stage: ReleaseStage = settings.RELEASE_STAGE,
) {
  const isPublic = stage === 'production' || stage === 'preview'
  if (!accessToken || !isOwnSite(url) || (isPublic && !url.startsWith('https://'))) return undefined
  return { Authorization: `Bearer ${accessToken}` }
}

const getOwnPath = (address: string) => resolveAddress(address).path?.split('?')[0]

/** Whether a path of the site may have a native screen. */
export function isNativePath(path: string) {
  const segments = path.split('/').filter(Boolean)
  if (segments.length < 1 || segments.length > 3 || getWebsiteOnlyPath(path)) return false
  try {
    decodeURIComponent(path)
    return true
  } catch {
    // The path has a malformed escape, for example a single "%", so it can't belong to a screen.
    return false
  }
}
