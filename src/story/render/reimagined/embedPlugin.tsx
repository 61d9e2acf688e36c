import type { ReactNode } from 'react'
import { asId, asList, asRecord, asText } from '@/document/engine/readValue'
import type { DocumentNode, RenderPlugin } from '@/document/engine/types'
import { getWindowSize } from '@/platform/window'
import { isLorvantaStory, transformFacebookPermalink } from '@/shell/sharedUtils'
import type { LoadedStory } from '@/story/detail/useStoryHandler'
import { AlsoReadView } from '../embeds/AlsoReadView'
import { BreakingNewsBanner } from '../embeds/BreakingNewsBanner'
import { EmbedIframelyView } from '../embeds/EmbedIframelyView'
import { EmbedIframeView } from '../embeds/EmbedIframeView'
import { getIframeHeight, getIframeMarkup } from '../embeds/getIframeMarkup'
import { LorvantaView } from '../embeds/LorvantaView'
import { PromotionBanner } from '../embeds/PromotionBanner'
import { Table } from '../embeds/Table'
import { AutoEmbedView } from './AutoEmbedView'
import { LinkEmbedView } from './LinkEmbedView'

export interface EmbedOptions {
  /** The story that the text belongs to. */
  story?: LoadedStory | null
  /** What advertisers may know of the page. */
  targetingArguments?: ReadonlyMap<string, unknown>
  isCleanView?: boolean
  /** The buttons of a question to the readers. */
  qna?: { onClickViewComment?: () => void; onClickSubmitComment?: () => void }
}

/** Everything in a story that isn't text or a picture. What lacks the data it needs takes no room. */
export const embedPlugin = (options: EmbedOptions = {}): RenderPlugin => ({
  renderNode({ node }, _editor, next) {
    const draw = Object.hasOwn(embeds, node.type ?? '') && embeds[node.type ?? '']
    return draw ? draw(node, options) : next()
  },
})

type Draw = (node: DocumentNode, options: EmbedOptions) => ReactNode

const slugOf = ({ story }: EmbedOptions) => story?.slug ?? ''
const embedWidth = () => getWindowSize().width - 40

const drawLink: Draw = ({ data }, options) => {
  const url = asText(data.get('url'))
  const urlMetaData = data.get('urlMetaData')
  return url && <LinkEmbedView url={url} urlMetaData={urlMetaData} storySlug={slugOf(options)} />
}

const drawPost: Draw = ({ data, type }, options) => {
  const url = asText(data.get('url'))
  if (!url) return null
  return (
    <EmbedIframelyView
      url={url}
      width={embedWidth()}
      title={`Embed ${type} - ${url}`}
      storySlug={slugOf(options)}
      isNavigateClickWithLinking={type === 'youtube'}
      heightFromBodyOnly={type === 'instagram'}
    />
  )
}

const drawFacebook: Draw = ({ data }, options) => {
  const stored = asText(data.get('url'))
  if (!stored) return null
  const url = transformFacebookPermalink(stored) ?? stored
  return (
    <EmbedIframelyView
      url={url}
      width={embedWidth()}
      title={`Facebook Embed - ${url}`}
      storySlug={slugOf(options)}
      useIframeRender
      heightFromBodyOnly
    />
  )
}

/** Editors store numbers as they are. */
const toCell = (value: unknown) => asId(value) ?? ''

const embeds: Record<string, Draw> = {
  kitabisa: drawLink,
  external_url: drawLink,
  facebook: drawFacebook,
  facebook_video: drawFacebook,
  instagram: drawPost,
  youtube: drawPost,
  twitter: drawPost,
  iframe({ data }) {
    const attributes = asRecord(data.get('attrs')) ?? {}
    const html = getIframeMarkup(attributes)
    if (!html) return null
    const width = embedWidth()
    return (
      <EmbedIframeView
        url={String(attributes.src)}
        html={html}
        width={width}
        height={getIframeHeight(attributes)}
        customCss={`iframe {max-width: ${width}px; border: 0}`}
      />
    )
  },
  lorvanta_post({ data }, options) {
    const url = asText(data.get('url'))
    if (!url) return null
    if (isLorvantaStory(url)) return <LorvantaView url={url} />
    return <EmbedIframelyView url={url} width={embedWidth()} storySlug={slugOf(options)} />
  },
  bacajuga({ data }) {
    const box = asRecord(data.get('bacaJuga'))
    return box?.iframely ? <AlsoReadView data={box} /> : null
  },
  table({ data }) {
    const headers = asList(data.get('headers'))
    const rows = asList(data.get('data'))
    if (!headers || !rows) return null
    return (
      <Table headers={headers.map(toCell)} data={rows.map(row => asList(row)?.map(toCell) ?? [])} />
    )
  },
  auto_embed_story: (_node, { story }) => <AutoEmbedView storyID={story?.id ?? ''} />,
  banner_promotion: () => <PromotionBanner />,
  banner_breaking_news: () => <BreakingNewsBanner />,
}
