import { mergingHook } from '@/core/data/queryHooks'
import StoryListView, { DefaultPlaceholder } from '@/features/channels/classic/lists/StoryListView'
import { DeferRender } from '@/features/feed/DeferRender'
import { ServerDown } from '@/shell/ServerDown'
import { useTranslation } from '@/shell/texts'
import { CardNames, CardTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import FindRelatedStoriesQuery from '../../operations/FindRelatedStoriesQuery'

const useRelatedStories = mergingHook(FindRelatedStoriesQuery)

interface Props {
  /** The story that is being read. */
  storyID: string
  /**
   * The number of this section below the story, from 1. `ScrollTracking` sends the cards' impressions when the list
   * reports that the section with this number is visible.
   */
  index: number
  /** Whether the page is still loading its story. */
  forceLoading?: boolean
}

/** Related stories, below a story. Rendered after the page's first frames. */
export const RelatedStoriesView = (props: Props) => (
  <Track part={{ context: { source: props.storyID } }}>
    <DeferRender placeholder={<DefaultPlaceholder />}>
      <RelatedStories {...props} />
    </DeferRender>
  </Track>
)

function RelatedStories({ storyID, index, forceLoading = false }: Props) {
  const { t } = useTranslation()
  const userAliasID = useTrackerConsumer().userIdentity?.userAliasId
  const { data, previousData, loading, error, refetch } = useRelatedStories({
    variables: { storyID, cursorType: 'PAGE', size: 5, userAliasID },
    skip: forceLoading,
    notifyOnNetworkStatusChange: true,
  })
  // The cards stay while the story is refetched, for example after a pull-to-refresh. Placeholders have another height,
  // and would move the sections below.
  const stories = (data ?? previousData)?.FindRelatedStories?.edges ?? []
  return (
    <StoryListView
      qaTag="section-relatedstories"
      title={t('common:read-others', 'Baca Lainnya')}
      hideLoadMore
      loading={loading}
      forceLoading={forceLoading && stories.length === 0}
      stories={stories}
      error={error}
      onErrorComp={<ServerDown onRetry={refetch} />}
      index={index}
      articleId={storyID}
      cardName={CardNames.RELATED_STORY}
      cardType={CardTypes.STORY_LIST}
      cardPositionTrack={1}
    />
  )
}
