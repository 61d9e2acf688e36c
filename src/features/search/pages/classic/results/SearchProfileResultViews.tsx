import { getUniqueEntries, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import type { ProfilePublisher, ProfileUser } from '@/features/profile/classic/getProfileData'
import { ProfileListItemView } from '@/features/profile/classic/ProfileListItemView'
import SearchAllPublishersV2Query from '@/features/search/operations/SearchAllPublishersV2Query'
import SearchAllUsersV2Query from '@/features/search/operations/SearchAllUsersV2Query'
import { t } from '@/shell/texts'
import { CardNames, EventTypes, ProfileTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text, View } from '@/uikit'
import {
  autoLoadMore,
  firstPage,
  PlaceholderRows,
  ResultList,
  renderInvariantView,
} from './ResultList'

const part = { context: { card_name: CardNames.PROFILE_RESULT } }

export function SearchUserResultView({ keyword }: { keyword: string }) {
  const { trackEvent, Track } = useTracking(part)
  const feed = usePagedFeed(SearchAllUsersV2Query, {
    variables: firstPage(keyword, 10),
    fetchPolicy: 'network-only',
    getPage: data => data.SearchAllUsersV2,
    onNextPage: () => trackEvent(autoLoadMore),
  })
  return (
    <Track>
      <ResultList
        feed={feed}
        elements={getUniqueEntries(feed.entries).map(({ entry: user, index }) => (
          <ProfileListItemWrapper key={user.id} user={user} objectIndex={index} />
        ))}
        placeholder={<PlaceholderRows row={<ProfileListItemView />} />}
        emptyComponent={renderInvariantView('profile-notfound', 'User', 'user', 'no-profile')}
      />
    </Track>
  )
}

export function SearchPublisherResultView({ keyword }: { keyword: string }) {
  const { trackEvent, Track } = useTracking(part)
  const feed = usePagedFeed(SearchAllPublishersV2Query, {
    variables: firstPage(keyword, 10),
    fetchPolicy: 'network-only',
    getPage: data => data.SearchAllPublishersV2,
    onNextPage: () => trackEvent(autoLoadMore),
  })
  const title = (
    <View padding={12}>
      <Text qaTag="title">{t('search:top-publisher-desc', 'Akun resmi media partner')}</Text>
    </View>
  )
  return (
    <Track>
      <ResultList
        feed={feed}
        headerComponent={feed.entries.length > 0 ? title : undefined}
        elements={getUniqueEntries(feed.entries).map(({ entry: publisher, index }) => (
          <ProfileListItemWrapper key={publisher.id} publisher={publisher} objectIndex={index} />
        ))}
        placeholder={<PlaceholderRows header={title} row={<ProfileListItemView squareAvatar />} />}
        emptyComponent={renderInvariantView(
          'profile-notfound',
          'Publisher',
          'publisher',
          'no-profile',
        )}
      />
    </Track>
  )
}

interface RowProps {
  user?: ProfileUser
  publisher?: ProfilePublisher
  objectIndex: number
}

function ProfileListItemWrapper({ user, publisher, objectIndex }: RowProps) {
  const type = user ? ProfileTypes.USER : ProfileTypes.PUBLISHER
  const { trackEvent } = useTracking({
    context: {
      card_position: 1,
      object_position: objectIndex + 1,
      profile_type: type,
      profile_id: (user ?? publisher)?.id,
    },
  })
  return (
    <View qaTag={`${type}-list-item-${objectIndex}`} marginX={12} paddingY={8}>
      <ProfileListItemView
        user={user}
        publisher={publisher}
        squareAvatar={!user}
        onNavigateTo={() => trackEvent({ name: EventTypes.CLICK_PROFILE })}
        actionHandler={wasFollowing =>
          trackEvent({
            name: wasFollowing
              ? EventTypes.CLICK_UNFOLLOW_PROFILE
              : EventTypes.CLICK_FOLLOW_PROFILE,
          })
        }
      />
    </View>
  )
}
