import { useNavigation } from '@react-navigation/native'
import { type ReactElement, useState } from 'react'
import { FeedListView } from '@/features/feed/FeedListView'
import type { PageProps } from '@/navigation/routes'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import { Track, useTracking } from '@/tracking/layer'
import { TabBar, useTheme } from '@/uikit'
import { BlockedView } from '../../BlockedView'
import { commentElements, likedElements, placeholderElements, storyElements } from './feedElements'
import { usePublisherStoryFeedHandler, useSelfProfileFeedHandler } from './feedHandlers'
import { profileTabs, tabNameIndex } from './profileTabs'

interface Props {
  profileId: string
  isPublisher: boolean
  isSelf: boolean
  isUserBlocked: boolean
  /** Used only on the reader's own profile, which has tabs. */
  activeTab: number
  headerComponent: ReactElement
}

type FeedProps = Props & { impressions: ScrollTrackHistory }

/** A profile's list, which scrolls together with its header. */
export function ProfileContentView(props: Props) {
  const { profileId, isPublisher, isSelf, activeTab } = props
  const [impressions] = useState<ScrollTrackHistory>(() => new Map())
  const Feed = isSelf ? OwnFeeds : StoryFeed
  const part = {
    parent_page: PageTypes.PROFILE,
    page: isPublisher ? PageTypes.MEDIA_PROFILE : PageTypes.USER_PROFILE,
    context: { source: profileId, tab: tabNameIndex[activeTab] },
  }
  return (
    <Track part={part} dispatchOnMount>
      <Feed {...props} impressions={impressions} />
    </Track>
  )
}

function OwnFeeds({ profileId, activeTab, headerComponent, impressions }: FeedProps) {
  const navigation = useNavigation<PageProps<'Profile'>['navigation']>()
  const { trackEvent } = useTracking()
  const { feed, empty } = profileTabs[activeTab]
  const { postStories, comments, likedFeed, active } = useSelfProfileFeedHandler(profileId, feed)
  const trackKey = String(activeTab)
  const elements = {
    POST: () => storyElements(postStories, trackKey, impressions),
    COMMENT: () => commentElements(comments, trackKey),
    LIKE: () => likedElements(likedFeed, trackKey),
  }[feed]()
  const isFirstLoading = active.loading && elements.length === 0

  const onChangeTab = (index: number) => {
    const tab = tabNameIndex[index]
    navigation.setParams({ query: `?tab=${tab}` })
    trackEvent({ context: { tab } })
  }
  return (
    <FeedListView
      key={activeTab}
      listKey={`profile:${feed}`}
      triggerTrackKey={trackKey}
      shouldDeferRender={false}
      feed={active}
      elements={isFirstLoading ? placeholderElements : elements}
      hasSkeletons={isFirstLoading}
      headerComponent={
        <>
          {headerComponent}
          <ProfileTabBar activeTab={activeTab} onChangeTab={onChangeTab} />
        </>
      }
      emptyComponent={<InvariantView {...empty} />}
    />
  )
}

function StoryFeed({
  profileId,
  isPublisher,
  isUserBlocked,
  headerComponent,
  impressions,
}: FeedProps) {
  const { trackEvent } = useTracking()
  const feed = usePublisherStoryFeedHandler(profileId, isPublisher)
  const isFirstLoading = feed.loading && !feed.hasFailed && feed.edges.length === 0

  function getElements() {
    if (isUserBlocked) return [<BlockedView key="blocked" padding={[20, 22, 20, 22]} />]
    if (isFirstLoading) return placeholderElements
    return storyElements(feed.edges, 'profileContent', impressions)
  }
  function autoLoadMore() {
    trackEvent({
      name: EventTypes.AUTO_LOAD_MORE,
      card: CardTypes.STORY_LIST,
      context: { card_position: 1, card_name: CardNames.REGULAR_STORY },
    })
    feed.fetchMore()
  }
  return (
    <FeedListView
      listKey="profile:storyfeed"
      estimatedItemSize={100}
      triggerTrackKey="profileContent"
      feed={{ ...feed, hasMore: feed.hasMore && !isUserBlocked, fetchMore: autoLoadMore }}
      elements={getElements()}
      hasSkeletons={isFirstLoading}
      headerComponent={headerComponent}
      emptyComponent={
        <InvariantView
          type="no-content"
          title={t('publisher:empty-feed.content', 'Belum ada konten')}
        />
      }
    />
  )
}

const routes = profileTabs.map(({ key, title }) => ({ key, title }))

function ProfileTabBar(props: { activeTab: number; onChangeTab: (index: number) => void }) {
  const { background } = useTheme().common
  return (
    <TabBar
      scrollEnabled={false}
      backgroundColor={background.primary}
      pressColor={background.secondary}
      navigationState={{ index: props.activeTab, routes }}
      jumpTo={key => props.onChangeTab(routes.findIndex(route => route.key === key))}
    />
  )
}
