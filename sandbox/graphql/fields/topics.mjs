/*
 * Answers queries about channels, menus and topics, and computes the fields of a topic that depend
 * on its stories. Membership in a topic is decided by storiesOfTopic, so the story count and the
 * summaries use the same rule. Saved menus live in world.menus under the alias of the user.
 */
import { summary } from '../../content/collections.mjs'
import { newestFirst, page, timeOf } from '../paging.mjs'
import { contents } from './feeds.mjs'
import { mixedFor, storiesOfTopic } from './stories.mjs'

/**
 * Without a channelID, any topic promoted on some channel matches, but not one from the homepage.
 * An unknown channelID gives an undefined slug, which equals a missing promotedOn, so callers must
 * first check that the topic is promoted at all.
 */
const isOn = (topic, placement, { channels }) =>
  placement.placementType === 'HOMEPAGE'
    ? topic.promotedOn === 'home'
    : topic.promotedOn === channels.find(({ id }) => id === placement.channelID)?.slug ||
      (!placement.channelID && Boolean(topic.promotedOn) && topic.promotedOn !== 'home')

export const Query = {
  FindAllChannels: (_source, _args, { world }) => world.channels,
  FindChannelBySlug: (_source, { slug }, { world }) =>
    [...world.channels, ...world.unlistedChannels].find(entry => entry.slug === slug),
  FindChannelsOrderByUserAliasID: (_source, _args, { world }) => world.channels,
  // The schema's `page` argument is renamed because it would hide the imported function. A missing
  // number ends up as page 1. The field returns a plain list, so only the edges are passed on.
  FindAllMenuItems: (_source, { page: number, size }, { world }) =>
    page(world.menuItems, { cursor: String(number), size }).edges,
  // A user without a saved menu gets the first seven items and the last one. A saved menu is used
  // even if it is empty.
  FindUserMenuItems: (_source, { aliasID }, { world }) =>
    world.menus.get(aliasID) ?? [...world.menuItems.slice(0, 7), world.menuItems.at(-1)],
  FindAllActivePromotedLinks: (_source, _args, { world }) => world.promotedLinks,
  FindTopicBySlug: (_source, { slug }, { world }) =>
    world.topics.find(entry => entry.slug === slug),
  FindPromotedTopics(_source, { page: number, size, filter }, { world }) {
    const { placement, excludedPlacements, excludedTopicIDs, lastContentPublishedAfter } =
      filter ?? {}
    // The times are compared as text, so the requested time is first brought into the ISO format
    // in UTC. This check stands last because it collects the contents of the topic, which is
    // needless for topics that already failed another condition.
    const topics = world.topics.filter(
      topic =>
        topic.promotedOn &&
        (!placement || isOn(topic, placement, world)) &&
        !excludedPlacements?.some(excluded => isOn(topic, excluded, world)) &&
        !excludedTopicIDs?.includes(topic.id) &&
        (!filter?.topicSlug || topic.slug === filter.topicSlug) &&
        (!lastContentPublishedAfter ||
          lastContentAt(world, topic) > new Date(lastContentPublishedAfter).toISOString()),
    )
    return page(topics, { cursor: String(number), size }).edges
  },
  FindPersonalisedTopics: (_source, args, { world }) =>
    page(
      mixedFor(
        args.userAliasID,
        world.topics.filter(topic => topic.promotedOn),
      ).slice(0, 12),
      args,
    ),
  FindAllPinnedPremiumTopics: (_source, _args, { world }) =>
    world.topics.filter(topic => topic.isPinned),
}

export const Mutation = {
  SetUserMenuItems(_source, { aliasID, menu }, { world }) {
    // The copy keeps the sort from changing the request's arguments. Unknown ids are dropped, and
    // the result replaces the whole earlier menu.
    const items = [...menu]
      .sort((a, b) => a.position - b.position)
      .map(({ menuItemID }) => world.menuItems.find(({ id }) => id === menuItemID))
      .filter(Boolean)
    world.menus.set(aliasID, items)
    return items
  },
  // Only echoes the chosen channels, in the order of world.channels. Nothing is stored.
  SetUserChannelPreferences: (_source, { preferences }, { world }) => ({
    __typename: 'UserChannelPreferences',
    userAliasID: preferences.userAliasID,
    preferedChannels: world.channels.filter(({ id }) =>
      preferences.preferedChannelIDs.includes(id),
    ),
  }),
}

export const Topic = {
  storyCount: (topic, _args, { world }) => storiesOfTopic(world.stories, topic.slug).length,
  // Compares by reference, so an audio story must hold the same topic objects as `world`.
  audioStory: (topic, _args, { world }) =>
    world.audioStories.find(audio => audio.topics.includes(topic)),
  briefSummary: summaryOf('BRIEF'),
  overviewSummary: summaryOf('OVERVIEW'),
  // A revised summary is laid over a copy of the generated one, with an id of its own. The other
  // fields still come from the generated summary.
  publishedSummary(topic, args, context) {
    const { revisedSummary } = topic
    const generated = summaryOf('OVERVIEW')(topic, args, context)
    return revisedSummary
      ? { ...generated, id: `suntingan-${topic.slug}`, revisedSummary }
      : generated
  },
}

/**
 * This must stay a function declaration: Topic calls it while the module loads, before this point
 * is reached.
 */
function summaryOf(kind) {
  return (topic, _args, { world }) =>
    summary(
      world.clock,
      topic.slug,
      'TOPIC',
      kind,
      newestFirst(storiesOfTopic(world.stories, topic.slug)),
    )
}

/**
 * Takes the first entry as the newest, so it relies on contents() being sorted by date.
 */
const lastContentAt = (world, topic) => {
  const [newest] = contents(world, { topicIDs: [topic.id] })
  return newest ? timeOf(newest) : ''
}
