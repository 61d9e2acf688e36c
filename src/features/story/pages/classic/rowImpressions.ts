import type { ApolloClient } from '@apollo/client'
import type { DocumentNode as Query } from 'graphql'
import type { FindCTACardByID, FindVideoStoryByID, SimpleTopic } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { containNodeType, getTextFromNode } from '@/document/engine/documentText'
import { asId, asRecord, asRecords, asText } from '@/document/engine/readValue'
import type { DocumentNode } from '@/document/engine/types'
import FindVideoStoryByIDQuery from '@/features/sharing/operations/FindVideoStoryByIDQuery'
import { getStoryIDFromSlug } from '@/features/story/render/embeds/GetStoryIDFromSlug'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import { cacheAutoEmbedStory } from '@/features/story/render/useFindEmbeddableStories'
import FindCTACardByIDQuery from '@/features/widgets/operations/FindCTACardByIDQuery'
import {
  cleanLorvantaFullUrl,
  generateStoryTypeFromStoryFragment,
  isLorvantaStory,
  matchInstagramURL,
  matchNwsUrl,
  matchYoutubeURL,
} from '@/shell/sharedUtils'
import { BannerTypes, CardNames, EventTypes } from '@/tracking/constants'
import type { StoryRow } from '../StoryRow'

/** A row that has scrolled into view. */
interface SeenRow {
  row: Pick<StoryRow, 'type' | 'data'>
  index: number
  /** The document node that the row renders. */
  node: DocumentNode
}

export interface RowTracker {
  story: LoadedStory
  client: ApolloClient
  embeddedStory: EmbeddedStoryRef
  track: (name: string, context: Record<string, unknown>) => void
  /** True on the first call with a key. */
  isNew: (key: string) => boolean
}

type TrackRow = (seen: SeenRow, tracker: RowTracker) => void

/** Sends the events for a row that has scrolled into view, by the row's type. Other types have no events. */
export const rowImpressions: Record<string, TrackRow | undefined> = {
  paragraph({ row, index, node }, { track, isNew }) {
    const { index: paragraphIndex = index, readPercentage, totalParagraphs } = row.data ?? {}
    if (!isNew(`paragraph ${paragraphIndex}`)) return
    track(EventTypes.SCROLL_VIEW_PARAGRAPH, {
      num_para: totalParagraphs,
      para_position: paragraphIndex + 1,
      read_percentage: readPercentage,
    })
    for (const link of containNodeType(node, 'link').nodeData) {
      const href = asText(link.data.get('href'))
      const text = getTextFromNode(link)
      // The analytics service expects the misspelt name `hyprelink_name`.
      const context = { hyperlink_url: href, hyprelink_name: text }
      if (href && text) track(EventTypes.SCROLL_VIEW_HYPERLINK, context)
    }
  },

  gallery({ node }, { track, isNew }) {
    const id = asId(node.data.get('galleryID'))
    if (!id || !isNew(`gallery ${id}`)) return
    track(EventTypes.SCROLL_VIEW_GALLERY, { card_name: CardNames.GALLERY })
  },

  bacajuga({ index, node }, { client, track, isNew }) {
    const relatedLinks = asRecord(node.data.get('bacaJuga'))
    if (!relatedLinks || !isNew(`bacajuga ${index}`)) return
    const links = asRecords(asRecord(relatedLinks.iframely)?.items).flatMap(({ url, meta }) => {
      const title = asText(asRecord(meta)?.title)
      return asText(url) && title ? [{ url: String(url), title }] : []
    })
    links.forEach(async ({ url, title }, position) => {
      const cleanURL = cleanLorvantaFullUrl(url)
      track(EventTypes.SCROLL_VIEW_URL, {
        card_name: CardNames.EMBED_BACA_JUGA,
        url_link: url,
        url_name: title,
        object_position: position,
        story_id: isLorvantaStory(cleanURL) ? await getStoryIDFromSlug(cleanURL, client) : null,
      })
    })
  },

  twitter({ index, node }, { track, isNew }) {
    const id = asId(node.data.get('id'))
    if (!id || !isNew(getMediaKey(node, index))) return
    track(EventTypes.SCROLL_VIEW_URL, {
      card_name: CardNames.EMBED_TWITTER,
      url_link: `https://twitter.com/i/web/status/${id}`,
    })
  },

  lorvanta_post: trackLink,
  external_url: trackLink,
  faq: trackSchema,
  recipe: trackSchema,
  how_to: trackSchema,

  auto_embed_story(_seen, { embeddedStory, track, isNew }) {
    const id = embeddedStory.get('id')
    const url = embeddedStory.get('url')
    if (!id || !url || !isNew(`embedded story ${id}`)) return
    cacheAutoEmbedStory(id)
    const context = { card_name: CardNames.AUTO_EMBED_STORY, story_id: id, url_link: url }
    track(EventTypes.SCROLL_VIEW_URL, context)
    track(EventTypes.SCROLL_VIEW_STORY, context)
  },

  banner_breaking_news(_seen, { track }) {
    track(EventTypes.SCROLL_VIEW_BREAKING_NEWS_CATALOGUE, {
      card_name: CardNames.AUTO_EMBED_BREAKING_NEWS,
    })
  },

  banner_promotion(_seen, { track }) {
    track(EventTypes.SCROLL_VIEW_BANNER, {
      card_name: CardNames.BANNER,
      banner_type: BannerTypes.WA_CHANNEL,
    })
  },

  spotlight({ node }, { track, isNew }) {
    if (!node.data.get('logos') || !isNew('spotlight')) return
    for (const { label, url } of asRecords(node.data.get('logos'))) {
      track(EventTypes.VIEW_EMBED, { label_name: label, url_link: url ?? '' })
    }
  },

  async cta_card({ node }, { story, client, track, isNew }) {
    const id = asId(node.data.get('id'))
    if (!id || !isNew(`offer ${id}`)) return
    const data = await readRecord<FindCTACardByID>(client, FindCTACardByIDQuery.query, id)
    const card = data?.FindCTACardByID
    if (!card) return
    track(EventTypes.SCROLL_VIEW_CTA, {
      story_id: story.id,
      source: story.id,
      story_type: generateStoryTypeFromStoryFragment(story),
      additional_info: id,
      url_link: card.buttonAttributes?.url,
    })
  },

  async video_story({ node }, { client, track, isNew }) {
    const id = asId(node.data.get('id'))
    if (!id || !isNew(`video ${id}`)) return
    const data = await readRecord<FindVideoStoryByID>(client, FindVideoStoryByIDQuery.query, id)
    const video = data?.FindVideoStoryByID
    if (!video) return
    track(EventTypes.SCROLL_VIEW_VIDEO_STORY, {
      card_name: CardNames.EMBED_VIDEO_STORY,
      video_story_id: video.id,
      video_id: video.video?.id,
      comment_count: video.statistic?.commentCount,
      like_count: video.statistic?.likeCount,
    })
  },
}

