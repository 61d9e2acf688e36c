import { mergingHook } from '@/core/data/queryHooks'
import { DefaultNewsCardPlaceholder } from '@/features/home-classic/feed/DefaultNewsCardPlaceholder'
import { NewsCardView } from '@/features/home-classic/feed/NewsCardView'
import { InvariantView } from '@/shell/InvariantView'
import { useTranslation } from '@/shell/texts'
import { CardNames, CardTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { Heading, View } from '@/uikit'
import FindRelatedStoriesQuery from '../operations/FindRelatedStoriesQuery'

const SIZE = 5

const useRelatedStories = mergingHook(FindRelatedStoriesQuery)

interface Props {
  /** The story that is being read. */
  storyID: string
  /** The place under which the cards hear that they are in view. */
  index: number
  /** The page is still loading its story. */
  forceLoading?: boolean
}

/** What to read after a story. */
export function RelatedStoriesView({ storyID, index, forceLoading = false }: Props) {
  const { t } = useTranslation()
  const userAliasID = useTrackerConsumer().userIdentity?.userAliasId
  const { data, loading } = useRelatedStories({
    variables: { storyID, cursorType: 'PAGE', size: SIZE, userAliasID },
    skip: forceLoading,
  })
  const stories = data?.FindRelatedStories?.edges ?? []
  const isWaiting = forceLoading || (loading && stories.length === 0)
  return (
    <Track part={{ context: { source: storyID } }}>
      <View qaTag="section-relatedstories">
        <View paddingX={20}>
          <Heading variant="red">{t('common:read-others', 'Baca Lainnya')}</Heading>
        </View>
        {isWaiting &&
          // biome-ignore lint/suspicious/noArrayIndexKey: placeholders have no other identity
          Array.from({ length: SIZE }, (_, place) => <DefaultNewsCardPlaceholder key={place} />)}
        {!isWaiting && stories.length === 0 && <NothingFound />}
        {!isWaiting &&
          stories.map((story, objectIndex) => (
            <NewsCardView
              key={story.id}
              story={story}
              index={index}
              variant="REGULAR"
              showSeparator
              qaTag={`news-card-${objectIndex}`}
              trackingData={{
                articleId: storyID,
                cardIndex: 1,
                cardName: CardNames.RELATED_STORY,
                cardType: CardTypes.STORY_LIST,
                objectIndex,
                objectGroupCount: stories.length,
              }}
            />
          ))}
      </View>
    </Track>
  )
}

function NothingFound() {
  const { t } = useTranslation()
  return (
    <InvariantView
      type="not-found-page"
      title={`${t('common:ooops', 'Ooops')}...`}
      description={t('common:error.code-404-v4.content')}
    />
  )
}
