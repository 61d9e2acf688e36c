/*
 * Serves the reader's notifications and the settings for them, both kept in `world` under the
 * reader's id. `ofReader` is the shared filter behind the feed, the unread counts and marking as
 * read, so the three agree on what a section contains. Settings are stored flat, by id, and
 * `preferenceTree` builds the nested view anew from the channels on each call.
 */
import { requireReader } from '../guards.mjs'
import { page } from '../paging.mjs'

/**
 * These action types form the STORY section. A type that isn't listed falls into the other one.
 */
const stories = [
  'EDITORIAL_STORY_RECOMMENDATION',
  'SEGMENTED_CHANNEL_NOTIFICATION',
  'DAILY_DIGEST',
  'RUNNING_NEWS_UPDATE',
  'COLLECTION_STORY_NOTIFICATION',
  'STICKY_STORY',
]

/**
 * Compares two booleans: for ACTIVITY, a `DAILY_DIGEST` gives false against true and is dropped.
 * Without a section both kinds pass. The entries are the stored objects, so changes to them last.
 */
const ofReader = (context, { section, filter } = {}) =>
  (context.world.notifications.get(requireReader(context).id) ?? []).filter(
    ({ actionType }) =>
      (!section || (section === 'STORY') === stories.includes(actionType)) &&
      (!filter?.types || filter.types.includes(actionType)),
  )

const unread = (context, section) =>
  ofReader(context, { section }).filter(({ isSeen }) => !isSeen).length

/** Channels that are grouped in the notification settings. The others are at the top level. */
const groups = [
  ['Berita', ['news', 'politik', 'bisnis']],
  ['Gaya Hidup', ['food-travel', 'hiburan', 'keluarga']],
]

/** The notification settings that the reader has saved: `isActive` by the id of the channel or group. */
function settingsOf(context) {
  const { preferences } = context.world
  const { id } = requireReader(context)
  // The map is stored before it is returned, so that what callers set on it is kept.
  if (!preferences.has(id)) preferences.set(id, new Map())
  return preferences.get(id)
}

function preferenceTree(context) {
  const settings = settingsOf(context)
  // A saved false survives, because `??` falls back only if nothing was saved. The fallback is
  // active for all but one slug. A group's state is its own and isn't derived from its children.
  const node = ({ id, slug, name }, children = []) => ({
    __typename: 'NotificationPreferenceType',
    id,
    slug,
    name,
    isActive: settings.get(id) ?? slug !== 'otomotif',
    children,
  })
  const leaves = context.world.channels.map(channel => node(channel))
  const grouped = groups.map(([name, slugs], index) =>
    node(
      { id: `kelompok-${index + 1}`, slug: `kelompok-${index + 1}`, name },
      leaves.filter(({ slug }) => slugs.includes(slug)),
    ),
  )
  const children = grouped.flatMap(group => group.children)
  return [...grouped, ...leaves.filter(leaf => !children.includes(leaf))]
}

export const Query = {
  FindCurrentUserNotificationFeed: (_source, args, context) => page(ofReader(context, args), args),
  FindCurrentUserUnreadNotificationCountV2: (_source, _args, context) => ({
    __typename: 'UnreadNotifications',
    all: unread(context),
    story: unread(context, 'STORY'),
    activity: unread(context, 'ACTIVITY'),
  }),
  FindCurrentUserNotificationPreferences: (_source, _args, context) => preferenceTree(context),
}

export const Mutation = {
  MarkReadAllUnreadNotificationsV2(_source, { markReadAllUnreadNotificationsRequest }, context) {
    for (const entry of ofReader(context, markReadAllUnreadNotificationsRequest))
      entry.isSeen = true
    return true
  },
  SetCurrentUserNotificationPreferences(_source, args, context) {
    // If an id is sent twice, the last value wins.
    const wanted = new Map(
      args.notificationPreferencesInput.map(({ id, isActive }) => [id, isActive]),
    )
    const settings = settingsOf(context)
    for (const [id, isActive] of wanted) {
      // With `preserveSettingIfExists`, the input only fills gaps and the reader's earlier choices
      // stay.
      if (!args.preserveSettingIfExists || !settings.has(id)) settings.set(id, isActive)
    }
    // The tree is built after saving, so it shows the new values, and flattened because an id may
    // belong to a group or to a channel inside one.
    return preferenceTree(context)
      .flatMap(node => [node, ...node.children])
      .filter(({ id }) => wanted.has(id))
  },
}
