import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { pageForFrame, reportFrom } from './pageScripts'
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
  const [visit, setVisit] = useState(0)
  const isPage = 'html' in source

  useImperativeHandle(ref, () => ({
    // A foreign page's history is closed to the page around it.
    goBack() {},
    goForward() {},
    reload: () => setVisit(visit + 1),
    stopLoading() {},
    runScript: script => frame.current?.contentWindow?.postMessage({ runScript: script }, '*'),
    postMessage: message => frame.current?.contentWindow?.postMessage({ message }, '*'),
  }))

  const start = useEffectEvent(() => props.onLoadStart?.())
  const touch = useEffectEvent(() => props.onTouchStart?.())
  const receive = useEffectEvent((event: MessageEvent) => {
    const report = reportFrom(event, frame.current?.contentWindow)
    if (report?.lorvantaFrame === 'touch') props.onTouchStart?.()
    if (report?.lorvantaFrame === 'link') follow(report.value)
    if (report?.lorvantaFrame === 'message') props.onMessage?.(report.value)
  })
  // Most sites refuse to be drawn inside another page, so a link leads to a tab of its own.
  const follow = (url: string) => {
    if (props.allowsNavigation?.(url, true) ?? true) window.open(url, '_blank', 'noopener')
  }

  const address = isPage ? 'about:srcdoc' : source.uri
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event)
    // A foreign page keeps its touches to itself, but the first one moves the focus there.
    const noteFocus = () => {
      if (document.activeElement === frame.current) touch()
    }
    window.addEventListener('message', listener)
    window.addEventListener('blur', noteFocus)
    return () => {
      window.removeEventListener('message', listener)
      window.removeEventListener('blur', noteFocus)
    }
  }, [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new page starts anew
  useEffect(() => start(), [address, visit])

  return (
    <View style={[{ flexShrink: 1, overflow: 'hidden' }, props.style]} testID={props.testID}>
      <iframe
        key={visit}
        ref={frame}
        title={props.accessibilityLabel ?? props.testID ?? 'web'}
        // A page given as text must not reach what the app stores. A foreign site has its own store.
        sandbox={isPage || isOwnSite(address) ? rights : `${rights} allow-same-origin`}
        allow={`fullscreen; encrypted-media; picture-in-picture${props.autoPlaysMedia ? '; autoplay' : ''}`}
        referrerPolicy="strict-origin-when-cross-origin"
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        srcDoc={isPage ? pageForFrame({ ...source, script: props.script }) : undefined}
        src={isPage || !/^(https?:|\/)/.test(address) ? undefined : address}
        // A frame of another scheme than its page can't be seen through.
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

const rights =
  'allow-scripts allow-popups allow-popups-to-escape-sandbox allow-forms allow-presentation'

/** What isn't an address at all gets no more rights than the own site. */
const isOwnSite = (address: string) => {
  const { href, origin } = window.location
  return !URL.canParse(address, href) || new URL(address, href).origin === origin
}
