import { NavigationContext } from '@react-navigation/native'
import { memo, use, useEffect, useState } from 'react'
import { plainHook } from '@/core/data/queryHooks'
import type { DailyDigest } from '@/core/data/types'
import FindDailyDigestByIDQuery from '@/features/home/operations/FindDailyDigestByIDQuery'
import FindLatestDailyDigestQuery from '@/features/home/operations/FindLatestDailyDigestQuery'
import {
  Avatar,
  AvatarHeader,
  Button,
  formatDate,
  Separator,
  Text,
  useRelativeTimeText,
  useTheme,
  useUikit,
  View,
} from '@/uikit'
import { SummaryIdsNotificationHelper } from './SummaryIdsNotificationHelper'
import {
  type DigestTrackingData,
  SummaryNotificationCardTracking,
} from './SummaryNotificationCardTracking'

interface Props {
  /** Without an id the card shows the latest digest, from 17:00 on. */
  summaryId?: string | null
  /**
   * "DISSAPEARED" hides the latest digest once the reader has opened it, and adds a line above and below the card. A
   * digest with a `summaryId` is never hidden.
   */
  hideBehaviour?: string
  trackingData: DigestTrackingData
}

const FIRST_HOUR = 17

const useFindDailyDigestByID = plainHook(FindDailyDigestByIDQuery)
const useFindLatestDailyDigest = plainHook(FindLatestDailyDigestQuery)

/** A card that opens a digest of the day's popular stories. */
export const DailyDigestCard = memo(function DailyDigestCard(props: Props) {
  const { summaryId, hideBehaviour, trackingData } = props
  const isDisappearing = hideBehaviour === 'DISSAPEARED'
  const [isTooEarly] = useState(() => new Date().getHours() < FIRST_HOUR)
  const digest = useDigest(summaryId, isTooEarly)
  const isSeen = useSeen(digest?.id, hideBehaviour, isDisappearing)
  const isHidden = isDisappearing && !summaryId && (isTooEarly || isSeen)

  if (!digest || isHidden) return <Divider />
  return (
    <SummaryNotificationCardTracking {...trackingData}>
      {trackPress => (
        <DigestRow digest={digest} isDisappearing={isDisappearing} trackPress={trackPress} />
      )}
    </SummaryNotificationCardTracking>
  )
})

function useDigest(summaryId: string | null | undefined, isTooEarly: boolean) {
  const byId = useFindDailyDigestByID({
    variables: { id: summaryId ?? '' },
    notifyOnNetworkStatusChange: true,
    skip: !summaryId,
  })
  const latest = useFindLatestDailyDigest({
    fetchPolicy: 'no-cache',
    errorPolicy: 'ignore',
    notifyOnNetworkStatusChange: true,
    skip: Boolean(summaryId) || isTooEarly,
  })
  const digest = summaryId ? byId.data?.FindDailyDigestByID : latest.data?.FindLatestDailyDigest
  return digest?.__typename ? digest : undefined
}

/** Whether the reader has opened the digest, from any card or from a push notification. */
function useSeen(id: string | undefined, hideBehaviour: string | undefined, atFirst: boolean) {
  const [isSeen, setIsSeen] = useState(atFirst)
  useEffect(() => {
    if (!id) return
    const { onSummaryIdsChanged, summaryCardShouldMarkAsSeen } = SummaryIdsNotificationHelper
    onSummaryIdsChanged(id, hideBehaviour, () => setIsSeen(true))
    summaryCardShouldMarkAsSeen(id).then(setIsSeen)
  }, [id, hideBehaviour])
  return isSeen
}

interface RowProps {
  digest: DailyDigest
  isDisappearing: boolean
  trackPress: () => void
}

function DigestRow({ digest, isDisappearing, trackPress }: RowProps) {
  const { id, stories, createdAt } = digest
  const { common } = useTheme()
  const { getUrl } = useUikit()
  const date = useRelativeTimeText(() => (createdAt ? formatDate(createdAt) : '...'))
  const navigation = use(NavigationContext)
  const markAsSeen = () => SummaryIdsNotificationHelper.callSummaryIdCallback(id)
  const open = () => {
    markAsSeen()
    navigation?.navigate('Summary', { summaryId: id })
    trackPress()
  }
  const count = stories?.length ? `${stories.length} ` : ''

  return (
    <View backgroundColor={common.background.secondary}>
      {isDisappearing && <Divider />}
      <View padding={12}>
        <AvatarHeader
          to={`/summary/${id}`}
          onNavigateTo={() => {
            markAsSeen()
            trackPress()
          }}
          image={
            <Avatar
              size="medium"
              withPadding
              defaultBackground="blue"
              src={getUrl('assets/icons-mobile/draft-white.png')}
            />
          }
          name={
            <Text size="small" fontWeight="bold">
              {`${count}artikel populer untuk Anda, `}
              <Text size="small">klik untuk baca rangkuman</Text>
            </Text>
          }
          info={
            <Text size="small" colorScheme="secondary">
              {date}
            </Text>
          }
          action={
            <Button size="small" variant="primary" onClick={open}>
              Baca
            </Button>
          }
        />
      </View>
      {isDisappearing && <Divider />}
    </View>
  )
}

const Divider = () => (
  <View paddingX={12}>
    <Separator />
  </View>
)
