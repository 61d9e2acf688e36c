import { useEffect, useEffectEvent, useState } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { Spinner, View } from '@/uikit2'
import { escapeMarkup } from './escapeMarkup'
import { FailedEmbedView } from './FailedEmbedView'
import { knownHeights } from './heightScript'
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
  /** An earlier reply of the embed service: a card of it shows when there is no embed. */
  urlMetaData?: unknown
  /** Draws the embed service's own page in place of the provider's markup. */
  useIframeRender?: boolean
  /** The story around the embed, named when the embed fails. */
  storySlug?: string
}

/** A post or page as its provider draws it. */
export const IframelyView = (props: IframelyViewProps) => (
  // Rows of a list are used again for other stories.
  <Embed key={`${props.url} ${props.useIframeRender}`} {...props} />
)

function Embed({ useIframeRender = false, ...props }: IframelyViewProps) {
  const { url, width, onPushInAppBrowser } = props
  const openEmbedPage = useOpenEmbedPage()
  const { isLoading, metaData, markup, fail } = useEmbed(props, useIframeRender)

  if (isLoading) {
    return (
      <View
        width={width}
        height={knownHeights.get(url)}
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
        onError={fail}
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
  const [markup, setMarkup] = useState(() => (useIframeRender ? frameOf(props) : undefined))

  const report = (failure?: object) =>
    crashReporter.exception(new Error('Failed to request iframely on mobile app'), {
      extra: { ...failure, contentUrl: url, story: storySlug },
    })
  const take = useEffectEvent((answer: EmbedMetaData) => {
    setMetaData(answer)
    if (!useIframeRender) setMarkup(withSchemes(answer.html ?? ''))
  })
  const takeFailure = useEffectEvent((failure: object) => {
    report(failure)
    // The service's own page would be the system's notice that it can't be reached.
    if (!isAnswer(failure)) setMarkup(undefined)
  })

  useEffect(() => {
    let isCurrent = true
    requestEmbedMetaData(url)
      .then(reply => {
        const answer = readEmbedMetaData(reply)
        if (answer?.html === undefined && !useIframeRender) throw new Error('No markup')
        if (isCurrent && answer) take(answer)
      })
      .catch(takeFailure)
      .finally(() => isCurrent && setIsLoading(false))
    return () => {
      isCurrent = false
    }
  }, [url, useIframeRender])

  const fail = () => {
    setMarkup(undefined)
    report()
  }
  return { isLoading, metaData, markup, fail }
}

/** The service's refusals are plain records. An address that it wasn't asked for it may still know. */
const isAnswer = (failure: object) => !(failure instanceof Error) || failure instanceof URIError

/** Quoted addresses without a scheme would be looked for inside the app. */
const withSchemes = (html: string) =>
  html
    .replace(/(["'])\/\//g, '$1https://')
    .replace('style="max-width: 100vh;"', 'style="max-width: 100vh;margin: 0 auto;"')

const frameOf = ({ url, width }: IframelyViewProps) =>
  `<iframe id="lrv-iframely" src="${escapeMarkup(getIframeUrl(url))}" width="${width}" scrolling="no" loading="lazy" style="overflow:hidden;border:none;"></iframe>`
