import { useState } from 'react'
import type { ContentFeedItem } from '@/core/data/types'
import { CardNames, CardTypes } from '@/tracking/constants'
import { RunningNewsMediaCard, View } from '@/uikit2'
import { AudioStoryFeedCard } from '../cards/AudioStoryFeedCard'
import { QuickStoryCardView } from '../cards/QuickStoryCardView'
import { StoryCardView } from '../cards/StoryCardView'
import { VideoStoryCardView } from '../cards/VideoStoryCardView'
import type { CardTrackingData } from '../trackingData'

interface Props {
  content: ContentFeedItem
  index: number
  isNewestItem?: boolean
  /** Set for the entry that is open. */
  currentRead?: boolean
  trackingData?: CardTrackingData
}

/** An entry of a breaking-news collection, as part of a timeline. */
export function RunningNewsCardView({
  content,
  index,
  isNewestItem,
  currentRead = false,
  trackingData,
}: Props) {
  const [width, setWidth] = useState<number>()
  const date = isNewestItem ? 'last-update' : (content.object?.createdAt ?? '')
  return (
    <View paddingX={20} backgroundColorScheme={currentRead ? 'highlighted' : undefined}>
      <RunningNewsMediaCard date={date}>
        <View width="100%" onLayout={event => setWidth(event.nativeEvent.layout.width)}>
          <Entry
            content={content}
            index={index}
            options={{
              currentRead,
              contentNoPadding: true,
              hideDate: true,
              embedMediaWidth: width,
            }}
            trackingData={getEntryTrackingData(content, trackingData)}
          />
        </View>
      </RunningNewsMediaCard>
    </View>
  )
}

interface EntryProps {
  content: ContentFeedItem
  index: number
  options: {
    currentRead: boolean
    contentNoPadding: boolean
    hideDate: boolean
    embedMediaWidth?: number
  }
  trackingData: CardTrackingData
}

function Entry({ content: { object }, options, ...row }: EntryProps) {
  switch (object?.__typename) {
    case 'Story':
      return <StoryCardView story={object} options={options} {...row} />
    case 'QuickStory':
      return <QuickStoryCardView quickStory={object} options={options} {...row} />
    case 'VideoStory':
      return <VideoStoryCardView video={object} {...row} />
    case 'AudioStory':
      return <AudioStoryFeedCard audioStory={object} noPadding {...row} />
    default:
      return null
  }
}

const storyTypes = {
  STORY: 'breaking_news',
  QUICK_STORY: 'quick_story',
  VIDEO_STORY: 'video_story',
  AUDIO_STORY: 'video_story',
}

function getEntryTrackingData(
  { object, objectType }: ContentFeedItem,
  trackingData: CardTrackingData | undefined,
): CardTrackingData {
  return {
    ...trackingData,
    card: CardTypes.STORY_LIST,
    context: {
      card_name: CardNames.BREAKING_NEWS_STORY,
      ...trackingData?.context,
      story_id: object?.id,
      story_type: storyTypes[objectType],
    },
  }
}
