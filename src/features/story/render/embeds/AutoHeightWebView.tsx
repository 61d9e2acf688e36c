import { useRef, useState } from 'react'
import { links } from '@/platform/links'
import { useOnScreenBlur } from '@/platform/useOnScreenBlur'
import { WebView, type WebViewSource } from '@/platform/webView'
import { getWindowSize } from '@/platform/window'
import { ReloadNotice } from '@/shell/ReloadNotice'
import { isFacebookVideoUrl } from '@/shell/sharedUtils'
import { Spinner, View } from '@/uikit2'
import { Cover } from './Cover'
import { getUrlDomain } from './getUrlDomain'
import { heightScript, lastHeights, parseHeight } from './heightScript'

interface Props {
  /** The URL of the embed. It identifies the embed in `lastHeights`. */
  viewId: string
  source: WebViewSource
  width?: number
  /** The height until the page has posted the height of its content. Without `autoHeight` the height never changes. */
  defaultHeight?: number
  autoHeight?: boolean
  maxHeight?: number
  heightFromBodyOnly?: boolean
  initialScale?: number
  /** Replaces `heightScript`, which posts the height of the page. */
  injectedScript?: string
  /** Links that the reader taps inside the page open outside the app. */
  isNavigateClickWithLinking?: boolean
  disableLoading?: boolean
  /** Called when the page reports that it has nothing to show. */
  onError?: () => void
}

/**
 * Embeds of these sites are reloaded when the reader leaves the screen, because they would keep playing. Embeds of
 * other sites aren't reloaded: a form would lose what the reader has typed.
 */
const sitesWithPlayer = new Set([
  'youtube.com',
  'youtu.be',
  'vimeo.com',
  'tiktok.com',
  'spotify.com',
  'soundcloud.com',
])

/** A web page inside a story, as high as its content. */
export function AutoHeightWebView(props: Props) {
  const { viewId, source, autoHeight = true, disableLoading = false, onError } = props
  const width = props.width ?? getWindowSize().width
  const [loadCount, setLoadCount] = useState(0)
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const [height, setHeight] = useState(() => {
    const lastHeight = autoHeight ? lastHeights.get(viewId) : undefined
    return lastHeight ?? props.defaultHeight ?? Math.floor((width / 16) * 9)
  })
  const isTouched = useRef(false)

  const handleMessage = (message: string) => {
    if (message === 'error-occurs') return onError?.()
    // Facebook's video player changes its height at the first touch. The story would move under the reader's finger.
    const keepsHeight = isTouched.current && isFacebookVideoUrl(viewId)
    const postedHeight = parseHeight(message)
    if (!autoHeight || keepsHeight || postedHeight === undefined) return
    lastHeights.set(viewId, postedHeight)
    setHeight(postedHeight)
  }
  const allowsNavigation = (url: string, isJustTouched: boolean) => {
    const isExternalLink = /^https?:/.test(url) && url !== viewId && isJustTouched
    if (!props.isNavigateClickWithLinking || !isExternalLink) return true
    links.openURL(url).catch(() => {})
    return false
  }
  const reload = () => {
    isTouched.current = false
    setLoadCount(loadCount + 1)
    setState('loading')
  }
  useOnScreenBlur(() => {
    if (isTouched.current && sitesWithPlayer.has(getUrlDomain(viewId))) reload()
  })

  return (
    <View
      width={width}
      // The window can become narrower.
      maxWidth="100%"
      height={height}
      borderRadius={6}
      backgroundColorScheme="primary"
    >
      {state !== 'failed' && (
        <WebView
          key={loadCount}
          source={source}
          script={props.injectedScript ?? heightScript(props)}
          scrollEnabled={false}
          allowsFullscreen
          allowsNavigation={allowsNavigation}
          onMessage={handleMessage}
          onTouchStart={() => {
            isTouched.current = true
          }}
          onLoadEnd={() => setState(current => (current === 'failed' ? current : 'loaded'))}
          onError={() => setState('failed')}
          style={{ height, backgroundColor: 'transparent' }}
        />
      )}
      {state === 'loading' && !disableLoading && (
        <Cover backgroundColor="gray40">
          <Spinner />
        </Cover>
      )}
      {state === 'failed' && (
        <Cover>
          <ReloadNotice title="Gagal memuat Embed" onRetry={reload} />
        </Cover>
      )}
    </View>
  )
}
