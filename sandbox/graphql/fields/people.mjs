/*
 * Handles profiles, follows, blocks and uploaded pictures. Real follows are records in
 * `world.follows`, and the follower and following lists mix them with generated ones, so that
 * profiles look populated. Lists and counts use the same helpers and therefore agree. The
 * `world.accounts` users are kept out of the generated part, so what they follow is what was
 * recorded for them.
 */
import { changeContacts, consumeCaptcha } from '../../accountRules.mjs'
import { seeded } from '../../pictures/random.mjs'
import { ApiError, internal } from '../apiError.mjs'
import { accountError, requireAgreedReader, requireReader } from '../guards.mjs'
import { page } from '../paging.mjs'

/**
 * Other code takes this key apart: `followersOf` matches its end and reads the user id up to the
 * first space, so ids must not contain spaces.
 */
const followKey = (userID, { objectType, objectID }) => `${userID} ${objectType} ${objectID}`

/** The followers that a profile has from the start, so that no list of followers is empty. */
const earlierFollowers = (world, { objectID, objectType }) => {
  // The seed text names just the followed object, so the draw doesn't depend on who asks.
  const random = seeded(`followers ${objectType} ${objectID}`)
  const others = world.writers.filter(({ id, status }) => id !== objectID && status === 'ACTIVE')
  // At least 13, because `followersOf` removes up to two of them, and the rest must fill more than one page.
  return random.shuffle(others).slice(0, random.whole(13, 23))
}

const followersOf = (world, input) => {
  // The leading space makes the whole type match. Without it, `STORY 5` would also match a key
  // that ends in `QUICK_STORY 5`.
  const suffix = ` ${input.objectType} ${input.objectID}`
  const own = [...world.follows.keys()]
    .filter(key => key.endsWith(suffix))
    .map(key => world.users.find(({ id }) => id === key.split(' ')[0]))
  // Recorded followers come first, and the set removes those drawn a second time. An account's
  // user stays only with a recorded follow, and ids that no longer match a user are dropped.
  return [...new Set([...own, ...earlierFollowers(world, input)])].filter(
    user => user && (own.includes(user) || !world.accounts.some(account => account.user === user)),
  )
}

const followedBy = (world, userID, objectType) =>
  [...world.follows.values()].filter(
    follow => follow.userID === userID && follow.objectType === objectType,
  )

/** A user in `world.accounts` follows nobody at the start. All others follow nine writers. */
function usersFollowedBy(world, userID) {
  // A followed user who can't be found gives an empty value here, which the last line filters out.
  const own = followedBy(world, userID, 'USER').map(({ objectID }) => world.find('USER', objectID))
  const isReader = world.accounts.some(({ user }) => user.id === userID)
  const others = world.writers.filter(({ id }) => id !== userID && world.find('USER', id))
  const earlier = isReader ? [] : seeded(`follows ${userID}`).shuffle(others).slice(0, 9)
  return [...new Set([...own, ...earlier])].filter(Boolean)
}

export const Query = {
  FindCurrentUser: (_source, _args, context) => requireReader(context),
  // Publishers and users share one space of slugs, and a publisher wins if both match.
  FindProfileBySlug: (_source, { slug }, { world }) =>
    world.publishers.find(publisher => publisher.slug === slug) ??
    world.users.find(user => user.username === slug && !user.deletedAt),
  FindAllFollowersByObjectIDAndObjectType: (_source, args, { world }) =>
    page(followersOf(world, args), args),
  FindAllUsersFollowedByUserID: (_source, args, { world }) =>
    page(usersFollowedBy(world, args.userID), args),
  // Generated follows exist for users alone, so other types count just the recorded ones.
  FindCountFollowedByUserIDAndObjectType: (_source, { userID, objectType }, { world }) =>
    (objectType === 'USER' ? usersFollowedBy(world, userID) : followedBy(world, userID, objectType))
      .length,
  FindCountFollowerByObjectIDAndObjectType: (_source, args, { world }) =>
    followersOf(world, args).length,
  IsUserFollowingObjectIDAndObjectType: (_source, args, context) =>
    context.world.follows.has(followKey(requireReader(context).id, args)),
  FindCurrentUserResourceAbilities(_source, _args, context) {
    // Only `publish_own_story` depends on the role, matching the check in `PublishDraftToStory`.
    const isModerated = requireReader(context).role.slug === 'basic'
    return ['story', 'draft', 'polling', 'recipe'].map(resource => ({
      __typename: 'ResourceActions',
      resource,
      actionAbilities: ['create', 'update', 'delete', 'publish_own_story'].map(action => ({
        __typename: 'ActionAbility',
        action,
        isAllowed: action !== 'publish_own_story' || !isModerated,
      })),
    }))
  },
}

