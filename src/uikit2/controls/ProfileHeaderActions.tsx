import { View } from '../primitives/View'
import { Button } from './Button'
import type { ProfileHeaderProps } from './profileHeaderTypes'

/** Following for every profile that offers it, else what its owner can do. */
export function ProfileHeaderActions({
  type,
  actions,
}: Pick<ProfileHeaderProps, 'type' | 'actions'>) {
  const { follow, unblock, profileStats, editProfile } = actions
  if (!follow && type !== 'self') return null
  return (
    <View
      flexDirection="row"
      width="100%"
      flexGap={8}
      flexAlignItems="center"
      flexJustifyContent="center"
    >
      {follow ? (
        <>
          <Button
            size="small"
            variant={follow.isFollowed ? 'line' : 'primary'}
            onClick={follow.onClick}
            disabled={follow.disabled}
            leftIcon={follow.isLoading ? { name: 'loader' } : undefined}
          >
            {follow.isLoading ? '' : follow.isFollowed ? 'Diikuti' : 'Ikuti'}
          </Button>
          {type === 'user' && unblock && (
            <Button
              size="small"
              variant="line"
              onClick={unblock.onClick}
              disabled={unblock.disabled}
            >
              {unblock.text || 'Buka Blokir'}
            </Button>
          )}
        </>
      ) : (
        <>
          {profileStats && (
            <Button
              size="small"
              variant="line"
              onClick={profileStats.onClick}
              disabled={profileStats.disabled}
            >
              {profileStats.text || 'Statistik Konten'}
            </Button>
          )}
          {editProfile && (
            <Button
              size="small"
              variant="line"
              to={editProfile.to}
              onClick={editProfile.onClick}
              disabled={editProfile.disabled}
            >
              {editProfile.text || 'Ubah Profil'}
            </Button>
          )}
        </>
      )}
    </View>
  )
}
