import { readerIn } from '../guards.mjs'
import { page } from '../paging.mjs'

const stories = [
  'EDITORIAL_STORY_RECOMMENDATION',
  'SEGMENTED_CHANNEL_NOTIFICATION',
  'DAILY_DIGEST',
  'RUNNING_NEWS_UPDATE',
  'COLLECTION_STORY_NOTIFICATION',
  'STICKY_STORY',
]

const ofReader = (context, { section, filter } = {}) =>
  (context.world.notifications.get(readerIn(context).id)?.notifications ?? []).filter(
    ({ actionType }) =>
      (!section || (section === 'STORY') === stories.includes(actionType)) &&
      (!filter?.types || filter.types.includes(actionType)),
  )

const unread = (context, section) =>
  ofReader(context, { section }).filter(({ isSeen }) => !isSeen).length

function preferencesOf(context) {
  const { world } = context
  const { id } = readerIn(context)
  if (!world.preferences.has(id)) {
    const nodes = world.channels.map(channel => ({
      __typename: 'NotificationPreferenceType',
      id: channel.id,
      slug: channel.slug,
      name: channel.name,
      isActive: channel.slug !== 'otomotif',
      children: [],
    }))
    world.preferences.set(id, nodes)
  }
  return world.preferences.get(id)
}

export const Query = {
  FindCurrentUserNotificationFeed: (_source, args, context) => page(ofReader(context, args), args),
  FindCurrentUserUnreadNotificationCountV2: (_source, _args, context) => ({
    __typename: 'UnreadNotifications',
    all: unread(context),
    story: unread(context, 'STORY'),
    activity: unread(context, 'ACTIVITY'),
  }),
  FindCurrentUserNotificationPreferences: (_source, _args, context) => preferencesOf(context),
}

export const Mutation = {
  MarkReadAllUnreadNotificationsV2(_source, { markReadAllUnreadNotificationsRequest }, context) {
    for (const entry of ofReader(context, markReadAllUnreadNotificationsRequest))
      entry.isSeen = true
    return true
  },
  SetCurrentUserNotificationPreferences(_source, args, context) {
    const wanted = new Map(
      args.notificationPreferencesInput.map(({ id, isActive }) => [id, isActive]),
    )
    const nodes = preferencesOf(context)
    if (!args.preserveSettingIfExists) {
      for (const node of nodes) node.isActive = wanted.get(node.id) ?? node.isActive
    }
    return nodes.filter(({ id }) => wanted.has(id))
  },
}
