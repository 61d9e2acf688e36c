import { ElementType } from '@/document/ElementType'
import type { RenderPlugin } from '@/document/engine/types'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { TrackableItem } from '@/tracking/impressions/ScrollTrackingProvider'
import { isInternalLinkCommentPattern, View } from '@/uikit'

/** Tells once when a link to the own site has been scrolled into view. */
export const internalLinkPluginImpression: RenderPlugin = {
  renderNode({ node }, _editor, next) {
    const url = node.data.get<string>('url') ?? ''
    if (node.type !== ElementType.COMMENT_URL || !isInternalLinkCommentPattern(url)) return next()
    return (
      <>
        {/* A point before the link. A box around it would break the line that the link stands in. */}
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
