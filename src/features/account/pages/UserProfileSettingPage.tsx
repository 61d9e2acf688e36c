import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView } from 'react-native'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { LoadingView } from '@/features/feed/LoadingView'
import { ServerDown } from '@/shell/ServerDown'
import { PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text, View } from '@/uikit'
import { useFindAllCurrentUserAgreedTermsAndConditionsQuery } from '../operations/FindAllCurrentUserAgreedTermsAndConditionsQuery'
import { composeSettingSections } from '../settings/composeSettingSections'
import { SettingRowView } from '../settings/SettingRowView'

export default function UserProfileSettingPage() {
  const { Track } = useTracking({ page: PageTypes.ACCOUNT_SETTINGS }, { dispatchOnMount: true })
  const isFocused = useIsFocused()
  const [openedAt] = useState(Date.now)
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const agreed = useFindAllCurrentUserAgreedTermsAndConditionsQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })

  // Called at each focus, because a page that was opened from here may have changed the user's record.
  const refresh = useEffectEvent(() => Promise.allSettled([reader.refetch(), agreed.refetch()]))
  useEffect(() => {
    if (isFocused) refresh()
  }, [isFocused])

  const user = (reader.data ?? reader.previousData)?.FindCurrentUser
  if (!user && reader.error) return <ServerDown onRetry={reader.refetch} />
  if (!user) return <LoadingView />
  const agreements = agreed.data?.FindAllCurrentUserAgreedTermsAndConditions ?? []
  return (
    <Track>
      <ScrollView style={{ flex: 1 }} contentContainerStyle={{ paddingBottom: 20 }}>
        {composeSettingSections(user, agreements, openedAt).map(({ title, rows }) => (
          <View key={title}>
            <View paddingX={20} paddingY={10}>
              <Text fontWeight="bold" accessibilityRole="header">
                {title}
              </Text>
            </View>
            {rows.map(row => (
              <SettingRowView key={row.to} row={row} />
            ))}
          </View>
        ))}
      </ScrollView>
    </Track>
  )
}
