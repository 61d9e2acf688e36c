import type { Channel, MenuItem } from '@/core/data/types'

export type ChannelEntry = MenuItem & { object: Channel }

/** A menu may also hold topics, which the strip doesn't show. */
export const onlyChannels = (items: readonly MenuItem[] | null | undefined) =>
  (items ?? []).filter((item): item is ChannelEntry => item.object?.__typename === 'Channel')
