import type { Channel, QuickStory, StoryMini, VideoStory } from '@/core/data/types'
import { Heading, View } from '@/uikit2'
import { QuickStoryCardView } from '../cards/QuickStoryCardView'
import { StoryCardView } from '../cards/StoryCardView'
import { VideoStoryCardView } from '../cards/VideoStoryCardView'
import type { SectionTrackingData } from '../trackingData'
import { CommonCompartmentFooter } from './CommonCompartmentFooter'
import { StoriesCarouselView } from './StoriesCarouselView'

type ChannelStory = StoryMini | QuickStory | VideoStory

interface Props {
  channel: Pick<Channel, 'name' | 'slug'>
  /** Newest first. */
  stories: readonly ChannelStory[]
  trackingData: SectionTrackingData
  index: number
}

/** A channel with the full card of its newest story, and a horizontal list of the next ones. */
export function ChannelStoriesSectionView({ channel, stories, trackingData, index }: Props) {
  const { cardPosition } = trackingData
  const [first, ...others] = stories
  return (
    <View width="100%" flexDirection="column">
      <View paddingX={20} marginTop={20}>
        <Heading size="large">{channel.name}</Heading>
      </View>
      <View width="100%" marginTop={20}>
        <FirstCard
          story={first}
          index={index}
          trackingData={{ context: { card_position: cardPosition, object_position: 1 } }}
        />
      </View>
      <StoriesCarouselView
        // Remounts in a recycled row, so that the list starts at its first card again.
        key={channel.slug}
        stories={others}
        trackingData={{ cardPosition, startObjectPosition: 2 }}
      />
      <CommonCompartmentFooter type="channel" slug={channel.slug} title={channel.name ?? ''} />
    </View>
  )
}

type FirstCardProps = Pick<Parameters<typeof StoryCardView>[0], 'index' | 'trackingData'> & {
  story?: ChannelStory
}

function FirstCard({ story, ...row }: FirstCardProps) {
  switch (story?.__typename) {
    case 'Story':
      return <StoryCardView story={story} {...row} />
    case 'QuickStory':
      return <QuickStoryCardView quickStory={story} {...row} />
    case 'VideoStory':
      return <VideoStoryCardView video={story} {...row} />
    default:
      return null
  }
}
