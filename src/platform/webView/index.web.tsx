import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { pageForFrame, readFrameMessage } from './pageScripts'
import type { WebViewProps, WebViewSource } from './types'
import { usePackagedPage } from './usePackagedPage'

export * from './types'

export function WebView(props: WebViewProps) {
  const source = usePackagedPage(props.source, props.onError)
  return source ? <Frame {...props} source={source} /> : <View style={props.style} />
}

function Frame(props: WebViewProps & { source: Exclude<WebViewSource, { packaged: string }> }) {
  const { ref, source } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [reloads, setReloads] = useState(0)
  const isPage = 'html' in source

  useImperativeHandle(ref, () => ({
    // The browser allows no access to the history of a page from another site.
    goBack() {},
    goForward() {},
    reload: () => setReloads(reloads + 1),
    stopLoading() {},
    runScript: script => frame.current?.contentWindow?.postMessage({ runScript: script }, '*'),
    postMessage: message => frame.current?.contentWindow?.postMessage({ message }, '*'),
  }))

  const start = useEffectEvent(() => props.onLoadStart?.())
  const touch = useEffectEvent(() => props.onTouchStart?.())
  const receive = useEffectEvent((event: MessageEvent) => {
    const report = readFrameMessage(event, frame.current?.contentWindow)
    if (report?.lorvantaFrame === 'touch') props.onTouchStart?.()
    if (report?.lorvantaFrame === 'link') follow(report.value)
    if (report?.lorvantaFrame === 'message') props.onMessage?.(report.value)
  })
  // Most sites don't allow other pages to embed them, so links open in a new tab.
  const follow = (url: string) => {
    if (props.allowsNavigation?.(url, true) ?? true) window.open(url, '_blank', 'noopener')
  }

  const address = isPage ? 'about:srcdoc' : source.uri
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event)
    // Touches on a page from another site aren't visible here, but the first one moves the focus to the iframe.
    const handleWindowBlur = () => {
      if (document.activeElement === frame.current) touch()
    }
    window.addEventListener('message', listener)
    window.addEventListener('blur', handleWindowBlur)
    return () => {
      window.removeEventListener('message', listener)
      window.removeEventListener('blur', handleWindowBlur)
    }
  }, [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: starts again with every new page
  useEffect(() => start(), [address, reloads])

  return (
    <View style={[{ flexShrink: 1, overflow: 'hidden' }, props.style]} testID={props.testID}>
      <iframe
        key={reloads}
        ref={frame}
        title={props.accessibilityLabel ?? props.testID ?? 'web'}
        // With `allow-same-origin`, HTML from a string or a page of the app's own site could read the app's storage. A
        // page of another site only gets that site's storage.
        sandbox={
          isPage || isOwnSite(address)
            ? sandboxPermissions
            : `${sandboxPermissions} allow-same-origin`
        }
        allow={`fullscreen; encrypted-media; picture-in-picture${props.autoPlaysMedia ? '; autoplay' : ''}`}
        referrerPolicy="strict-origin-when-cross-origin"
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        srcDoc={isPage ? pageForFrame({ ...source, script: props.script }) : undefined}
        src={isPage || !/^(https?:|\/)/.test(address) ? undefined : address}
        // If this differed from the colour scheme of the page inside, the iframe would have an opaque background.
        style={{ border: 0, width: '100%', height: '100%', flexGrow: 1, colorScheme: 'light' }}
        onLoad={() => {
          props.onLoadProgress?.(1)
          props.onNavigation?.({
            url: address,
            loading: false,
            canGoBack: false,
            canGoForward: false,
          })
          props.onLoadEnd?.()
        }}
      />
    </View>
  )
}

const sandboxPermissions =
  'allow-scripts allow-popups allow-popups-to-escape-sandbox allow-forms allow-presentation'

/** An invalid URL counts as the app's own site, so its page gets no `allow-same-origin`. */
const isOwnSite = (address: string) => {
  const { href, origin } = window.location
  return !URL.canParse(address, href) || new URL(address, href).origin === origin
}
