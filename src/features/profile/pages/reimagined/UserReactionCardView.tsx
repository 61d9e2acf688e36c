import type { UserReactionWithObject } from '@/core/data/types'
import { QuickStoryCardView } from '@/features/home/reimagined/cards/QuickStoryCardView'
import { StoryCardView } from '@/features/home/reimagined/cards/StoryCardView'
import { VideoStoryCardView } from '@/features/home/reimagined/cards/VideoStoryCardView'
import type { CardTrackingData } from '@/features/home/reimagined/trackingData'
import { CommentCardView } from './CommentCardView'

interface Props {
  data: UserReactionWithObject
  index: number
  trackingData?: CardTrackingData
}

/** The card for something that the reader has reacted to, by its type. */
export function UserReactionCardView({ data: { object }, ...row }: Props) {
  switch (object?.__typename) {
    case 'Comment':
      return <CommentCardView data={object} />
    case 'Story':
      return <StoryCardView story={object} {...row} />
    case 'QuickStory':
      return <QuickStoryCardView quickStory={object} {...row} />
    case 'VideoStory':
      return <VideoStoryCardView video={object} {...row} />
    default:
      return null
  }
}
