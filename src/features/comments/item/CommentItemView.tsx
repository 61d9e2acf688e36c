import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import type { CompactComment } from '@/core/data/types'
import { useOpenAddress } from '@/navigation/useOpenAddress'
import { EventTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { CommentItem } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { ReactionHandlerActions } from '../ReactionHandlerActions'
import { DeleteCommentModal } from './DeleteCommentModal'
import { getObjectAuthorID, toItemData, toTrackingPart } from './describeComment'
import { internalLinkPluginImpression } from './internalLinkPluginImpression'
import { PinCommentModal } from './PinCommentModal'

interface Props {
  comment: CompactComment
  /** The row's index in its part of the list, from 0. */
  index: number
  /** Only for the pinned comment at the top of the list. */
  pin?: { by?: string }
  /** Whether the list has fetched the like flags of all its rows. */
  skipIsCurrentUserLike?: boolean
  /** The replies. */
  children?: ReactNode
}

const HIGHLIGHT_TIME = 5000
const plugins = [internalLinkPluginImpression]

/** A comment with its actions. */
export function CommentItemView(props: Props) {
  const { comment, index, pin } = props
  const { highlightedCommentId, reply } = useCommentContext()
  const { trackEvent } = useTracking()
  const navigation = useNavigation()
  const openLink = useOpenAddress()
  const [dialog, setDialog] = useState<'DELETE' | 'PIN'>()
  const flags = useFlags(comment, Boolean(pin))
  const isReply = Boolean(comment.parentID)
  useEndOfHighlight(comment.id === highlightedCommentId)

  const openReportPage = () => {
    const { object } = comment
    const slug = (object && 'slug' in object ? object.slug : object?.id) ?? ''
    navigation.navigate('Report', { type: 'comment', slug, commentID: comment.id })
  }

  return (
    <Track part={toTrackingPart(comment, index)}>
      <ReactionHandlerActions
        objectID={comment.id}
        objectType="COMMENT"
        likeCount={comment.stats?.likeCount}
        skipIsCurrentUserLike={props.skipIsCurrentUserLike}
      >
        {(isLiked, likeCount, like, unlike) => (
          <CommentItem
            qaTag={`comment-${isReply ? 'reply' : 'parent'}-${index}`}
            isChildren={isReply}
            data={{ ...toItemData(comment, likeCount), pinData: pin }}
            config={isLiked ? new Set([...flags, 'LIKED']) : flags}
            commentRendererPlugin={plugins}
            action={{
              onClickReaction() {
                const { CLICK_LIKE_COMMENT, CLICK_UNLIKE_COMMENT } = EventTypes
                trackEvent({ name: isLiked ? CLICK_UNLIKE_COMMENT : CLICK_LIKE_COMMENT })
                if (isLiked) unlike()
                else like()
              },
              onClickReply() {
                trackEvent({ name: EventTypes.CLICK_REPLY_COMMENT })
                reply(comment)
              },
              onClickReport: openReportPage,
              onClickDelete: () => setDialog('DELETE'),
              onClickPin() {
                const { CLICK_PIN_COMMENT, CLICK_UNPIN_COMMENT } = EventTypes
                trackEvent({ name: pin ? CLICK_UNPIN_COMMENT : CLICK_PIN_COMMENT })
                setDialog('PIN')
              },
              onClickURL(url) {
                trackEvent({ name: EventTypes.CLICK_URL, context: { url } })
                openLink(url)
              },
            }}
          >
            {props.children}
          </CommentItem>
        )}
      </ReactionHandlerActions>
      {dialog === 'DELETE' && (
        <DeleteCommentModal comment={comment} onClose={() => setDialog(undefined)} />
      )}
      {dialog === 'PIN' && (
        <PinCommentModal
          comment={comment}
          isPinned={Boolean(pin)}
          onClose={() => setDialog(undefined)}
        />
      )}
    </Track>
  )
}

/** Flags for the `config` of `CommentItem`: how the comment is shown, and which actions this reader has. */
function useFlags(comment: CompactComment, isPinned: boolean) {
  const { reader, highlightedCommentId } = useCommentContext()
  const authorID = comment.author?.id ?? ''
  const isOwn = authorID === reader?.id
  const isBlocked = Boolean(reader?.blockedUserIDs?.includes(authorID))
  const mayPin = Boolean(reader) && !comment.parentID && getObjectAuthorID(comment) === reader?.id
  const flags = {
    PINNED: isPinned,
    HIGHLIGHTED: comment.id === highlightedCommentId,
    DELETED: Boolean(comment.deletedAt),
    BLOCKED: isBlocked,
    DISABLE_FOOTER: isBlocked || Boolean(comment.deletedAt),
    DISABLE_PIN: !mayPin,
    DISABLE_DELETE: !isOwn,
    DISABLE_REPORT: isOwn,
  }
  return new Set(
    Object.entries(flags)
      .filter(([, isSet]) => isSet)
      .map(([flag]) => flag),
  )
}

function useEndOfHighlight(isHighlighted: boolean) {
  const { highlight } = useCommentContext()
  const removeHighlight = useEffectEvent(() => highlight(''))
  useEffect(() => {
    if (!isHighlighted) return
    const timer = setTimeout(() => removeHighlight(), HIGHLIGHT_TIME)
    return () => clearTimeout(timer)
  }, [isHighlighted])
}
