import type { Channel, MenuItem } from '@/core/data/types'

export type ChannelEntry = MenuItem & { object: Channel }

/** A menu can also contain topics, which the home's tabs don't show. */
export const onlyChannels = (items: readonly MenuItem[] | null | undefined) =>
  (items ?? []).filter((item): item is ChannelEntry => item.object?.__typename === 'Channel')
