import { plannedComments } from './comments.mjs'

const objectTypeOf = ({ __typename }) => __typename.replace(/\B[A-Z]/g, '_$&').toUpperCase()

/** For each account more than a page of notifications in each tab, newest first. */
export function createNotifications(world) {
  const posts = choosePosts(world)
  return new Map(
    world.accounts.map(({ user }) => {
      const lists = [contentRows(world), activityRows(world, user, posts)]
      const notifications = lists.flatMap((rows, list) =>
        rows.map(([actionType, object, more], index) => ({
          __typename: 'Notification',
          id: `notif-${user.id}-${list + 1}-${index + 1}`,
          createdAt: world.clock.ago({ minutes: 12 + index * 190 }),
          objectType: objectTypeOf(object),
          object,
          actionType,
          actionID: `aksi-${index + 1}`,
          isSeen: index > 2,
          actionObject: null,
          toUser: user,
          fromUser: world.writers[(index * 5 + 3) % world.writers.length],
          ...more,
        })),
      )
      return [user.id, notifications]
    }),
  )
}

export const invitationsAmong = notifications =>
  notifications
    .map(({ object }) => object)
    .filter(({ __typename }) => __typename === 'PublisherUserInvitation')

const listed = world => world.stories.filter(({ isHidden }) => !isHidden)

function contentRows(world) {
  const stories = listed(world)
  const premium = stories.filter(({ collection }) => collection?.category === 'LORVANTAPLUS')
  const thread = world.collections.find(({ slug }) => slug === 'letusan-gunung-sanggara')
  const recommended = story => ['EDITORIAL_STORY_RECOMMENDATION', story]
  return [
    ['RUNNING_NEWS_UPDATE', thread, { fromUser: null }],
    recommended(stories[2]),
    ['DAILY_DIGEST', world.digests[0]],
    ['COLLECTION_STORY_NOTIFICATION', premium[0]],
    ...stories.slice(12, 19).map(recommended),
    ['DAILY_DIGEST', world.digests[1]],
    ['COLLECTION_STORY_NOTIFICATION', premium[1]],
    ...stories.slice(19, 28).map(recommended),
    // Kinds that the app doesn't request.
    ['SEGMENTED_CHANNEL_NOTIFICATION', stories[5]],
    ['STICKY_STORY', stories[11]],
  ]
}

/**
 * Chooses the comments and stories that the notifications are about. Each comment is the newest one on its content that
 * isn't a reply.
 */
function choosePosts(world) {
  const commentOn = list =>
    world.commentsOf(list.find(({ id }) => plannedComments(id) > 0).id).find(one => !one.parentID)
  const stories = listed(world)
  return {
    onStory: commentOn(stories.slice(1)),
    onVideo: commentOn(world.videoStories),
    onQuickStory: commentOn(world.quickStories),
    onAudio: commentOn(world.audioStories),
    own: stories.find(story => !story.publisher),
    deleted: ['INTERNAL_LORVANTA', 'PUBLISHER_WRITER'].map(deleter =>
      world.stories.find(story => story.deletionInfo?.deleterType === deleter),
    ),
  }
}

function activityRows(world, user, posts) {
  const { clock, writers, publishers } = world
  const { onStory, onVideo, onQuickStory, onAudio, own, deleted } = posts
  const invitation = (level, publisher) => ({
    __typename: 'PublisherUserInvitation',
    id: `undangan-${level.toLowerCase()}-${user.id}`,
    publisher,
    email: user.email,
    userID: user.id,
    user,
    statusJoin: 'PENDING',
    level,
    createdAt: clock.ago({ hours: 30 }),
  })
  const draft = {
    __typename: 'Draft',
    id: 'draf-lama',
    title: 'Catatan dari Peron Dua',
    slug: 'catatan-dari-peron-dua',
    attributes: { __typename: 'DraftAttributes', isShowOnApp: true, isShowOnWeb: true },
  }
  const submission = status => ({
    __typename: 'StoryPublicationSubmission',
    id: `kiriman-${status.toLowerCase()}-${user.id}`,
    status,
    verdict: status === 'REJECTED' ? 'REJECTED_SPAM' : 'APPROVED',
    draft: status === 'APPROVED' ? null : draft,
    story: status === 'APPROVED' ? own : null,
    remark: 'Terima kasih sudah mengirim.',
    createdAt: clock.ago({ hours: 26 }),
  })
  const scheduled = {
    __typename: 'ScheduledDraft',
    draft: { ...draft, id: 'draf-terjadwal', title: 'Sepuluh Warung yang Buka Sebelum Subuh' },
    story: null,
    schedule: {
      __typename: 'DraftSchedule',
      id: 'jadwal-1',
      scheduledFor: clock.ago({ hours: -20 }),
    },
  }
  const pin = (pinnedBy, pinnedObject) => ({ __typename: 'PinnedComment', pinnedBy, pinnedObject })
  const report = (type, description = '') => ({
    actionObject: {
      __typename: 'Report',
      id: `laporan-${type}`,
      description,
      type,
      userID: writers[7].id,
    },
  })
  const written = ({ id, author }) => ({ actionID: id, fromUser: author })

  return [
    ['COMMENT', onStory, written(onStory)],
    ['FOLLOW', writers[3], { fromUser: writers[3] }],
    ['INVITE_PUBLISHER_WRITER', invitation('WRITER', publishers[6])],
    ['INVITE_PUBLISHER_OWNER', invitation('OWNER', publishers[5])],
    ['LIKE', own],
    ['COMMENT', onStory.object, written(onStory)],
    ['REJECT_STORY_PUBLICATION_SUBMISSION', submission('REJECTED')],
    ['MENTION', onQuickStory, written(onQuickStory)],
    ['REPORT', own, report('OTHERS', 'Judulnya menyesatkan')],
    ['LIKE', onStory],
    ['APPROVE_STORY_PUBLICATION_SUBMISSION', submission('APPROVED')],
    ['PINNED_COMMENT', pin('AUTHOR', onStory)],
    ['SCHEDULE_STORY_PUBLICATION_SUBMISSION', scheduled],
    ['DELETE_STORY', deleted[0]],
    ['LIKE', onVideo.object],
    ['CREATE_PUBLISHER_USER_INVITATION', invitation('READER', publishers[4])],
    ['COMMENT', onVideo.object, written(onVideo)],
    ['REPORT', onStory, report('SPAM')],
    ['LIKE', onAudio],
    ['PINNED_COMMENT', pin('ADMIN', onVideo)],
    ['REPORT', onVideo.object, report('HARMFUL')],
    ['DELETE_STORY', deleted[1]],
    ['TOP_COMMENT', onStory],
    // Kinds that the app doesn't request or doesn't show.
    ['EDITORS_PICK', own],
    ['USER_REACTION', own],
    ['LIKE', onQuickStory.object],
  ]
}
