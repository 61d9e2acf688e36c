import { asId, asRecord, asText } from '@/document/engine/readValue'
import type { RenderPlugin } from '@/document/engine/types'
import { EmbedVideoPlayer } from '@/features/media/video/EmbedVideoPlayer'
import { CTACardEmbedView } from '@/features/widgets/CTACardEmbedView'
import { LorvantaFormView } from '@/features/widgets/forms/LorvantaFormView'
import { getWindowSize } from '@/platform/window'
import { settings } from '@/settings'
import { isLorvantaStory, transformFacebookPermalink } from '@/shell/sharedUtils'
import { AlsoReadView } from '../embeds/AlsoReadView'
import { BreakingNewsBanner } from '../embeds/BreakingNewsBanner'
import { CollectionView } from '../embeds/CollectionView'
import { EmbedIframelyView } from '../embeds/EmbedIframelyView'
import { EmbedIframeView } from '../embeds/EmbedIframeView'
import { getIframeHeight, getIframeMarkup } from '../embeds/getIframeMarkup'
import { LorvantaView } from '../embeds/LorvantaView'
import { PromotionBanner } from '../embeds/PromotionBanner'
import { VideoStoryEmbedCardView } from '../embeds/VideoStoryEmbedCardView'
import { AutoEmbedView } from './AutoEmbedView'
import type { EmbedOptions, RenderBlock } from './EmbedOptions'
import { infoBlocks } from './infoBlocks'
import { LinkEmbedView } from './LinkEmbedView'

/** Renders the types of blocks that are listed in `blocks`. A block without its required data renders nothing. */
export const embedPlugin = (options: EmbedOptions = {}): RenderPlugin => ({
  renderNode({ node }, _editor, next) {
    const type = node.type ?? ''
    return Object.hasOwn(blocks, type) ? blocks[type](node.data, options, node) : next()
  },
})

const renderLink: RenderBlock = (data, { story }) => {
  const url = asText(data.get('url'))
  if (!url) return null
  const urlMetaData = data.get('urlMetaData')
  return <LinkEmbedView url={url} urlMetaData={urlMetaData} storySlug={story?.slug ?? ''} />
}

const renderPost: RenderBlock = (data, { story, rendersYoutubeInIframe }, { type }) => {
  const url = asText(data.get('url'))
  if (!url) return null
  return (
    <EmbedIframelyView
      url={url}
      width={embedWidth()}
      title={`Embed ${type} - ${url}`}
      storySlug={story?.slug ?? ''}
      isNavigateClickWithLinking={type === 'youtube'}
      useIframeRender={rendersYoutubeInIframe && type === 'youtube'}
      heightFromBodyOnly={type === 'instagram'}
    />
  )
}

const renderFacebook: RenderBlock = (data, { story }) => {
  const stored = asText(data.get('url'))
  if (!stored) return null
  const url = transformFacebookPermalink(stored) ?? stored
  return (
    <EmbedIframelyView
      url={url}
      width={embedWidth()}
      title={`Facebook Embed - ${url}`}
      storySlug={story?.slug ?? ''}
      useIframeRender
      heightFromBodyOnly
    />
  )
}

/** The text has a margin of 20 on both sides. */
const embedWidth = () => getWindowSize().width - 40

const blocks: Record<string, RenderBlock> = {
  ...infoBlocks,
  kitabisa: renderLink,
  external_url: renderLink,
  facebook: renderFacebook,
  facebook_video: renderFacebook,
  instagram: renderPost,
  youtube: renderPost,
  twitter: renderPost,

  iframe(data) {
    const attributes = asRecord(data.get('attrs')) ?? {}
    const html = getIframeMarkup(attributes)
    if (!html) return null
    return (
      <EmbedIframeView
        url={String(attributes.src)}
        html={html}
        width={embedWidth()}
        height={getIframeHeight(attributes)}
        customCss="iframe {max-width: 100%; border: 0} iframe:not([width]) {width: 100%}"
      />
    )
  },

  lorvanta_post(data, { story }) {
    const url = asText(data.get('url'))
    if (!url) return null
    if (isLorvantaStory(url)) return <LorvantaView url={url} />
    return <EmbedIframelyView url={url} width={embedWidth()} storySlug={story?.slug ?? ''} />
  },

  lorvanta_form(data) {
    const id = asId(data.get('id'))
    return id && <LorvantaFormView id={id} />
  },

  internal_video(data, { targetingArguments }) {
    const id = asId(data.get('id'))
    const ad = { adTagUrl: settings.PUBLIC_LORVANTA_VMAP_XML, custParams: targetingArguments }
    return id && <EmbedVideoPlayer id={id} variant="fit-aspect-ratio" ad={ad} />
  },

  video_story(data) {
    const id = asId(data.get('id'))
    return id && <VideoStoryEmbedCardView id={id} />
  },

  bacajuga(data) {
    const relatedLinks = asRecord(data.get('bacaJuga'))
    return asRecord(relatedLinks?.iframely) && <AlsoReadView data={relatedLinks} />
  },

  collection(data) {
    const collection = asRecord(data.get('collection'))
    const id = asId(collection?.id)
    return collection && id && <CollectionView id={id} collection={collection} />
  },

  cta_card(data, { story }) {
    const id = asId(data.get('id'))
    const variant = asText(data.get('variant'))
    return id && story && <CTACardEmbedView id={id} story={story} variant={variant} />
  },

  auto_embed_story: (_data, { story }) => <AutoEmbedView storyID={story?.id ?? ''} />,
  banner_promotion: () => <PromotionBanner />,
  banner_breaking_news: () => <BreakingNewsBanner />,
}
