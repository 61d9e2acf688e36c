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

interface Answer {
  channels: readonly Channel[]
  data: ChannelStories[] | undefined
}

const noChannels: readonly Channel[] = []

/** The newest contents of some channels, all read at the same time. Another list reads anew. */
export function useGetChannelsStories(channels: readonly Channel[], { size = 4 } = {}) {
  const client = useApolloClient()
  const [answer, setAnswer] = useState<Answer>({ channels: noChannels, data: undefined })

  useEffect(() => {
    if (channels.length === 0) return
    let isLatest = true
    const read = async (channel: Channel) => {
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
    Promise.all(channels.map(read)).then(
      data => isLatest && setAnswer({ channels, data }),
      // The section is left out; it has nobody to tell.
      () => isLatest && setAnswer(({ data }) => ({ channels, data })),
    )
    return () => {
      isLatest = false
    }
  }, [client, channels, size])

  return { data: answer.data, loading: channels.length > 0 && answer.channels !== channels }
}

/** Audio isn't asked for, and has no card here. */
const toChannelStory = (object: FeedObject | null) =>
  object === null || object.__typename === 'AudioStory' ? [] : [object]