/** Resolves to the record that the row shows, which may still be loading when the row scrolls into view. */
const readRecord = <Data>(client: ApolloClient, query: Query, id: string) =>
  client.query<Data>({ query, variables: { id } }).then(
    ({ data }) => data,
    () => undefined,
  )

/** Embeds are identified by their media, or else by their index. */
const getMediaKey = ({ data }: DocumentNode, index: number) =>
  `media ${asId(asRecord(data.get('media'))?.id) ?? index}`

async function trackLink({ index, node }: SeenRow, { client, track, isNew }: RowTracker) {
  const url = asText(node.data.get('url'))
  if (!url || isTrackedElsewhere(url) || !isNew(getMediaKey(node, index))) return
  if (isLorvantaStory(url)) {
    const storyID = await getStoryIDFromSlug(url, client)
    const context = { card_name: CardNames.EMBED_STORY, url_link: url, story_id: storyID }
    return track(EventTypes.SCROLL_VIEW_URL, context)
  }
  const title = asText(asRecord(asRecord(node.data.get('urlMetaData'))?.meta)?.title)
  track(EventTypes.SCROLL_VIEW_URL, {
    card_name: CardNames.EMBED_LINK,
    url_link: url,
    url_name: title ?? 'title-not-found',
  })
}

const isTrackedElsewhere = (url: string) =>
  Boolean(matchYoutubeURL(url) || matchInstagramURL(url) || matchNwsUrl(url))

function trackSchema({ row: { type } }: SeenRow, { track, isNew }: RowTracker) {
  if (isNew(`schema ${type}`)) track(EventTypes.VIEW_SCHEMA, { schema_type: type })
}

export const getTopicTrackingContext = ({ id, isPremium }: SimpleTopic) => ({
  additional_info: id,
  premium_topic: isPremium ? 'yes' : 'no',
})
