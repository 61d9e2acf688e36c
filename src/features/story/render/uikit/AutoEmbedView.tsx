import { useEffect } from 'react'
import { getStoryPath } from '@/core/records/cardRecords'
import { CardNames } from '@/tracking/constants'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { View } from '@/uikit'
import { EmbeddedStoryCard } from '../embeds/EmbeddedStoryCard'
import { useFindEmbeddableStories } from '../useFindEmbeddableStories'
import { useStoryRefresh } from './StoryRefreshContext'

/** The id and URL of the embedded story, once it has loaded. */
export type EmbeddedStoryRef = Map<'id' | 'url', string>

interface Props {
  /** The story that is being read. */
  storyID: string
  embededStoryRef?: EmbeddedStoryRef
}

/** A card of another story in the middle of a text. After a refresh of the page it can show a different story. */
export function AutoEmbedView({ storyID, embededStoryRef }: Props) {
  const alias = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const [story, loading, refetch] = useFindEmbeddableStories(alias, storyID)
  useStoryRefresh(() => refetch())
  const path = story && getStoryPath(story)
  useEffect(() => {
    if (!story || !path) return
    embededStoryRef?.set('id', story.id)
    embededStoryRef?.set('url', path)
  }, [story, path, embededStoryRef])

  if (!story && !loading) return null
  return (
    <View marginY={10}>
      <EmbeddedStoryCard
        story={loading ? undefined : story}
        cardName={CardNames.AUTO_EMBED_STORY}
      />
    </View>
  )
}
