import { getWindowSize } from '@/platform/window'
import { getExternalUrlType, transformFacebookPermalink } from '@/shell/sharedUtils'
import { EmbedIframelyView } from '../embeds/EmbedIframelyView'
import { LorvantaView } from '../embeds/LorvantaView'
import { readEmbedMetaData } from '../embeds/readEmbedMetaData'

interface Props {
  url: string
  /** The stored response of the embed service. */
  urlMetaData?: unknown
  storySlug: string
}

/** A link that is a separate block of a story. The type of its URL decides how the page or post is embedded. */
export function LinkEmbedView({ url, urlMetaData, storySlug }: Props) {
  const kind = getExternalUrlType(url)
  const embed = { url, width: getWindowSize().width - 40, title: `${kind} - ${url}`, storySlug }
  switch (kind) {
    case 'lorvanta-url':
      return <LorvantaView url={url} />
    case 'facebook-url':
      return (
        <EmbedIframelyView
          {...embed}
          url={transformFacebookPermalink(url) ?? url}
          useIframeRender
          heightFromBodyOnly
          customCss="body {overflow: hidden;}"
        />
      )
    case undefined:
      return (
        <EmbedIframelyView
          {...embed}
          urlMetaData={urlMetaData}
          title={readEmbedMetaData(urlMetaData)?.title ?? 'title-not-found'}
        />
      )
    default:
      return <EmbedIframelyView {...embed} isNavigateClickWithLinking={kind === 'tiktok-url'} />
  }
}
