import type { ReactNode } from 'react'
import type { FindLeaderboardByCampaignID } from '@/core/data/types'
import { CardNames, CardTypes, EventTypes, ProfileTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Avatar, AvatarHeader, Icon, Separator, Text, useTheme, View } from '@/uikit'

interface Props {
  data: NonNullable<FindLeaderboardByCampaignID['FindLeaderboardByCampaignID']>[number]
  /** For the reader's own rank, in the bar below the list. */
  isSelf?: boolean
  trackData?: { objectPos: number }
}

/** A writer's rank and score. */
export function UserBoardItem({
  data: { authorID, author, rank, score },
  isSelf,
  trackData,
}: Props) {
  const { trackEvent } = useTracking()
  const isLeading = [1, 2, 3].includes(rank ?? 0)
  // The darker grey isn't readable on a dark background.
  const grey = useTheme().type === 'dark' ? 'gray30' : 'gray60'
  const color = isLeading ? undefined : grey
  const trackProfile = () =>
    trackEvent({
      name: EventTypes.CLICK_PROFILE,
      card: isSelf ? CardTypes.FOOTER_BAR : CardTypes.REGULAR_LIST,
      context: {
        card_name: isSelf ? CardNames.STICKY_LEADERBOARD : CardNames.LEADERBOARD_LIST,
        profile_id: authorID,
        profile_type: ProfileTypes.USER,
        object_position: trackData?.objectPos,
      },
    })
  return (
    <>
      <RankRow rank={<Text fontWeight="medium" color={color ?? 'red'}>{`#${rank ?? 0}`}</Text>}>
        <AvatarHeader
          infoSingleLine
          alignContentToCenter
          to={author?.username && `/${author.username}`}
          onNavigateTo={trackProfile}
          image={
            <Avatar
              size="big"
              qaTag="author-profile-picture"
              src={author?.profilePictureMedia?.externalURL}
              name={author?.name}
            />
          }
          name={
            <Text fontWeight="medium" color={color} qaTag="author-name">
              {author?.name}
            </Text>
          }
          info={<Text size="small" color={color}>{`Skor ${score ?? 0}`}</Text>}
          badgePosition="after-name"
          badge={
            author?.isVerified && !isSelf ? (
              <Icon name="verified-green" size="small" style={{ marginLeft: 4 }} />
            ) : undefined
          }
        />
      </RankRow>
      <Separator />
    </>
  )
}

export const UserBoardItemPlaceholder = () => (
  <View aria-hidden>
    <RankRow
      rank={
        <Text fontWeight="medium" placeholder>
          #00
        </Text>
      }
    >
      <AvatarHeader
        alignContentToCenter
        image={<Avatar size="big" placeholder />}
        name={
          <Text fontWeight="medium" placeholder>
            Nama Penulis Berkontribusi
          </Text>
        }
        info={
          <Text size="small" placeholder>
            Skor penulis
          </Text>
        }
      />
    </RankRow>
  </View>
)

const RankRow = ({ rank, children }: { rank: ReactNode; children: ReactNode }) => (
  <View flexDirection="row" flexAlignItems="center" paddingX={20} paddingY={8}>
    {/* The width fits ranks with one and with two digits, so that the writers' pictures are aligned. */}
    <View minWidth={32} marginRight={16}>
      {rank}
    </View>
    <View flex={1}>{children}</View>
  </View>
)
