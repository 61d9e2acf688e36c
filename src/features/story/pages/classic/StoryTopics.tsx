import type { SimpleTopic } from '@/core/data/types'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { TagItem, Tags } from '@/uikit'
import { getTopicTrackingContext } from './rowImpressions'

/** Links to the pages of a story's topics. */
export function StoryTopics({ topics }: { topics: readonly SimpleTopic[] }) {
  const { trackEvent } = useTracking()
  return (
    <Tags marginTop={12}>
      {topics.map((topic, index) => (
        <TagItem
          key={topic.id}
          title={topic.name ?? ''}
          link={`/topic/${topic.slug}`}
          onClick={() =>
            trackEvent({ name: EventTypes.CLICK_TOPIC, context: getTopicTrackingContext(topic) })
          }
          qaTag={`tag-topic-${index}`}
        />
      ))}
    </Tags>
  )
}
