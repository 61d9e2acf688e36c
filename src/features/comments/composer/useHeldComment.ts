import { useEffect, useEffectEvent, useRef } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { useCommentContext } from '../CommentContext'
import type { UnsentComment } from '../unsentComments'

/** What the field of this screen shows of a comment that was sent and doesn't stand yet. */
export function useHeldComment() {
  const { reader, leftUnsent, editor, repliedComment, closeReply } = useCommentContext()
  const held = useRef<UnsentComment>(undefined)

  const hold = (comment: UnsentComment) => {
    held.current = comment
    comment.clearFields.set(editor, () => {
      held.current = undefined
      editor.current?.clear(comment.written)
      closeReply(comment.repliedComment)
    })
  }
  const holdAgain = useEffectEvent(hold)
  useEffect(() => {
    if (leftUnsent) holdAgain(leftUnsent)
  }, [leftUnsent])

  const startAnew = useEffectEvent(() => {
    held.current = undefined
    editor.current?.clear()
    closeReply(repliedComment)
  })
  const writerID = useRef(reader?.id)
  useEffect(() => {
    if (!reader) return
    // What a guest has written goes on with the login, but nobody gets another reader's words.
    if (writerID.current && writerID.current !== reader.id) startAnew()
    writerID.current = reader.id
    if (held.current) held.current.writerID = reader.id
  }, [reader])

  return {
    held,
    hold,
    /** Whose words stand in the field, also after a session that ended by itself. */
    getWriterID: () => writerID.current && AuthHelper.readerID,
    /** The reader doesn't want it any more. */
    drop: () => {
      if (held.current) held.current.isDropped = true
    },
  }
}
