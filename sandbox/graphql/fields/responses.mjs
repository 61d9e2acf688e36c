/*
 * Keeps the likes, reactions and reports of readers in `world` and answers queries about them.
 * Likes and reactions are stored in maps under a key of reader, object type and object ID, so a
 * reader has at most one of each per object. The totals are kept apart from these records, so each
 * change must update both the map and the count. Reaction changes all pass through react(), while
 * the mutations around it check the agreement to the terms and whether an entry exists.
 */
import { seeded } from '../../pictures/random.mjs'
import { internal, notFound } from '../apiError.mjs'
import { requireAgreedReader, requireReader } from '../guards.mjs'
import { newestFirst, page } from '../paging.mjs'

const emoji = {
  LIKE: '👍',
  FUNNY: '😂',
  SHOCKED: '😮',
  SAD: '😢',
  ANGRY: '😡',
  USEFUL: '💡',
}
const keyOf = ({ objectType, objectID }) => `${objectType} ${objectID}`
/**
 * The reader comes first because ownOf finds a reader's entries by this prefix. Reader 7 and story
 * 42 give "7 STORY 42".
 */
const ownKey = (reader, input) => `${reader.id} ${keyOf(input)}`

/**
 * A visitor who isn't signed in has no likes. Without the check for `reader`, ownKey would fail on
 * the missing id.
 */
const likes = (reader, input, world) => Boolean(reader && world.likes.has(ownKey(reader, input)))

/** Likes are counted on the record itself, reactions in `world.reactionCounts`. */
function countLike(world, input, change) {
  const object = world.find(input.objectType, input.objectID)
  // An object that isn't found is skipped, so the like itself is still stored or removed.
  if (!object) return
  if (object.stats) object.stats.likeCount += change
  else object.likeCount += change
}

/** A count of 0 for each reaction type, for a story that has just been published. */
export const withoutReactions = () => new Map(Object.keys(emoji).map(type => [type, 0]))

/**
 * The counts are drawn on the first request for an object and then kept, because react() changes
 * this same map in place. The seed contains the object's key, so the numbers don't depend on which
 * object is asked for first.
 */
export function reactionCounts(world, input) {
  const key = keyOf(input)
  if (!world.reactionCounts.has(key)) {
    const random = seeded(`reactions ${key}`)
    const counts = Object.keys(emoji).map(type => [
      type,
      random.chance(0.7) ? random.whole(1, 90) : 0,
    ])
    world.reactionCounts.set(key, new Map(counts))
  }
  return world.reactionCounts.get(key)
}

/** Each type has an entry, even with a count of 0, because the app only updates existing entries. */
export const reactionCountOf = (world, input) => {
  // The entries follow the order of `emoji`, since the map was filled from its keys.
  const details = [...reactionCounts(world, input)].map(([reactionType, count]) => ({
    __typename: 'ReactionCountEntry',
    reactionType,
    count,
  }))
  return {
    __typename: 'ReactionCount',
    total: details.reduce((sum, { count }) => sum + count, 0),
    details,
  }
}

/**
 * Sets, replaces or removes a reader's reaction and keeps the counts in step. The old reaction is
 * subtracted before the new one is added: with LIKE 5 and SAD 3, a change from LIKE to SAD gives 4
 * and 4. Without a reactionType the reaction is only removed, and the removed record is returned.
 * Permissions aren't checked here, so callers must do it.
 */
export function react(world, reader, input, reactionType) {
  const counts = reactionCounts(world, input)
  const key = ownKey(reader, input)
  const before = world.reactions.get(key)
  if (before) counts.set(before.reactionType, counts.get(before.reactionType) - 1)
  world.reactions.delete(key)
  if (!reactionType) return before
  counts.set(reactionType, (counts.get(reactionType) ?? 0) + 1)
  const reaction = {
    __typename: 'UserReaction',
    id: `reaksi-${key.replaceAll(' ', '-')}`,
    reactionType,
    objectType: input.objectType,
    object: world.find(input.objectType, input.objectID),
    createdAt: new Date().toISOString(),
  }
  world.reactions.set(key, reaction)
  return reaction
}

