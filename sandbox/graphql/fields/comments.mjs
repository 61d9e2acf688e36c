/*
 * Serves comments, replies and pins from the in-memory `world`, and changes them in place. Reads
 * gather a story's comments, split parents from replies by `parentID`, and pass the list to
 * `page`. Writes first pass `requireAgreedReader`, then look up their target and throw before
 * anything is stored if it is missing. Pins live apart from the comments, one for each story, in
 * `world.pins`.
 */
import { rewriteJson } from '../../../src/testing/rewriteJson.js'
import { newComment, storyIDOf } from '../../content/comments.mjs'
import { documentOf } from '../../content/document.mjs'
import { ApiError, notFound } from '../apiError.mjs'
import { requireAgreedReader } from '../guards.mjs'
import { newestFirst, page } from '../paging.mjs'

const parents = comments => comments.filter(({ parentID }) => !parentID)

function findComment(world, id) {
  const comment = world.find('COMMENT', id)
  if (!comment) throw notFound('comment')
  return comment
}

export const Query = {
  FindAllParentCommentsByStoryID(_source, args, { world }) {
    // Without `excludePinned`, or without a pin, this is a falsy value that equals no comment id,
    // so the filter below removes nothing.
    const pinned = args.excludePinned && world.pins.get(args.storyID)?.pinnedObject.id
    const comments = parents(world.commentsOf(args.storyID)).filter(({ id }) => id !== pinned)
    return page(comments, args, { needsTime: true })
  },
  FindAllChildCommentsByParentID: (_source, args, { world }) =>
    page(repliesTo(world, args.parentID), args),
  // A reply is shown through its parent: the page holds the parent with the reply attached. The
  // parent is copied, so that the highlight doesn't stay on the stored comment.
  FindAllCommentsByHighlightedIDAndStorySlug(_source, args, { world }) {
    const comment = findComment(world, args.highlightedID)
    if (!comment.parentID) return page([comment], { ...args, cursorType: 'PAGE' })
    const parent = findComment(world, comment.parentID)
    return page([{ ...parent, highlightedChildComment: comment }], { ...args, cursorType: 'PAGE' })
  },
  FindAllCommentsByUserID: (_source, args, { world }) =>
    page(newestFirst(world.commentsBy(args.userID)), args),
  FindCommentByID: (_source, { commentID }, { world }) => findComment(world, commentID),
  FindPinCommentByStoryID: (_source, { storyID }, { world }) => world.pins.get(storyID),
}

export const Comment = {
  recentChildren: (comment, args, { world }) => page(repliesTo(world, comment.id), args),
}

export const Mutation = {
  CreateComment(_source, { comment: input }, context) {
    const author = requireAgreedReader(context)
    const { world } = context
    const storyType = input.storyType ?? 'STORY'
    const object = world.find(storyType, input.storyID)
    if (!object) throw notFound('story')
    if (object.isDisableComment) {
      throw new ApiError('PermissionDenied: comments are closed', { code: 'PermissionDenied' })
    }
    // The id starts with the story's id because `repliesTo` derives the story from a parent's id.
    // With story `abc` and a serial of 7, the id is `abc-1007` and the serial becomes 8.
    const id = `${input.storyID}-${1000 + world.serial++}`
    const comment = newComment({
      id,
      author,
      object,
      storyType,
      parentID: input.parentID || null,
      mentionedUserIDs: input.mentionedUserIDs ?? [],
      createdAt: new Date().toISOString(),
      document: documentOf(
        `comment-${id}`,
        rewriteJson(input.document.document),
        input.document.type,
      ),
    })
    // The new comment goes to the front and is stored nowhere else here, so `commentsOf` has to
    // hand out the stored array itself.
    world.commentsOf(input.storyID).unshift(comment)
    return comment
  },
  DeleteCommentByID(_source, { objectID }, context) {
    const reader = requireAgreedReader(context)
    const comment = findComment(context.world, objectID)
    // Compares objects, not ids, so the guard must return the same user object that
    // `CreateComment` stored as the author.
    if (comment.author !== reader) {
      throw new ApiError('PermissionDenied: not your comment', { code: 'PermissionDenied' })
    }
    // A deleted comment stays in the list with `deletedAt` set, so a second deletion is answered
    // as if the comment didn't exist.
    if (comment.deletedAt) throw notFound('comment')
    comment.deletedAt = new Date().toISOString()
    return comment
  },
  PinComment(_source, { pinComment }, context) {
    requireAgreedReader(context)
    const comment = findComment(context.world, pinComment.commentID)
    const pin = pinOf(comment, pinComment, true)
    // Keyed by story, so pinning a second comment replaces the first pin.
    context.world.pins.set(pinComment.storyID, pin)
    return pin
  },
  UnpinComment(_source, { unpinComment }, context) {
    requireAgreedReader(context)
    // `Map.delete` returns false if the story has no pin, which makes a separate lookup
    // unnecessary.
    if (!context.world.pins.delete(unpinComment.storyID)) throw notFound('pin')
    return pinOf(findComment(context.world, unpinComment.commentID), unpinComment, false)
  },
}

const repliesTo = (world, parentID) =>
  world.commentsOf(storyIDOf(parentID)).filter(comment => comment.parentID === parentID)

const pinOf = (comment, { userType }, isPinned) => ({
  __typename: 'PinnedComment',
  pinnedBy: userType,
  pinnedObject: { ...comment, isPinned },
})
