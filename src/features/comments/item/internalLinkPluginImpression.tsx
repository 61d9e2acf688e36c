import { ElementType } from '@/document/ElementType'
import type { RenderPlugin } from '@/document/engine/types'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { TrackableItem } from '@/tracking/impressions/ScrollTrackingProvider'
import { isInternalLinkCommentPattern, Text } from '@/uikit'

/** Tells once when a link to the own site has been scrolled into view. */
export const internalLinkPluginImpression: RenderPlugin = {
  renderNode({ node }, _editor, next) {
    const url = node.data.get<string>('url') ?? ''
    if (node.type !== ElementType.COMMENT_URL || !isInternalLinkCommentPattern(url)) return next()
    return (
      <TrackableItem
        id={node.key}
        trackData={{
          name: EventTypes.SCROLL_VIEW_URL,
          card: CardTypes.COMMENT_CARD,
          context: { url },
        }}
      >
        <Text>{next()}</Text>
      </TrackableItem>
    )
  },
}
