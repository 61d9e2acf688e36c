import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { plainHook } from '@/core/data/queryHooks'
import { NewsCardView } from '@/features/feed/NewsCardView'
import FindDailyDigestByIDQuery from '@/features/home/operations/FindDailyDigestByIDQuery'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { useRouteParams } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { useBlackStatusBar } from '@/shell/darkMode/useBlackStatusBar'
import { t } from '@/shell/texts'
import { PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, TouchMargin, View } from '@/uikit'
import { DigestErrorView } from '../digest/DigestErrorView'
import { DigestPager } from '../digest/DigestPager'
import { withStories } from '../digest/digestEntries'
import { SummaryIdsNotificationHelper } from '../digest/SummaryIdsNotificationHelper'

const useDailyDigest = plainHook(FindDailyDigestByIDQuery)

/** A daily digest, with one full-screen page for each story. */
export default function SummaryPage() {
  const { Track } = useTracking({ page: PageTypes.DAILY_DIGEST }, { dispatchOnMount: true })
  const { triggerAlert } = useAlert()
  const params = useRouteParams<'Summary'>()
  const id = asText(params.summaryId)
  const action = new URLSearchParams(asText(params.query)).get('action')
  const { top, bottom } = useSafeAreaInsets()
  useBlackStatusBar()

  // For a digest that was opened from its card, `DailyDigestCard` has called this already.
  useEffect(() => {
    if (action === 'push-notification') SummaryIdsNotificationHelper.callSummaryIdCallback(id)
  }, [id, action])

  const { data, loading, error, refetch } = useDailyDigest({
    variables: { id },
    notifyOnNetworkStatusChange: true,
    onError({ message: serverMessage, graphQLErrors }) {
      // Without a response from the server the phone's message would be a Java exception.
      const message = graphQLErrors ? serverMessage : t('common:error.code-500-v2.content')
      triggerAlert({ message: `${message} (${id})`, position: 'sticky', variant: 'danger' })
    },
  })
  const summaries = withStories(data?.FindDailyDigestByID?.stories)

  const renderContent = () => {
    if (summaries.length === 0 && error) {
      const retry = () => refetch().catch(() => {})
      return <DigestErrorView error={error} loading={loading} handleRetry={retry} />
    }
    if (summaries.length === 0 && loading) return <NewsCardView variant="BIG" />
    return <DigestPager key={id} summaries={summaries} />
  }
  return (
    <Track>
      <View flex={1} backgroundColor="black" style={{ paddingTop: top, paddingBottom: bottom }}>
        <View flex={1} backgroundColorScheme="primary">
          {renderContent()}
          <BackButton />
        </View>
      </View>
    </Track>
  )
}

const asText = (value: unknown) => (typeof value === 'string' ? value : '')

function BackButton() {
  const navigation = useNavigation()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Kembali"
      style={styles.back}
      onPress={() =>
        navigation.canGoBack() ? navigation.goBack() : navigation.dispatch(goToHomeAction)
      }
    >
      <Icon name="arrow-left" size="small" tintColor="white" />
      <TouchMargin x={8} y={8} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    top: 20,
    left: 20,
    width: 32,
    height: 32,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
})
