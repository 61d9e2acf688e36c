import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { useFindStoryBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import {
  generateAnySEOContentTypeFromStory,
  generateStoryTypeFromStoryFragment,
} from '@/shell/sharedUtils'
import { useTracking } from '@/tracking/layer'
import { DetailStoryPlaceholder } from './DetailStoryPlaceholder'

/** Adds the story's id and type to all events of its page. Renders a placeholder until the story has loaded. */
export default function StoryTrackingProvider({
  slug,
  children,
}: {
  slug: string
  children?: ReactNode
}) {
  const story = useFindStoryBySlugQuery({ variables: { slug } }).data?.FindStoryBySlug
  if (!story) return <DetailStoryPlaceholder />
  return <TrackedStory story={story}>{children}</TrackedStory>
}

/** Sends the page view, and adds the story's id and type to all events inside. */
export function TrackedStory({ story, children }: { story: LoadedStory; children?: ReactNode }) {
  const { id, productInfo, channel, topics } = story
  const { trackEvent, Track } = useTracking({
    articleId: id,
    context: {
      paid_story: productInfo ? 'yes' : 'no',
      source: id,
      story_id: id,
      story_type: generateStoryTypeFromStoryFragment(story),
      channel_name: channel?.name?.toLowerCase() ?? '',
      topic_name: (topics ?? []).map(({ name }) => `"${name}"`).join(','),
    },
  })
  const sendPageView = useEffectEvent(() =>
    trackEvent({ context: { schema_type: generateAnySEOContentTypeFromStory(story) } }),
  )
  useEffect(() => {
    sendPageView()
  }, [])
  return <Track>{children}</Track>
}
