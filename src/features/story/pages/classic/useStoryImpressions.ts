import { useApolloClient } from '@apollo/client/react'
import type { ViewToken } from '@shopify/flash-list'
import { isValidElement, useState } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import type { RenderedNodeProps } from '@/document/engine/types'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import type { StoryRow } from '../StoryRow'
import { getTopicTrackingContext, rowImpressions } from './rowImpressions'

interface Options {
  story: LoadedStory
  embeddedStory: EmbeddedStoryRef
  /** Only blocks of these types send events when they are in view. All types if undefined. */
  reportedTypes?: ReadonlySet<string>
  /** Called once, when the reader has reached the end of the text. */
  onScrollToLastParagraph: () => void
}

/** Sends the events for the rows that a reader sees, most of them once while the page is open. */
export function useStoryImpressions(options: Options) {
  const { story, embeddedStory, reportedTypes, onScrollToLastParagraph } = options
  const client = useApolloClient()
  const { trackEvent } = useTracking()
  const [seenKeys] = useState(() => new Set<string>())
  const isNew = (key: string) => {
    if (seenKeys.has(key)) return false
    seenKeys.add(key)
    return true
  }
  const track = (name: string, context?: Record<string, unknown>) => trackEvent({ name, context })

  const trackRow = ({ item: row, index }: ViewToken<StoryRow>) => {
    if (!row || index == null) return
    if (row.type === 'topics' && isNew('topics')) {
      for (const topic of story.topics ?? []) {
        track(EventTypes.SCROLL_VIEW_TOPIC, getTopicTrackingContext(topic))
      }
    }
    if (reportedTypes && !reportedTypes.has(row.type)) return
    const node = isValidElement<Partial<RenderedNodeProps>>(row.node)
      ? row.node.props.node
      : undefined
    // The type comes from the stored document, and could be the name of an `Object.prototype` member.
    if (!node || !Object.hasOwn(rowImpressions, row.type)) return
    rowImpressions[row.type]?.({ row, index, node }, { story, client, embeddedStory, track, isNew })
  }

  return ({ viewableItems }: { viewableItems: ViewToken<StoryRow>[] }) => {
    viewableItems.forEach(trackRow)
    const isAtEnd = viewableItems.some(({ item }) => item?.data?.readPercentage === 1)
    if (!isAtEnd || !isNew('end')) return
    track(EventTypes.END_OF_ARTICLE)
    onScrollToLastParagraph()
  }
}
