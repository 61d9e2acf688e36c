import type { ReactNode } from 'react'
import { ActivityIndicator } from 'react-native'
import type { CompactComment } from '@/core/data/types'
import { t } from '@/shell/texts'
import { AppUpdateRibbon } from '@/shell/updates/AppUpdateRibbon'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, CommentEditor, colors, Text, useTheme, View } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { StickyViewWrapper } from './StickyViewWrapper'
import { useMentionedUsers } from './useMentionedUsers'
import { useSubmitComment } from './useSubmitComment'

interface Props {
  autoFocus?: boolean
  /** Shows only the buttons. */
  disableComment?: boolean
  /**
   * For a sheet, which unmounts while another screen covers it. The typed text is stored, and restored with the sheet.
   */
  isInSheet?: boolean
  /** Called for a tap on the text field instead of focusing it. For a page that opens another one to write comments. */
  onTouchOverlay?: () => void
  /** The buttons beside the text field. Hidden while the field is focused, and while a comment is being sent. */
  children?: ReactNode
}

/** The bar with the text field for comments and replies. */
export function StickyComment({ isInSheet, onTouchOverlay, children, ...props }: Props) {
  const { repliedComment, closeReply, restoredComment, editor } = useCommentContext()
  const { trackEvent } = useTracking()
  const { submit, isSending, discard, storeTyped } = useSubmitComment()
  const findUsers = useMentionedUsers()

  return (
    <StickyViewWrapper isInSheet={isInSheet} hideKeyboardEvent={() => editor.current?.blur()}>
      {onTouchOverlay && <AppUpdateRibbon />}
      {repliedComment && (
        <ReplyTarget comment={repliedComment} onClose={() => closeReply(repliedComment)} />
      )}
      <CommentEditor
        editorRef={handle => {
          editor.current = handle
        }}
        autoFocus={props.autoFocus}
        value={restoredComment?.typedText}
        hideFormInput={props.disableComment}
        enableOverlay={Boolean(onTouchOverlay)}
        onTouchOverlay={() => {
          trackEvent({ name: EventTypes.CLICK_COMMENT_AREA })
          onTouchOverlay?.()
        }}
        addressee={getAddressee(repliedComment)}
        userFetcher={findUsers}
        submitLoading={isSending}
        onCommentSubmit={(document, _clear, mentionedUserIDs, typedText) => {
          const user_mention = mentionedUserIDs.length ? 'yes' : 'no'
          trackEvent({ name: EventTypes.CLICK_POST_COMMENT, context: { user_mention } })
          editor.current?.blur()
          void submit(document, mentionedUserIDs, typedText)
        }}
        onEmpty={discard}
        onLeave={isInSheet ? storeTyped : undefined}
        handleTouch={() => trackEvent({ name: EventTypes.CLICK_COMMENT_AREA })}
        onClickMention={() => trackEvent({ name: EventTypes.CLICK_MENTION })}
        onViewMentionList={() => trackEvent({ name: EventTypes.SCROLL_VIEW_MENTION })}
        buttonGroupComponent={isSending ? <Sending /> : children}
        qaTag={{ commentEditor: 'input-comment', commentSendButton: 'btn-send-comment' }}
      />
    </StickyViewWrapper>
  )
}

/** Replies are only one level deep, so a reply to a reply starts with a mention of the user who is replied to. */
function getAddressee(comment: CompactComment | undefined) {
  if (!comment?.parentID || !comment.author) return undefined
  const { id, name, username } = comment.author
  return { id, name: name ?? '', username: username ?? '' }
}

function ReplyTarget({ comment, onClose }: { comment: CompactComment; onClose: () => void }) {
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent="space-between"
      backgroundColorScheme="secondary"
      paddingX={16}
      paddingY={6}
    >
      <View flexShrink={1}>
        <Text size="small" colorScheme="secondary">
          {t('comment:reply-comment-to', { target: comment.author?.name })}
        </Text>
      </View>
      <Button
        variant="text"
        size="x-small"
        icon="close"
        noPadding
        qaTag="btn-close-reply"
        onClick={onClose}
      />
    </View>
  )
}

function Sending() {
  const { common } = useTheme()
  return (
    <View marginLeft={16} qaTag="submit-comment-loading">
      <ActivityIndicator size="large" color={colors[common.component.text]} />
    </View>
  )
}
