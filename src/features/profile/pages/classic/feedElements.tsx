import type { Comment, Like, StoryMini } from '@/core/data/types'
import { DefaultNewsCardPlaceholder } from '@/features/feed/DefaultNewsCardPlaceholder'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardNames, CardTypes } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import { CommentNewsItemView } from './CommentNewsItemView'

export const placeholderElements = [1, 2, 3, 4, 5].map(key => (
  <DefaultNewsCardPlaceholder key={key} />
))

const storyTracking = (triggerTrackKey: string, objectIndex: number) => ({
  triggerType: 'OBJECT_INDEX',
  triggerTrackKey,
  cardIndex: 1,
  objectIndex,
})

export const storyElements = (
  stories: StoryMini[],
  triggerTrackKey: string,
  impressions: ScrollTrackHistory,
) =>
  stories.map((story, index) => (
    <NewsCardView
      key={story.id}
      flashListItemType="story"
      qaTag={`news-card-${index}`}
      variant="REGULAR"
      showSeparator
      story={story}
      scrollTrackHistory={impressions}
      trackingData={storyTracking(triggerTrackKey, index)}
    />
  ))

export const commentElements = (comments: Comment[], triggerTrackKey: string) =>
  comments.map((comment, index) => (
    <CommentNewsItemView
      key={comment.id}
      flashListItemType="comment"
      comment={comment}
      trackingData={{ triggerTrackKey, index }}
    />
  ))

const likedCard = { cardName: CardNames.REGULAR_STORY, cardType: CardTypes.STORY_LIST }

/** Only liked stories and comments have a row. `index` doesn't count the others. */
export const likedElements = (likes: Like[], triggerTrackKey: string) =>
  likes
    .map(({ object }) => object)
    .filter(object => object?.__typename === 'Story' || object?.__typename === 'Comment')
    .map((object, index) =>
      object.__typename === 'Story' ? (
        <NewsCardView
          key={object.id}
          flashListItemType="liked-story"
          variant="REGULAR"
          showSeparator
          story={object}
          trackingData={storyTracking(triggerTrackKey, index)}
        />
      ) : (
        <CommentNewsItemView
          key={object.id}
          flashListItemType="liked-comment"
          comment={object}
          trackingData={{ triggerTrackKey, index, ...likedCard }}
        />
      ),
    )