/**
 * Serves both update and delete, where a null reactionType means delete. Both need an existing
 * reaction, while CreateReaction needs that there is none.
 */
function changeReaction(context, input, reactionType) {
  const reader = requireAgreedReader(context)
  if (!context.world.reactions.has(ownKey(reader, input))) throw notFound('reaction')
  return react(context.world, reader, input, reactionType)
}

/**
 * The space after the id matters: without it, reader 1 would also get the entries of reader 12.
 * These records have only createdAt as a time, so newestFirst sorts by that.
 */
const ownOf = (entries, reader) =>
  newestFirst(
    [...entries].filter(([key]) => key.startsWith(`${reader.id} `)).map(([, value]) => value),
  )

export const Query = {
  IsCurrentUserLikeObjectIDAndObjectType: (_source, input, context) =>
    likes(requireReader(context), input, context.world),
  // Works without a signed-in reader too, and then each flag is false.
  DoesCurrentUserLikeObjects: (_source, { objects }, { reader, world }) =>
    objects.map(input => ({
      __typename: 'LikedObject',
      ...input,
      userFlag: { __typename: 'LikeFlag', isLiked: likes(reader, input, world) },
    })),
  // ownOf reads nothing but the id, so a plain object is enough to list the likes of any user.
  FindAllObjectsLikedByUserID: (_source, args, { world }) =>
    page(ownOf(world.likes, { id: args.userID }), args),
  CountReactionOnObject: (_source, input, { world }) => reactionCountOf(world, input),
  FindCurrentUserReactionOnObject: (_source, input, { reader, world }) =>
    reader && world.reactions.get(ownKey(reader, input)),
  FindCurrentUserReactions: (_source, args, context) =>
    page(ownOf(context.world.reactions, requireReader(context)), args),
  GetAllReactionTypes: () =>
    ['STORY', 'QUICK_STORY', 'VIDEO_STORY', 'COMMENT'].map(objectType => ({
      __typename: 'ObjectReactionTypes',
      objectType,
      emojiWithReactionTypes: Object.entries(emoji).map(([reactionType, sign]) => ({
        __typename: 'EmojiWithReactionType',
        reactionType,
        emoji: sign,
      })),
    })),
}

export const Mutation = {
  CreateLike(_source, { like }, context) {
    const reader = requireAgreedReader(context)
    const { world } = context
    const key = ownKey(reader, like)
    // This check comes before countLike, so a repeated request can't raise the count twice.
    if (world.likes.has(key)) throw internal('rpc error: code = Internal desc = data exist')
    const record = {
      __typename: 'Like',
      id: `suka-${key.replaceAll(' ', '-')}`,
      user: reader,
      objectType: like.objectType,
      object: world.find(like.objectType, like.objectID),
      createdAt: new Date().toISOString(),
    }
    world.likes.set(key, record)
    countLike(world, like, 1)
    return record
  },
  Unlike(_source, { like }, context) {
    const key = ownKey(requireAgreedReader(context), like)
    const record = context.world.likes.get(key)
    if (!record) throw notFound('like')
    countLike(context.world, like, -1)
    context.world.likes.delete(key)
    return record
  },
  CreateReaction(_source, { userReaction }, context) {
    const reader = requireAgreedReader(context)
    if (context.world.reactions.has(ownKey(reader, userReaction))) {
      throw internal('rpc error: code = Internal desc = data exist')
    }
    return react(context.world, reader, userReaction, userReaction.reactionType)
  },
  UpdateReaction: (_source, { userReaction }, context) =>
    changeReaction(context, userReaction, userReaction.reactionType),
  DeleteReaction: (_source, { userReaction }, context) =>
    changeReaction(context, userReaction, null),
  CreateReport(_source, { report }, context) {
    const reader = requireAgreedReader(context)
    // One value for both times, so a new report has equal createdAt and updatedAt.
    const at = new Date().toISOString()
    const record = {
      __typename: 'Report',
      id: `laporan-${context.world.serial++}`,
      userID: reader.id,
      ...report,
      createdAt: at,
      updatedAt: at,
      deletedAt: null,
    }
    context.world.reports.push(record)
    return record
  },
}
