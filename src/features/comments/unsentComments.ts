import type { CompactComment, CreateCommentVariables } from '@/core/data/types'
import type { MentionText } from '@/uikit'

type Comment = CreateCommentVariables['comment']

/**
 * A comment that was sent and doesn't stand yet: it is on its way, has failed or waits for a login. Or one
 * that is still being written, in a sheet that another screen covers.
 */
export interface UnsentComment {
  comment: Comment
  writerID: string | undefined
  written: MentionText
  repliedComment: CompactComment | undefined
  /** When the newest comment was written that was there before. */
  since: number
  isOnlyTyped?: boolean
  /** Set once the reader has emptied the field. */
  isDropped?: boolean
  /** By the screen whose field shows it. */
  clearFields: Map<object, () => void>
}

const unsent = new Set<UnsentComment>()

export function keepUnsent(comment: UnsentComment, inPlaceOf: UnsentComment | undefined) {
  if (inPlaceOf) unsent.delete(inPlaceOf)
  unsent.add(comment)
}

/** To be called when the reader opens the sheet, who has closed it before. */
export function forgetTyped(storyID: string) {
  for (const kept of unsent) {
    if (kept.isOnlyTyped && kept.comment.storyID === storyID) unsent.delete(kept)
  }
}

/** What stands in the field again when comments are opened, or opened to answer the one given. */
export const findUnsent = (
  storyID: string,
  writerID: string | undefined,
  answered: CompactComment | undefined,
) =>
  [...unsent].findLast(
    ({ comment, repliedComment, isDropped, ...kept }) =>
      !isDropped &&
      comment.storyID === storyID &&
      // What a guest has written goes on with the login.
      (kept.writerID ?? writerID) === writerID &&
      (!answered || answered.id === repliedComment?.id),
  )

export const isSameComment = (one: Comment, other: Comment) =>
  one.storyID === other.storyID &&
  one.parentID === other.parentID &&
  one.document.document === other.document.document

/** To be called once a comment stands, whoever sent it. */
export function clearUnsent(comment: Comment) {
  for (const kept of unsent) {
    if (!isSameComment(kept.comment, comment)) continue
    unsent.delete(kept)
    for (const clear of kept.clearFields.values()) clear()
  }
}
