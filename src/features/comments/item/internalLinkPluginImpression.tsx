import { ElementType } from '@/document/ElementType'
import type { RenderPlugin } from '@/document/engine/types'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { TrackableItem } from '@/tracking/impressions/ScrollTrackingProvider'
import { isInternalLinkCommentPattern, View } from '@/uikit'

/** Sends an event, once, when a link to the platform's own site scrolls into view. */
export const internalLinkPluginImpression: RenderPlugin = {
  renderNode({ node }, _editor, next) {
    const url = node.data.get<string>('url') ?? ''
    if (node.type !== ElementType.COMMENT_URL || !isInternalLinkCommentPattern(url)) return next()
    return (
      <>
        {/* `TrackableItem` observes a `View` of 1 × 1 point in front of the link. With a `View` around it, the link
            wouldn't wrap with the rest of the text. */}
        <TrackableItem
          id={node.key}
          trackData={{
            name: EventTypes.SCROLL_VIEW_URL,
            card: CardTypes.COMMENT_CARD,
            context: { url },
          }}
        >
          <View width={1} height={1} />
        </TrackableItem>
        {next()}
      </>
    )
  },
}
