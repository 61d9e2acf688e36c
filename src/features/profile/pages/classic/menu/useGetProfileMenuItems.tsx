import { ActivityIndicator } from 'react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { getString } from '@/core/data/store'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { isStaff } from '@/features/profile/menu/isStaff'
import {
  commonEntries,
  composeProfileEntry,
  composeSettingsEntry,
} from '@/features/profile/menu/menuEntries'
import { useLogout } from '@/features/profile/menu/useLogout'
import { CreateStoryButton } from '@/features/writing/classic/publish/CreateStoryButton'
import { settings } from '@/settings'
import { RetryButton } from '@/shell/RetryButton'
import { EventTypes, MenuLabel, ProfileTypes } from '@/tracking/constants'
import { Icon, ListItem, View } from '@/uikit'
import type { LegacyMenuItem } from './LegacyMenuItem'
import { ProfileCard } from './ProfileCard'

/** The rows that depend on the session: those at the menu's top, and the logout at its end. */
export function useGetProfileMenuItems(): {
  profileMenus: LegacyMenuItem[]
  logoutMenu?: LegacyMenuItem
} {
  const { data, loading, error, refetch } = useFindCurrentUserQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const user = data?.FindCurrentUser
  if (!data && getString('access_token')) {
    // The reader is logged in, but their record hasn't loaded yet. Don't show them the login.
    const element = (
      <View padding={20} flexAlignItems="center">
        {error ? (
          <RetryButton loading={loading} onRetry={() => refetch().catch(() => {})} />
        ) : (
          <ActivityIndicator />
        )}
      </View>
    )
    return { profileMenus: [{ name: 'Profile Card', element }] }
  }
  if (!user) return { profileMenus: [login] }
  const logoutMenu: LegacyMenuItem = { name: 'Keluar', element: <LogoutRow user={user} /> }
  return { profileMenus: composeOwnRows(user), logoutMenu }
}

const login: LegacyMenuItem = {
  qaTag: 'login',
  name: 'Masuk',
  icon: { name: 'profile' },
  onClick: () => AuthHelper.requireLogin(),
  tracker: { clickEventName: EventTypes.CLICK_LOGIN },
}

/** In the classic menu's tracking events `menu_label` is "new" also for the label "INTERNAL". */
const developerInfo: LegacyMenuItem = {
  ...commonEntries.developerInfo,
  tracker: { context: { menu_label: MenuLabel.NEW } },
}

const composeOwnRows = (user: CurrentUser): LegacyMenuItem[] => [
  {
    name: 'Profile Card',
    element: <ProfileCard user={user} />,
    tracker: {
      context: { menu_name: undefined, profile_id: user.id, profile_type: ProfileTypes.USER },
    },
  },
  {
    name: 'Buat Tulisan',
    element: (
      <View paddingX={20} paddingY={12}>
        <CreateStoryButton />
      </View>
    ),
  },
  {
    ...commonEntries.myContent,
    qaTag: 'nb-draft',
    icon: { name: 'draft' },
    showSeparator: true,
  },
  { ...composeProfileEntry(user), qaTag: 'nb-profile', icon: { name: 'profile' } },
  { ...composeSettingsEntry(user), qaTag: 'nb-setting', icon: { name: 'setting' } },
  { ...commonEntries.history, icon: { name: 'clock' } },
  ...(isStaff(user) || settings.RELEASE_STAGE !== 'production' ? [developerInfo] : []),
]

function LogoutRow({ user }: { user: CurrentUser }) {
  const { name, onClick, showSpinnerIndicator } = useLogout({ currentUser: user })
  return (
    <ListItem
      qaTag="nb-logout"
      data={{ title: name }}
      leftAddon={
        showSpinnerIndicator ? (
          <ActivityIndicator size="small" />
        ) : (
          <Icon name="logout" size="small" tintColor="primary" />
        )
      }
      onPress={onClick}
    />
  )
}
