import { ActivityIndicator } from 'react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { isStaff } from '@/features/profile/menu/isStaff'
import { useLogout } from '@/features/profile/menu/useLogout'
import { CreateStoryButton } from '@/features/writing/publish/CreateStoryButton'
import { settings } from '@/settings'
import { EventTypes, ProfileTypes } from '@/tracking/constants'
import { Icon, ListItem, View } from '@/uikit'
import type { LegacyMenuItem } from './LegacyMenuItem'
import { ProfileCard } from './ProfileCard'

/** The rows that depend on the session: those at the menu's top, and the logout at its end. */
export function useGetProfileMenuItems() {
  const { data } = useFindCurrentUserQuery({ fetchPolicy: 'cache-and-network' })
  const user = data?.FindCurrentUser
  if (!user) return { profileMenus: [login] }
  const logoutMenu: LegacyMenuItem = { name: 'Keluar', element: <LogoutRow user={user} /> }
  return { profileMenus: composeOwnRows(user), logoutMenu }
}

const login: LegacyMenuItem = {
  qaTag: 'login',
  name: 'Masuk',
  icon: { name: 'profile' },
  onClick: () => AuthHelper.requireLogin(),
  trackingData: { click: EventTypes.CLICK_LOGIN },
}

const developerInfo: LegacyMenuItem = {
  qaTag: 'nb-internal',
  name: 'Developer Info',
  icon: { name: 'lorvanta-gray', redDot: true },
  path: '/developer-info',
  label: 'Internal',
}

const composeOwnRows = (user: CurrentUser): LegacyMenuItem[] => [
  {
    name: 'Profile Card',
    element: <ProfileCard user={user} />,
    trackingData: {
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
    qaTag: 'nb-draft',
    name: 'Konten Saya',
    icon: { name: 'draft' },
    path: '/my-content',
    trackingData: { click: EventTypes.CLICK_MY_CONTENT },
    showSeparator: true,
  },
  {
    qaTag: 'nb-profile',
    name: 'Halaman Profil',
    icon: { name: 'profile' },
    path: `/${user.username}`,
    trackingData: { click: EventTypes.CLICK_PROFILE },
  },
  {
    qaTag: 'nb-setting',
    name: 'Pengaturan dan Privasi',
    icon: { name: 'setting', redDot: user.userTermsAndConditionsAgreement?.status !== 'AGREED' },
    path: '/profile/settings',
    trackingData: { click: EventTypes.CLICK_SETTINGS },
  },
  {
    qaTag: 'nb-history',
    name: 'Riwayat Baca',
    icon: { name: 'clock' },
    path: '/history',
    trackingData: { click: EventTypes.CLICK_HISTORY },
  },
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