export const Mutation = {
  Follow(_source, { follow }, context) {
    const reader = requireAgreedReader(context)
    const key = followKey(reader.id, follow)
    // A repeated follow is an error rather than a silent success, and the first record is left as
    // it was.
    if (context.world.follows.has(key)) {
      throw internal('rpc error: code = Internal desc = pq: duplicate key value')
    }
    const record = {
      __typename: 'Follow',
      id: `ikut-${key.replaceAll(' ', '-')}`,
      userID: reader.id,
      ...follow,
      createdAt: new Date().toISOString(),
    }
    context.world.follows.set(key, record)
    return record
  },
  Unfollow(_source, { follow }, context) {
    const key = followKey(requireAgreedReader(context).id, follow)
    // Fetched before deletion, because the removed record is the response.
    const record = context.world.follows.get(key)
    if (!record) throw new ApiError('Follow not found', { code: 'NotFound' })
    context.world.follows.delete(key)
    return record
  },
  BlockUser(_source, { userID }, context) {
    const reader = requireAgreedReader(context)
    // Checked before the id is added, so the list ends at ten. Below that, the set makes blocking
    // the same user twice harmless.
    if (reader.blockedUserIDs.length >= 10) throw accountError('reached maximum block count')
    reader.blockedUserIDs = [...new Set([...reader.blockedUserIDs, userID])]
    return true
  },
  UnblockUser(_source, { userID }, context) {
    const reader = requireAgreedReader(context)
    reader.blockedUserIDs = reader.blockedUserIDs.filter(id => id !== userID)
    return true
  },
  UpdateCurrentUser(_source, { user: changes }, context) {
    const reader = requireReader(context)
    // Contacts and picture ids are split off because they need their own handling. Left in
    // `written`, they would be copied onto the reader as they are.
    const { profilePictureMediaID, coverPictureMediaID, phone, email, ...written } = changes
    // The checks that can throw come before `Object.assign`, so a refused update leaves the name
    // and text unchanged. The captcha step runs first, even for input that is then refused.
    consumeCaptcha(context)
    // A field that wasn't sent becomes the text "undefined" here, which doesn't match.
    if (/judi|slot gacor/i.test(`${written.name} ${written.aboutMe}`)) {
      throw accountError('user profile contains prohibited phrase(s)')
    }
    changeContacts(context.world, reader, { phone, email })
    Object.assign(reader, written, { updatedAt: new Date().toISOString() })
    // If the picture hasn't changed, the app sends the id of the old one, which isn't an upload.
    const { uploads } = context.world
    reader.profilePictureMedia = uploads.get(profilePictureMediaID) ?? reader.profilePictureMedia
    reader.coverPictureMedia = uploads.get(coverPictureMediaID) ?? reader.coverPictureMedia
    return reader
  },
  CreateMedia(_source, { media }, context) {
    requireReader(context)
    // `id` comes after the spread so that the input can't replace it, while `internalTags` comes
    // before as a default that the input may override.
    const record = {
      __typename: 'Media',
      internalTags: [],
      ...media,
      id: `unggah-${context.world.serial++}`,
    }
    // Stored by id, which is how `UpdateCurrentUser` and the lead media of a draft find the upload
    // later.
    context.world.uploads.set(record.id, record)
    return record
  },
}
