import { useEffect, useEffectEvent, useState } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { Spinner, View } from '@/uikit2'
import { escapeMarkup } from './escapeMarkup'
import { FailedEmbedView } from './FailedEmbedView'
import { lastHeights } from './heightScript'
import { IframeView, type IframeViewProps } from './IframeView'
import { MetaURLView } from './MetaURLView'
import { type EmbedMetaData, readEmbedMetaData } from './readEmbedMetaData'
import { iframelyRelayScript } from './relayScript'
import { getIframeUrl, requestEmbedMetaData } from './requestEmbedMetaData'
import { useOpenEmbedPage } from './useOpenEmbedPage'

export interface IframelyViewProps
  extends Pick<
    IframeViewProps,
    | 'heightFromBodyOnly'
    | 'isNavigateClickWithLinking'
    | 'customCss'
    | 'initialScale'
    | 'onPushInAppBrowser'
  > {
  url: string
  width: number
  /** The stored response of the embed service. Its title and picture are shown if the embed can't be loaded. */
  urlMetaData?: unknown
  /** Renders the embed service's own page instead of the provider's HTML. */
  useIframeRender?: boolean
  /** The story around the embed, for the error report. */
  storySlug?: string
}

/** A post or page as its provider renders it. */
export const IframelyView = (props: IframelyViewProps) => (
  // A recycled row gets the props of another story. The key resets the state.
  <Embed key={`${props.url} ${props.useIframeRender}`} {...props} />
)

function Embed({ useIframeRender = false, ...props }: IframelyViewProps) {
  const { url, width, onPushInAppBrowser } = props
  const openEmbedPage = useOpenEmbedPage()
  const { isLoading, metaData, markup, handlePageError } = useEmbed(props, useIframeRender)

  if (isLoading) {
    return (
      <View
        width={width}
        height={lastHeights.get(url)}
        flexAlignItems="center"
        flexJustifyContent="center"
        padding={32}
      >
        <Spinner />
      </View>
    )
  }
  const openPage = () => openEmbedPage(url, onPushInAppBrowser)
  if (markup) {
    return (
      <IframeView
        {...props}
        html={markup}
        metaUrl={metaData?.canonical}
        disableLoading
        injectedScript={useIframeRender ? iframelyRelayScript : undefined}
        onError={handlePageError}
      />
    )
  }
  return metaData ? (
    <MetaURLView width={width} metaData={metaData} onClick={openPage} />
  ) : (
    <FailedEmbedView width={width} url={url} onClick={openPage} />
  )
}

function useEmbed(props: IframelyViewProps, useIframeRender: boolean) {
  const { url, storySlug = '', urlMetaData } = props
  const [isLoading, setIsLoading] = useState(true)
  const [metaData, setMetaData] = useState(() => readEmbedMetaData(urlMetaData))
  const [markup, setMarkup] = useState(() => (useIframeRender ? createIframe(props) : undefined))

  const reportError = (failure?: object) =>
    crashReporter.exception(new Error('Failed to request iframely on mobile app'), {
      extra: { ...failure, contentUrl: url, story: storySlug },
    })
  const applyMetaData = useEffectEvent((received: EmbedMetaData) => {
    setMetaData(received)
    if (!useIframeRender) setMarkup(withSchemes(received.html ?? ''))
  })
  const handleFailure = useEffectEvent((failure: object) => {
    reportError(failure)
    // If the service can't be reached, the WebView would show the system's error page.
    if (!mayServiceKnowURL(failure)) setMarkup(undefined)
  })

  useEffect(() => {
    let isCurrent = true
    requestEmbedMetaData(url)
      .then(response => {
        const received = readEmbedMetaData(response)
        if (received?.html === undefined && !useIframeRender) throw new Error('No markup')
        if (isCurrent && received) applyMetaData(received)
      })
      .catch(handleFailure)
      .finally(() => isCurrent && setIsLoading(false))
    return () => {
      isCurrent = false
    }
  }, [url, useIframeRender])

  const handlePageError = () => {
    setMarkup(undefined)
    reportError()
  }
  return { isLoading, metaData, markup, handlePageError }
}

/**
 * Whether the embed service's own page may still show the URL. Not if the service can't be reached. Errors that the
 * service reports are plain objects, and a `URIError` comes from decoding the URL before any request.
 */
const mayServiceKnowURL = (failure: object) =>
  !(failure instanceof Error) || failure instanceof URIError

/** A URL that begins with "//" takes the scheme of the page around it, but in a WebView that page has none. */
const withSchemes = (html: string) =>
  html
    .replace(/(["'])\/\//g, '$1https://')
    .replace('style="max-width: 100vh;"', 'style="max-width: 100vh;margin: 0 auto;"')

const createIframe = ({ url, width }: IframelyViewProps) =>
  `<iframe id="lrv-iframely" src="${escapeMarkup(getIframeUrl(url))}" width="${width}" scrolling="no" loading="lazy" style="max-width:100%;overflow:hidden;border:none;"></iframe>`
