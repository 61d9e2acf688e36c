import { useEffect, useEffectEvent, useRef } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { MentionText } from '@/uikit'
import { useCommentContext } from '../CommentContext'
import { onCommentPublished, type UnsentComment, unsentComments } from '../unsentComments'

/** The comment that was sent from this screen's text field, or restored in it, and isn't published yet. */
export function useUnsentComment() {
  const { storyId, reader, restoredComment, editor, repliedComment, closeReply } =
    useCommentContext()
  const unsent = useRef(restoredComment)

  const clearIfPublished = useEffectEvent(() => {
    const comment = unsent.current
    // Nothing to clear: this field has no unsent comment, or the published comment is another one.
    if (!comment || unsentComments.has(comment)) return
    unsent.current = undefined
    editor.current?.clear(comment.typedText)
    // If the reader has emptied the field (`discard`) and started another reply to the same comment, that reply stays
    // open.
    if (comment.typedText.text || editor.current?.isEmpty()) closeReply(comment.repliedComment)
  })
  useEffect(() => onCommentPublished(() => clearIfPublished()), [])

  const clearField = useEffectEvent(() => {
    unsent.current = undefined
    editor.current?.clear()
    closeReply(repliedComment)
  })
  const writerID = useRef(reader?.id)
  useEffect(() => {
    if (!reader) return
    // Text that a guest has typed stays after the login. Text that another user has typed is removed.
    if (writerID.current && writerID.current !== reader.id) clearField()
    writerID.current = reader.id
    if (unsent.current) unsent.current.writerID = reader.id
  }, [reader])

  /**
   * The id of the user who has typed the text in the field. It stays when their session expires. It is undefined for a
   * guest, and after a logout, which removes `AuthHelper.readerID`.
   */
  const getWriterID = () => writerID.current && AuthHelper.readerID

  const store = (comment: UnsentComment) => {
    if (unsent.current) unsentComments.delete(unsent.current)
    unsentComments.add(comment)
    unsent.current = comment
  }

  return {
    unsent,
    getWriterID,
    store,
    /** To be called with the field's text when the field unmounts. */
    storeTyped(typedText: MentionText) {
      const previous = unsent.current
      const isStored =
        previous?.typedText.text === typedText.text && previous.repliedComment === repliedComment
      if (!typedText.text || isStored) return
      const document = { document: '', type: 'SLATEJS' } as const
      const comment = { storyID: storyId, document }
      // A comment that was sent without success, and changed since, doesn't count as only typed: `discardTyped` would
      // delete it when the reader opens the sheet again.
      const isOnlyTyped = !previous || previous.isOnlyTyped
      const typed = { comment, typedText, repliedComment, publishedAfter: 0, isOnlyTyped }
      store({ ...typed, writerID: getWriterID() })
    },
    /** To be called when the reader has emptied the field: the next text is another comment. */
    discard() {
      const discarded = unsent.current
      if (!discarded) return
      unsentComments.delete(discarded)
      // The request of the discarded comment may still succeed. Then `clearIfPublished` must not remove the next text.
      const typedText = { text: '', mentions: [], caret: 0 }
      unsent.current = { ...discarded, typedText, isOnlyTyped: true }
    },
  }
}
