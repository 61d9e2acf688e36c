import { addActivity } from './content/activity.mjs'
import { createComments, plannedComments, storyIDOf } from './content/comments.mjs'
import { approvalsOf, createDrafts } from './content/drafts.mjs'
import { createContent } from './content/index.mjs'
import { createNotifications, invitationsAmong } from './content/notifications.mjs'
import { addSubmissions } from './content/writers.mjs'
import { reactionCountOf, withoutReactions } from './graphql/fields/responses.mjs'
import { timeOf } from './graphql/paging.mjs'
import { createFlags } from './rest/configuration.mjs'

const worlds = new Map()
const keptWorlds = 40

/**
 * A world has all data that requests can change. Each value of the header "x-sandbox" has a separate world, so that
 * tests can run side by side. Requests without the header share one world.
 */
export function worldOf(exchange) {
  const name = exchange.headers['x-sandbox'] ?? exchange.query['x-sandbox'] ?? ''
  if (!worlds.has(name)) {
    const oldest = [...worlds.keys()].find(Boolean)
    if (worlds.size >= keptWorlds) worlds.delete(oldest)
    worlds.set(name, createWorld(name))
  }
  return worlds.get(name)
}

export const deleteWorld = world => worlds.delete(world.name)

const lists = {
  STORY: 'stories',
  QUICK_STORY: 'quickStories',
  VIDEO_STORY: 'videoStories',
  AUDIO_STORY: 'audioStories',
  USER: 'users',
}

function createWorld(name) {
  const content = createContent()
  const world = {
    name,
    ...content,
    serial: 1,
    digests: content.digests,
    documents: new Map(),
    flags: createFlags(),
    appStatus: { showBlockBanner: false, maintenance: false },
    faults: [],
    hasUncertainFields: false,
    requests: [],
    events: [],
    links: [],
    aliases: new Map(),
    mailbox: [],
    mailTokens: new Map(),
    codes: new Map(),
    usedCaptchas: new Set(),
    expiredUntil: 0,
    forgottenUntil: 0,
    menuItems: [...content.channels, content.topics[0]].map(menuItem),
    menus: new Map(),
    likes: new Map(),
    reactions: new Map(),
    reactionCounts: new Map(),
    follows: new Map(),
    comments: new Map(),
    pins: new Map(),
    votes: new Map(),
    answers: new Map(),
    reports: [],
    preferences: new Map(),
    uploads: new Map(),
    limits: { drafts: 50, submissions: 3 },
    roomMembers: [],
    isSocketDown: false,
    isRamadhanOver: false,
    requestedVideos: new Set(),
    find: (kind, id) =>
      kind === 'COMMENT'
        ? world.commentsOf(storyIDOf(id)).find(comment => comment.id === id)
        : world[lists[kind]]?.find(entry => entry.id === id),
    /** Adds a new story without comments and reactions. */
    publish(story) {
      world.stories.unshift(story)
      world.comments.set(story.id, [])
      world.reactionCounts.set(`STORY ${story.id}`, withoutReactions())
    },
    commentsOf: id => commentsOf(world, id),
    commentsBy: userID => commentsBy(world, userID),
    commentCount: id => world.comments.get(id)?.length ?? plannedComments(id),
    statisticOf: (id, kind) => statisticOf(world, id, kind),
  }
  world.drafts = createDrafts(world, content.accounts)
  world.submissions = approvalsOf(world.drafts)
  addSubmissions(world)
  world.notifications = createNotifications(world)
  world.invitations = [...world.notifications.values()].flatMap(invitationsAmong)
  addActivity(world)
  return world
}

const menuItem = (object, index) => ({
  __typename: 'MenuItem',
  id: `menu-${object.id}`,
  object,
  object_type: object.__typename.toUpperCase(),
  position: index + 1,
})

/** Comments are created when they are first requested. */
function commentsOf(world, id) {
  if (!world.comments.has(id)) {
    const kind = Object.keys(lists).find(name => name !== 'USER' && world.find(name, id))
    const object = kind && world.find(kind, id)
    world.comments.set(
      id,
      object ? createComments(world.clock, object, kind, world.writers, timeOf(object)) : [],
    )
  }
  return world.comments.get(id)
}

function commentsBy(world, userID) {
  for (const story of world.stories.slice(0, 40)) commentsOf(world, story.id)
  return [...world.comments.values()].flat().filter(({ author }) => author.id === userID)
}

const statisticOf = (world, storyID, storyType) => ({
  __typename: 'StoryStatistic',
  storyID,
  storyType,
  commentCount: world.commentCount(storyID),
  likeCount: world.find(storyType, storyID)?.likeCount ?? 0,
  reactionCount: reactionCountOf(world, { objectID: storyID, objectType: storyType }),
})
