import { createContent } from './content/index.mjs'
import { createFlags } from './rest/configuration.mjs'

const worlds = new Map()

/**
 * One world holds everything that a reader can change. A request that carries the header
 * "x-sandbox" has its own, so that tests can run side by side; all others share one.
 */
export function worldOf(exchange) {
  const name = exchange.headers['x-sandbox'] ?? exchange.query['x-sandbox'] ?? ''
  if (!worlds.has(name)) worlds.set(name, createWorld(name))
  return worlds.get(name)
}

export const forgetWorld = world => worlds.delete(world.name)

function createWorld(name) {
  const content = createContent()
  const world = {
    name,
    ...content,
    digests: new Map(),
    flags: createFlags(),
    appStatus: { showBlockBanner: false, maintenance: false },
    events: [],
    links: [],
    aliases: new Map(),
    serial: 1,
    expiredUntil: 0,
    forgottenUntil: 0,
    menuItems: content.channels.map((object, index) => ({
      __typename: 'MenuItem',
      id: `menu-${object.id}`,
      object,
      object_type: 'CHANNEL',
      position: index + 1,
    })),
    menus: new Map(),
    promotedLinks: [],
    askedVideos: new Set(),
    commentCount: id => Number(id.slice(-2)) % 23,
  }
  world.statisticOf = (id, kind) => statisticOf(world, id, kind)
  return world
}

const lists = { STORY: 'stories', QUICK_STORY: 'quickStories', VIDEO_STORY: 'videoStories' }

const statisticOf = (world, storyID, storyType) => ({
  __typename: 'StoryStatistic',
  storyID,
  storyType,
  commentCount: world.commentCount(storyID),
  likeCount: world[lists[storyType]].find(({ id }) => id === storyID)?.likeCount ?? 0,
  reactionCount: { __typename: 'ReactionCount', total: Number(storyID.slice(-3)) % 180 },
})
