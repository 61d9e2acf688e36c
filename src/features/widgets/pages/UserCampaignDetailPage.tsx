import { ScrollView } from 'react-native'
import { isNotFound } from '@/core/data/errors'
import { plainHook } from '@/core/data/queryHooks'
import type { FindCampaignByID } from '@/core/data/types'
import { getStoryPath } from '@/core/records/cardRecords'
import FindCampaignByIDQuery from '@/core/records/FindCampaignByIDQuery'
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { NotFoundView } from '@/navigation/NotFoundView'
import { useRouteParams } from '@/navigation/routes'
import { Centred } from '@/platform/list/centreEmptyState'
import { ServerDown } from '@/shell/ServerDown'
import { DateFormat } from '@/shell/sharedUtils/dateFormats'
import { getCurrentDate } from '@/shell/sharedUtils/dates'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { formatDate, Image, LabelLink, Separator, Text, useTheme, useUikit, View } from '@/uikit'
import FindCurrentUserCampaignScoreQuery from '../operations/FindCurrentUserCampaignScoreQuery'
import FindLeaderboardByCampaignIDQuery from '../operations/FindLeaderboardByCampaignIDQuery'
import { UserBoardItem, UserBoardItemPlaceholder } from './campaigns/UserBoardItem'

const useCampaign = plainHook(FindCampaignByIDQuery)
const useLeaderboard = plainHook(FindLeaderboardByCampaignIDQuery)
const useOwnScore = plainHook(FindCurrentUserCampaignScoreQuery)

type Campaign = FindCampaignByID['FindCampaignByID'] | undefined

/** The writers in a campaign, by rank. */
export default function UserCampaignDetailPage() {
  const { campaignID } = useRouteParams<'UserCampaignDetail'>()
  return (
    <Track part={{ page: PageTypes.CAMPAIGN_LEADERBOARD }} dispatchOnMount>
      <Leaderboard campaignID={campaignID} />
    </Track>
  )
}

function Leaderboard({ campaignID }: { campaignID: string }) {
  const { userLeaderboard } = useTheme()
  const readerID = useFindCurrentUser()?.id
  const options = {
    variables: { campaignID },
    // The ranks are recalculated every night, so cached ones may be stale.
    fetchPolicy: 'cache-and-network',
    skip: !campaignID,
    notifyOnNetworkStatusChange: true,
  } as const
  const campaignQuery = useCampaign(options)
  const leaderboardQuery = useLeaderboard({
    ...options,
    context: { persistedQuery: true, cacheTtl: 60 },
  })
  const ownScoreQuery = useOwnScore({ ...options, skip: !readerID || !campaignID })
  const campaign = campaignQuery.data?.FindCampaignByID
  const scores = leaderboardQuery.data?.FindLeaderboardByCampaignID ?? []
  // After a logout `ownScoreQuery` is skipped, but its `data` is still that of the previous reader.
  const ownScore = readerID ? ownScoreQuery.data?.FindCurrentUserCampaignScore : undefined

  const isCampaignMissing = !campaign && !campaignQuery.loading
  if (isCampaignMissing && (!campaignQuery.error || isNotFound(campaignQuery.error)))
    return <NotFoundView />
  const retry = () =>
    Promise.all(
      [campaignQuery, leaderboardQuery, ownScoreQuery].map(
        source => source.error && source.refetch(),
      ),
    )
  const failure = (
    <View paddingBottom={20}>
      <ServerDown onRetry={retry} />
    </View>
  )
  const hasLeaderboardFailed = Boolean(leaderboardQuery.error) && !leaderboardQuery.data
  if (isCampaignMissing && hasLeaderboardFailed) return <ServerDown onRetry={retry} />

  const renderRows = () => {
    if (leaderboardQuery.loading && !leaderboardQuery.data)
      return [1, 2, 3, 4, 5].map(row => <UserBoardItemPlaceholder key={row} />)
    if (hasLeaderboardFailed) return <Centred>{failure}</Centred>
    if (scores.length === 0) {
      return (
        <Centred>
          <EmptyLeaderboard campaign={campaign} />
        </Centred>
      )
    }
    return scores.map((score, index) => (
      <UserBoardItem key={score.authorID} data={score} trackData={{ objectPos: index + 1 }} />
    ))
  }
  return (
    <View flex={1}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1 }}>
        {isCampaignMissing ? failure : <CampaignHeader campaign={campaign} />}
        <Separator />
        {renderRows()}
      </ScrollView>
      {ownScore && (
        <View qaTag="own-rank" backgroundColor={userLeaderboard.background.stickyItem}>
          <UserBoardItem data={ownScore} isSelf />
        </View>
      )}
    </View>
  )
}

function CampaignHeader({ campaign }: { campaign: Campaign }) {
  const { trackEvent } = useTracking()
  const formatDay = (date?: string | null) =>
    formatDate(date, DateFormat.dMMMMyyyy, { withoutDistance: true })
  return (
    <View padding={20} style={{ gap: 8 }}>
      <Text accessibilityRole="header" size="extra-large" fontWeight="bold" placeholder={!campaign}>
        {campaign ? campaign.title : 'Sedang memuat'}
      </Text>
      <Text>
        <StoryLink
          campaign={campaign}
          label="Klik di sini "
          onClick={() => trackEvent({ name: EventTypes.CLICK_CAMPAIGN_INFORMATION })}
        />
        untuk melihat informasi terkait bagaimana caranya berpartisipasi di campaign ini.
      </Text>
      <Text colorScheme="secondary" fontWeight="medium" placeholder={!campaign}>
        {`Periode ${formatDay(campaign?.startAt)} - ${formatDay(campaign?.endAt)}`}
      </Text>
      <Text size="small" colorScheme="secondary">
        {`Terakhir di update ${getCurrentDate(DateFormat.dMMMMyyyy)} 03:00 WIB`}
      </Text>
    </View>
  )
}

function EmptyLeaderboard({ campaign }: { campaign: Campaign }) {
  const { toCDN, getUrl } = useUikit()
  return (
    <View flexAlignItems="center" padding={20} style={{ gap: 16 }}>
      <Image
        background={toCDN(getUrl('assets/logos/no-content.png'), 'best', 150)}
        width={200}
        height={200}
        objectFit="contain"
      />
      <Text textAlign="center">
        Belum ada peringkat penulis. Simak informasi campaign{' '}
        <StoryLink campaign={campaign} label="di sini" />
      </Text>
    </View>
  )
}

/** A link to the story that explains how to take part. */
function StoryLink({
  campaign,
  label,
  onClick,
}: {
  campaign: Campaign
  label: string
  onClick?: () => void
}) {
  const story = campaign?.story
  return (
    <LabelLink text to={story && getStoryPath(story)} disabled={!story} onClick={onClick}>
      <Text color="blue">{label}</Text>
    </LabelLink>
  )
}
