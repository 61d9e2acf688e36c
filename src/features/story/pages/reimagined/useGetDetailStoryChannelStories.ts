import { useMemo } from 'react'
import type { Channel } from '@/core/data/types'
import { type ChannelStories, useGetChannelsStories } from './useGetChannelsStories'

interface Options {
  /** The number to fetch: one more than are shown, because the story that is being read may be among them. */
  size?: number
  maxSize?: number
  filterOutIds?: readonly string[]
}

/** The newest contents of a channel. The caller passes the open story in `filterOutIds`, which excludes it. */
export function useGetDetailStoryChannelStories(
  channel: Channel | null | undefined,
  { size = 5, maxSize = 4, filterOutIds = [] }: Options = {},
): { data: ChannelStories | undefined; loading: boolean } {
  // `useGetChannelsStories` fetches again when the array changes.
  const channels = useMemo(() => (channel ? [channel] : []), [channel])
  const { data, loading } = useGetChannelsStories(channels, { size })
  // After a failed request, or without a channel, `data` can still be that of the story's previous channel.
  const current = data?.find(entry => entry.channel.id === channel?.id)
  if (!current) return { data: undefined, loading }
  const others = current.stories.filter(({ id }) => !filterOutIds.includes(id))
  return { data: { ...current, stories: others.slice(0, maxSize) }, loading }
}
