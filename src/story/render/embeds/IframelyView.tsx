import { useEffect, useState } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { links } from '@/platform/links'
import { WebView } from '@/platform/webView'
import { Spinner, View } from '@/uikit2'
import { FailedEmbedView } from './FailedEmbedView'
import { type EmbedMetaData, requestEmbedMetaData } from './requestEmbedMetaData'

interface Props {
  url: string
  width: number
  /** Measures the body alone: some providers stretch their page. */
  heightFromBodyOnly?: boolean
  /** Pages followed inside the embed open outside the app. */
  isNavigateClickWithLinking?: boolean
  customCss?: string
  initialScale?: number
}

/** A post or page as its provider draws it, as high as it is. Give it its address as key. */
export function IframelyView({
  url,
  width,
  isNavigateClickWithLinking = false,
  customCss = '',
  initialScale = 1,
}: Props) {
  const embed = useEmbed(url)
  const [height, setHeight] = useState(Math.floor((width / 16) * 9))
  if (embed === 'loading') {
    return (
      <View width={width} height={height} flexAlignItems="center" flexJustifyContent="center">
        <Spinner />
      </View>
    )
  }
  if (!embed?.html) return <FailedEmbedView url={url} width={width} metaData={embed} />
  return (
    <WebView
      source={{ html: toPage(embed.html, customCss, initialScale) }}
      scrollEnabled={false}
      allowsFullscreen
      onContentHeight={setHeight}
      allowsNavigation={target => {
        if (!isNavigateClickWithLinking || target === 'about:blank' || target === url) return true
        links.openURL(target)
        return false
      }}
      style={{ width, height, borderRadius: 6, overflow: 'hidden' }}
    />
  )
}

/** Nothing when the service can't be reached or refuses the address. */
function useEmbed(url: string) {
  const [embed, setEmbed] = useState<EmbedMetaData | 'loading' | undefined>('loading')
  useEffect(() => {
    let isCurrent = true
    requestEmbedMetaData(url).then(
      answer => isCurrent && setEmbed(answer),
      failure => {
        const error = new Error('Failed to request iframely on mobile app')
        crashReporter.exception(error, { extra: { ...failure, contentUrl: url } })
        if (isCurrent) setEmbed(undefined)
      },
    )
    return () => {
      isCurrent = false
    }
  }, [url])
  return embed
}

/** Quoted addresses without a scheme would be looked for inside the app. */
function toPage(html: string, customCss: string, initialScale: number) {
  const markup = html.replace(/(["'])\/\//g, '$1https://')
  return `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=${initialScale}">
<style>${customCss}</style></head>
<body style="margin:0;background-color:transparent">${markup}</body></html>`
}
