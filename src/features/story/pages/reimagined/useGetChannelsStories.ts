import { useApolloClient } from '@apollo/client/react'
import { useEffect, useState } from 'react'
import type {
  AudioStory,
  Channel,
  ContentFeedItem,
  FindContentFeed,
  FindContentFeedVariables,
} from '@/core/data/types'
import FindContentFeedQuery from '@/features/home/operations/FindContentFeedQuery'

type FeedObject = NonNullable<ContentFeedItem['object']>

export interface ChannelStories {
  channel: Channel
  /** Newest first. */
  stories: Exclude<FeedObject, AudioStory>[]
}

interface Result {
  channels: readonly Channel[]
  data: ChannelStories[] | undefined
}

const noChannels: readonly Channel[] = []

/** The newest contents of some channels, fetched in parallel. A new `channels` array fetches them again. */
export function useGetChannelsStories(channels: readonly Channel[], { size = 4 } = {}) {
  const client = useApolloClient()
  const [result, setResult] = useState<Result>({ channels: noChannels, data: undefined })

  useEffect(() => {
    if (channels.length === 0) return
    let isLatest = true
    const fetchStories = async (channel: Channel) => {
      const { data } = await client.query<FindContentFeed, FindContentFeedVariables>({
        query: FindContentFeedQuery.query,
        variables: {
          size,
          cursorType: 'PAGE',
          sortType: 'PUBLISHED_AT_DESC',
          filters: { storyTypes: ['STORY', 'QUICK_STORY', 'VIDEO_STORY'], channelID: channel.id },
        },
      })
      const edges = data?.FindContentFeed?.edges ?? []
      return { channel, stories: edges.flatMap(({ object }) => toChannelStory(object)) }
    }
    Promise.all(channels.map(fetchStories)).then(
      data => isLatest && setResult({ channels, data }),
      // A failure leaves `data` as it was, even if that belongs to other channels. The page shows no error for it.
      () => isLatest && setResult(({ data }) => ({ channels, data })),
    )
    return () => {
      isLatest = false
    }
  }, [client, channels, size])

  return { data: result.data, loading: channels.length > 0 && result.channels !== channels }
}

/** Narrows the type: `storyTypes` already excludes audio stories, but the type of the response includes them. */
const toChannelStory = (object: FeedObject | null) =>
  object === null || object.__typename === 'AudioStory' ? [] : [object]
