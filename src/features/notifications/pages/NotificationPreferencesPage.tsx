import { ScrollView } from 'react-native'
import { mutationHook, plainHook } from '@/core/data/queryHooks'
import type { NotificationPreferenceWithChildrenType } from '@/core/data/types'
import { RecordFallback } from '@/navigation/RecordFallback'
import { t } from '@/shell/texts'
import { PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Separator, Text, View } from '@/uikit'
import { NotificationPreferencesSelector } from '../NotificationPreferencesSelector'
import FindCurrentUserNotificationPreferencesQuery from '../operations/FindCurrentUserNotificationPreferencesQuery'
import SetCurrentUserNotificationPreferencesMutation from '../operations/SetCurrentUserNotificationPreferencesMutation'

const usePreferences = plainHook(FindCurrentUserNotificationPreferencesQuery)
const useSetPreferences = mutationHook(SetCurrentUserNotificationPreferencesMutation)

export default function NotificationPreferencesPage() {
  const tracking = useTracking({ page: PageTypes.NOTIFICATION_CENTER }, { dispatchOnMount: true })
  const { data, loading, error, refetch } = usePreferences({
    fetchPolicy: 'network-only',
    context: { singleFetch: true },
    notifyOnNetworkStatusChange: true,
  })
  const [setPreferences] = useSetPreferences()

  if (error && !loading) return <RecordFallback loading={false} error={error} onRetry={refetch} />
  return (
    <ScrollView>
      <View padding={20}>
        <Text textAlign="center" placeholder={loading}>
          {t(
            'notification-setting:description',
            'Dapatkan notifikasi konten terbaru dari kanal favoritmu!',
          )}
        </Text>
      </View>
      <Separator />
      {!loading && (
        <NotificationPreferencesSelector
          data={flatten(data?.FindCurrentUserNotificationPreferences ?? [])}
          setUserNotificationPreferences={setPreferences}
          tracking={tracking}
        />
      )}
    </ScrollView>
  )
}

/**
 * A group with several children has a switch for each child. Any other group has one switch, with the name of the
 * group.
 */
const flatten = (tree: readonly NotificationPreferenceWithChildrenType[]) =>
  tree.flatMap(({ children, ...node }) => (children && children.length > 1 ? children : [node]))
