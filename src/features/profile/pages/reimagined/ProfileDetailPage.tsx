import { useHeaderHeight } from '@react-navigation/elements'
import type { FlashListRef } from '@shopify/flash-list'
import { createContext, use, useRef, useState } from 'react'
import { StoryCardView } from '@/features/home/reimagined/cards/StoryCardView'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { InvariantView } from '@/shell/InvariantView'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { ServerDown } from '@/shell/ServerDown'
import { Button, Placeholder, Separator, View } from '@/uikit2'
import { CommentCardView } from './CommentCardView'
import { ownTabs, type ProfileSectionItem } from './composeProfileSections'
import { FloatingTabSelector, fadeStart } from './FloatingTabSelector'
import { ListState, useBottomSpace } from './ListState'
import { ProfileHeaderView } from './ProfileHeaderView'
import { ProfileTabSelector } from './ProfileTabSelector'
import { UserReactionCardView } from './UserReactionCardView'
import { useComposeProfileDetail } from './useComposeProfileDetail'
import { useProfileCoverHeader } from './useProfileCoverHeader'

/** The function that the header of the reader's own profile calls with its measured height. */
const ReportHeightContext = createContext((_height: number) => {})

export default function ProfileDetailPage() {
  const { sectionData, sectionType, loading, hasFailed, refetch, fetchMore } =
    useComposeProfileDetail()
  const scroll = useProfileCoverHeader(sectionData.length > 0)
  const list = useRef<FlashListRef<ProfileSectionItem>>(null)
  const headerHeight = useHeaderHeight()
  const bottom = useBottomSpace(sectionData)
  const [profileHeight, setProfileHeight] = useState(0)
  const [isSelectorFloating, setIsSelectorFloating] = useState(false)
  const offset = profileHeight - headerHeight
  const currentTab = ownTabs[sectionType]

  return (
    <ReportHeightContext value={setProfileHeight}>
      <FeedListView
        listRef={list}
        data={sectionData}
        loading={loading}
        refetch={refetch}
        fetchMore={fetchMore}
        hasSearch={false}
        insets={{ top: 0, bottom }}
        Row={ProfileRow}
        Separator={ProfileSeparator}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          scroll.set(contentOffset.y)
          setIsSelectorFloating(offset > 0 && contentOffset.y > fadeStart(offset))
        }}
        empty={hasFailed ? <ServerDown onRetry={refetch} /> : <NoProfile onRetry={refetch} />}
      />
      {isSelectorFloating && currentTab !== undefined && (
        <FloatingTabSelector
          scroll={scroll}
          offset={offset}
          currentActiveTab={currentTab}
          onChange={() => list.current?.scrollToOffset({ offset, animated: false })}
        />
      )}
    </ReportHeightContext>
  )
}

const NoProfile = ({ onRetry }: { onRetry: () => void }) => (
  <InvariantView type="no-profile" title="Profile tidak ditemukan">
    <View padding={20}>
      <Button variant="primary" onClick={onRetry}>
        Muat ulang
      </Button>
    </View>
  </InvariantView>
)

const ProfileSeparator = ({ leadingItem: { type } }: FeedNeighbours<ProfileSectionItem>) =>
  type === 'profile-detail-header' || type === 'self-profile-tab-selector' ? null : (
    <Separator size="small" />
  )

function ProfileRow({ item, index }: FeedRowProps<ProfileSectionItem>) {
  const reportHeight = use(ReportHeightContext)
  if (item.value === PLACEHOLDER) {
    const isComment = item.type === 'profile-comment-section-item'
    return <Placeholder width="100%" ratio={isComment ? [16, 9] : [5, 7]} />
  }
  const row = { index, trackingData: { context: { card_position: item.position?.cardPosition } } }
  switch (item.type) {
    case 'profile-detail-header':
      return (
        <ProfileHeaderView
          data={item.value.profileData}
          onLayout={({ nativeEvent }) => reportHeight(nativeEvent.layout.height)}
        />
      )
    case 'self-profile-tab-selector':
      return <ProfileTabSelector currentActiveTab={item.value.currentTab} />
    case 'profile-content-feed-section-item':
      return <StoryCardView story={item.value} {...row} />
    case 'profile-comment-section-item':
      return <CommentCardView data={item.value} />
    case 'profile-reactions-section-item':
      return <UserReactionCardView data={item.value} {...row} />
    default:
      return <ListState item={item} />
  }
}
