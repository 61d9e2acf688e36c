import { View } from '../primitives/View'
import { Button, type ButtonProps } from './Button'
import type { ProfileHeaderProps } from './profileHeaderTypes'

/** The buttons to follow and unblock a profile, or those for the profile's owner. */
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
          <FollowButton {...follow} />
          {type === 'user' && unblock && <ActionButton label="Buka Blokir" {...unblock} />}
        </>
      ) : (
        <>
          {profileStats && <ActionButton label="Statistik Konten" {...profileStats} />}
          {editProfile && <ActionButton label="Ubah Profil" {...editProfile} />}
        </>
      )}
    </View>
  )
}

type FollowAction = NonNullable<ProfileHeaderProps['actions']['follow']>

function FollowButton({ isFollowed, isLoading, onClick, disabled }: FollowAction) {
  return (
    <Button
      size="small"
      variant={isFollowed ? 'line' : 'primary'}
      onClick={onClick}
      disabled={disabled}
      leftIcon={isLoading ? { name: 'loader' } : undefined}
    >
      {isLoading ? '' : isFollowed ? 'Diikuti' : 'Ikuti'}
    </Button>
  )
}

interface ActionButtonProps extends Pick<ButtonProps, 'to' | 'onClick' | 'disabled'> {
  label: string
  /** Replaces `label`, unless this text is empty. */
  text?: string
}

function ActionButton({ label, text, to, onClick, disabled }: ActionButtonProps) {
  return (
    <Button size="small" variant="line" to={to} onClick={onClick} disabled={disabled}>
      {text || label}
    </Button>
  )
}
