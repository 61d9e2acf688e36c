import { useHeaderHeight } from '@react-navigation/elements'
import { ActivityIndicator } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import LoginPage from '@/features/account/pages/LoginPage'
import { useRouteParams } from '@/navigation/routes'
import { WithoutRecord } from '@/navigation/WithoutRecord'
import { useAlert } from '@/shell/alerts/second'
import { View } from '@/uikit'
import { ProfileEditView } from '../edit/ProfileEditView'

export default function ProfileEditPage() {
  const params = useRouteParams<'ProfileEdit'>()
  const alert = useAlert()
  const marginTop = useHeaderHeight()
  const { bottom } = useSafeAreaInsets()
  const { data, loading, error, refetch } = useFindCurrentUserQuery({
    notifyOnNetworkStatusChange: true,
  })
  const user = data?.FindCurrentUser
  return (
    <View flex={1} style={{ marginTop, marginBottom: bottom }}>
      {user ? (
        <ProfileEditView key={user.id} userData={user} alert={alert} params={params} />
      ) : (
        <WithoutRecord
          loading={loading}
          error={error}
          onRetry={() => refetch()}
          placeholder={<ActivityIndicator size="large" style={{ flex: 1 }} />}
          notFound={<LoginPage shouldGoBack={false} />}
        />
      )}
    </View>
  )
}
