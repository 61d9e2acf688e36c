import { useEffect, useEffectEvent, useRef } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { MentionText } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { keepUnsent, type UnsentComment } from '../unsentComments'

/** What the field of this screen shows of a comment that was sent and doesn't stand yet. */
export function useHeldComment() {
  const { storyId, reader, leftUnsent, editor, repliedComment, closeReply } = useCommentContext()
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

  /** Whose words stand in the field, also after a session that ended by itself. */
  const getWriterID = () => writerID.current && AuthHelper.readerID

  return {
    held,
    hold,
    getWriterID,
    keepTyped(written: MentionText) {
      const before = held.current?.isDropped ? undefined : held.current
      const isKept =
        before?.written.text === written.text && before.repliedComment === repliedComment
      if (!written.text || isKept) return
      const document = { document: '', type: 'SLATEJS' } as const
      const typed = { comment: { storyID: storyId, document }, written, repliedComment, since: 0 }
      // What was sent in vain comes back after the sheet was closed too, also when it was changed since.
      const isOnlyTyped = !before || before.isOnlyTyped
      const unsent = { ...typed, writerID: getWriterID(), isOnlyTyped, clearFields: new Map() }
      keepUnsent(unsent, before)
    },
    /** The reader has emptied the field. What they type from now on is no part of it. */
    drop() {
      const dropped = held.current
      if (!dropped) return
      dropped.isDropped = true
      dropped.clearFields.set(editor, () => {
        held.current = undefined
        // The next words would go out as one more answer.
        if (editor.current?.isEmpty()) closeReply(dropped.repliedComment)
      })
    },
  }
}
