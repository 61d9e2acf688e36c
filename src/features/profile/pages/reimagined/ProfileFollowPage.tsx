import { useHeaderHeight } from '@react-navigation/elements'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { useRouteParams } from '@/navigation/routes'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { SkeletonReporter } from '@/uikit'
import { Separator, View } from '@/uikit2'
import { ProfileFollowCardView } from '../../reimagined/ProfileFollowCardView'
import { ListState, useBottomSpace } from './ListState'
import { SectionHeading } from './SectionHeading'
import { type FollowSectionItem, useComposeProfileFollowPage } from './useComposeProfileFollowPage'

export default function ProfileFollowPage() {
  const { sectionData, ...list } = useComposeProfileFollowPage(useRouteParams<'ProfileFollow'>())
  const top = useHeaderHeight()
  const bottom = useBottomSpace(sectionData)
  return (
    <FeedListView
      {...list}
      data={sectionData}
      hasSearch={false}
      insets={{ top, bottom }}
      Row={FollowRow}
      Separator={EndSeparator}
    />
  )
}

const EndSeparator = ({ trailingItem }: FeedNeighbours<FollowSectionItem>) =>
  trailingItem.type === 'loadmore' ? <Separator size="small" /> : null

function FollowRow({ item }: FeedRowProps<FollowSectionItem>) {
  switch (item.type) {
    case 'profile-follow-header':
      return <SectionHeading>{item.value}</SectionHeading>
    case 'profile-follow-item':
      return item.value === PLACEHOLDER ? (
        <View paddingY={16} paddingX={20}>
          <View height={40} backgroundColorScheme="placeholder">
            <SkeletonReporter />
          </View>
        </View>
      ) : (
        // With a `key`, because a follow that waits for a login must not pass to the next user in a recycled row.
        <ProfileFollowCardView key={item.value.id} data={item.value} />
      )
    default:
      return <ListState item={item} />
  }
}
