import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { HighlightedLinks } from '@/features/running-news/classic/HighlightedLinks'
import { useRunningNews } from '@/features/running-news/useRunningNews'
import { BreakingNewsIcon } from '@/features/sharing/BreakingNewsIcon'
import { useWindowSize } from '@/platform/window'
import { CardTypes, EventTypes, StoryTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Marquee, View } from '@/uikit'
import { StoryHelperV2 } from '../StoryHelperV2'

interface Props {
  story: LoadedStory
  /** Where the component is rendered: `HEADER` is above the page's list, `STORY` at the top of the list. */
  placement?: 'HEADER' | 'STORY'
}

/**
 * Links from a story to breaking news. For a breaking-news story `HEADER` shows the links of its collection. For any
 * other story `STORY` shows a link to the pinned collection.
 */
export function RunningNewsBreadcrumb({ story, placement = 'HEADER' }: Props) {
  if (StoryHelperV2.isBreakingNews(story)) {
    return placement === 'HEADER' && <OwnCollectionLinks story={story} />
  }
  return placement === 'STORY' && <PinnedCollectionLink story={story} />
}

const getTrackingContext = ({ id, collection }: LoadedStory, newsID: string | undefined) => ({
  card_position: 1,
  pin_collection: collection?.category === 'RUNNING_NEWS' && collection.isPinned ? 'yes' : 'no',
  additional_info: newsID,
  source: id,
  story_id: id,
  story_type: StoryTypes.BREAKING_NEWS,
})

function OwnCollectionLinks({ story }: { story: LoadedStory }) {
  const { collection } = useRunningNews(story)
  const menus = collection?.highlightedMenus ?? []
  if (!collection || menus.length === 0 || StoryHelperV2.isDeletedStory(story)) return null
  return (
    <HighlightedLinks
      index={0}
      position="STORY"
      collectionID={collection.id}
      highlights={[{ title: collection.title, url: `/breakingnews/${collection.slug}` }, ...menus]}
      trackingData={{ card: CardTypes.NAVBAR, context: getTrackingContext(story, collection.id) }}
    />
  )
}

const HEIGHT = 36
const LOGO_WIDTH = 90
/** The title starts to scroll after this delay, so that the reader can first read its beginning. */
const START_DELAY_MS = 1000

function PinnedCollectionLink({ story }: { story: LoadedStory }) {
  const { collection } = useRunningNews(story)
  const navigation = useNavigation()
  const width = useWindowSize().width - LOGO_WIDTH - 24
  const { trackEvent } = useTracking(
    {
      name: EventTypes.SCROLL_VIEW_BREAKING_NEWS,
      card: CardTypes.NAVBAR,
      context: getTrackingContext(story, collection?.id),
    },
    { dispatchOnMount: true },
  )
  const [isMoving, setIsMoving] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsMoving(true), START_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])

  if (!collection || StoryHelperV2.isDeletedStory(story)) return null
  const open = () => {
    trackEvent({ name: EventTypes.CLICK_BREAKING_NEWS })
    navigation.navigate('RunningNewsDetail', { slug: collection.slug })
  }
  return (
    <TouchableOpacity accessibilityRole="link" onPress={open} style={{ flexDirection: 'row' }}>
      <View
        width={LOGO_WIDTH}
        height={HEIGHT}
        flexAlignItems="center"
        flexJustifyContent="center"
        backgroundColor="darkBlue60"
      >
        <BreakingNewsIcon size="small" />
      </View>
      <View flex={1} flexJustifyContent="center" paddingX={12} backgroundColor="smokeDark">
        <Marquee width={width} isScrolling={isMoving} gap={50} size="small" color="black">
          {collection.title ?? ''}
        </Marquee>
      </View>
    </TouchableOpacity>
  )
}
