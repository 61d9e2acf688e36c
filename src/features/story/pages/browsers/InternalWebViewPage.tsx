import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { encodeComponent } from '@/core/encodeComponent'
import { getPageOfSite, isOwnSite, resolveAddress, toAppPath } from '@/core/resolveAddress'
import { NotFoundView } from '@/navigation/NotFoundView'
import { RouteActions } from '@/navigation/routes'
import { useOpenPath } from '@/navigation/useOpenPath'
import { device } from '@/platform/device'
import { type NavigationState, WebView, type WebViewHandle } from '@/platform/webView'
import { settings } from '@/settings'
import type { ReleaseStage } from '@/settings/readSettings'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { View } from '@/uikit'
import { type BrowserScreenProps, getScreenAddress } from './BrowserScreenProps'
import { FailedPage } from './FailedPage'
import { ProgressLine } from './ProgressLine'
import { useLoadProgress } from './useLoadProgress'

/** A page that exists only on the own web site, signed in as the reader. */
export default function InternalWebViewPage({ route, navigation }: BrowserScreenProps) {
  const address = getScreenAddress(route)
  const url = withSource(address)
  const [accessToken, setAccessToken] = useState<string>()
  const tracker = useTrackerConsumer()
  useEffect(() => {
    // A link can open the page after hours, and to the site a reader whose token has run out is a guest.
    AuthHelper.getFreshAccessToken(tracker).then(setAccessToken)
  }, [tracker])
  // Any link can bring the address, and other schemes run scripts or read the phone's files.
  if (!/^https?:\/\//i.test(url)) return <NotFoundView />
  const showForeign = (foreign: string) => {
    const query = `url=${encodeComponent(foreign)}`
    navigation.dispatch(RouteActions.replace('ExternalBrowser', { query }))
  }
  if (!isOwnSite(url)) return <ForeignPage onOpen={() => showForeign(address)} />
  // Without waiting for the stored token the page would be loaded twice.
  if (accessToken === undefined) return null
  return <OwnPage key={url} url={url} accessToken={accessToken} onRedirect={showForeign} />
}

/**
 * Under the site's own name a foreign page could ask for the reader's password, so it moves to where
 * its address shows.
 */
function ForeignPage({ onOpen }: { onOpen: () => void }) {
  const open = useEffectEvent(onOpen)
  useEffect(() => open(), [])
  return null
}

interface OwnPageProps {
  url: string
  accessToken: string
  /** The address only led on to another site. */
  onRedirect: (address: string) => void
}

function OwnPage({ url, accessToken, onRedirect }: OwnPageProps) {
  const openPath = useOpenPath()
  const view = useRef<WebViewHandle>(null)
  const lastAddress = useRef('')
  const hasLoaded = useRef(false)
  const [progress, reportProgress] = useLoadProgress()
  const isIos = device.systemName === 'ios'

  const onLoadPage = (address: string) => {
    const previous = lastAddress.current
    lastAddress.current = address
    // A page may report its end more than once; leaving it twice would also leave the one before.
    if (address === previous) return
    const path = getOwnPath(address)
    if (path && path !== getOwnPath(previous) && isNativePath(path)) openPath(path)
    if (address.includes('about:blank')) view.current?.goForward()
    else if (path && isOwnSite(address) && getPageOfSite(path)) return
    else if (isIos) view.current?.stopLoading()
    else view.current?.goBack()
  }
  /** What a foreign link opens stands above this page, under its own address. */
  const allowsNavigation = (address: string, isJustTouched: boolean) => {
    if (!/^https?:/i.test(address) || isOwnSite(address)) return true
    const path = toAppPath(address)
    // Above a page that never came the reader would return to an empty one.
    if (!hasLoaded.current && !isJustTouched) onRedirect(address)
    else if (path) openPath(path)
    return false
  }
  const onNavigation = ({ url: address, loading }: NavigationState) => {
    // Only one of the two systems can still stop a page that has begun to load.
    if (loading === isIos) onLoadPage(address)
  }

  return (
    <View flex={1}>
      <ProgressLine progress={progress} edge="top" />
      <WebView
        ref={view}
        source={{ uri: url, headers: getHeaders(url, accessToken) }}
        allowsFullscreen
        onLoadProgress={reportProgress}
        onLoadEnd={() => {
          hasLoaded.current = true
        }}
        renderFailure={() => <FailedPage onRetry={() => view.current?.reload()} />}
        allowsNavigation={allowsNavigation}
        onNavigation={onNavigation}
        style={{ flex: 1 }}
      />
    </View>
  )
}

/** Tells the site that the app is asking, however often the callers have said so already. */
export function withSource(url: string) {
  if (!url) return ''
  const [address, ...fragment] = url.replace(/(\?lrvsource=app)+$/, '').split('#')
  const mark = address.includes('?') ? '&' : '?'
  return [`${address}${mark}lrvsource=app`, ...fragment].join('#')
}

/** Only the own site may know the reader's token, and outside test builds nobody on the way there. */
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

/** Whether the app may have a screen of its own for a path of the site. */
export function isNativePath(path: string) {
  const segments = path.split('/').filter(Boolean)
  if (segments.length < 1 || segments.length > 3 || getPageOfSite(path)) return false
  try {
    decodeURIComponent(path)
    return true
  } catch {
    // A stray "%": no screen has such a path.
    return false
  }
}
