import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useShareSheet } from '@/features/sharing/reimagined/useShareSheet'
import {
  BaseButton,
  Button,
  Icon,
  type IconName,
  Text,
  useBottomSheetContext,
  View,
} from '@/uikit2'
import { useBlockUsers } from './useBlockUsers'
import {
  getProfileName,
  type Profile,
  useFetchProfileDataFromAuthorSlug,
} from './useFetchProfileDataFromAuthorSlug'

interface MenuRow {
  icon: IconName
  title: string
  to?: string
  onClick?: () => void
}

/** The "more" button in the navigation header of somebody else's profile. */
export function ProfileHeaderRightView() {
  const { profileData, sectionType } = useFetchProfileDataFromAuthorSlug()
  if (!profileData || (sectionType !== 'publisher' && sectionType !== 'user')) return null
  return <MoreButton profile={profileData} />
}

function MoreButton({ profile }: { profile: Profile }) {
  const name = getProfileName(profile)
  const { bottomSheetRef } = useBottomSheetContext()
  const { showModalSlider } = useShareSheet({ title: profile.name ?? '', shareSlug: name })
  const { isUserBlocked, blockUser } = useBlockUsers({ blockedUserID: profile.id })

  const publisherRows: MenuRow[] = [
    { icon: 'info', title: 'Informasi Redaksi', to: `/${name}/organisation-info` },
    { icon: 'copy', title: 'Bagikan Profil Ini', onClick: showModalSlider },
  ]
  const report: MenuRow = { icon: 'info', title: 'Laporkan Pengguna', to: `/report/user/${name}` }
  const block: MenuRow = { icon: 'block', title: 'Blokir Pengguna', onClick: blockUser }
  const userRows = isUserBlocked ? [report] : [report, block]
  const open = () =>
    bottomSheetRef?.current?.present({
      Component: ProfileMenu,
      props: { rows: profile.__typename === 'Publisher' ? publisherRows : userRows },
      options: { mode: 'dynamic' },
    })

  return (
    <View height="100%" paddingRight={12} flexJustifyContent="center">
      <Button
        variant="glass"
        rounded
        size="small"
        icon={{ name: 'more-vertical' }}
        qaTag="btn-more"
        onClick={open}
      />
    </View>
  )
}

function ProfileMenu({ rows }: { rows: MenuRow[] }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={{ paddingBottom: bottom }}>
      {rows.map(row => (
        <BotomSheetMenuButton key={row.title} {...row} />
      ))}
    </View>
  )
}

const BotomSheetMenuButton = ({ icon, title, to, onClick }: MenuRow) => (
  <BaseButton to={to} onClick={onClick}>
    <View flexDirection="row" flexAlignItems="center" flexGap={16} paddingX={8} paddingY={12}>
      <Icon name={icon} tintColor="secondary" />
      <Text>{title}</Text>
    </View>
  </BaseButton>
)
