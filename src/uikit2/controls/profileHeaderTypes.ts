import type { GestureResponderEvent } from 'react-native'

type PressHandler = (event: GestureResponderEvent) => void

export interface ProfileLink {
  to?: string
  onClick?: PressHandler
  disabled?: boolean
}

interface ProfileAction {
  text?: string
  onClick?: PressHandler
  disabled?: boolean
}

export type ProfileType = 'self' | 'user' | 'publisher'

type ProfileLinkName = 'followerPage' | 'followingPage' | 'website' | 'facebook' | 'x' | 'instagram'

export interface ProfileHeaderData {
  name?: string | null
  avatarImageURL?: string | null
  coverImageURL?: string | null
  caption?: string | null
  isVerified?: boolean | null
  status?: 'active' | 'inactive' | 'banned'
  companyName?: string | null
  stats?: { followerCount?: number | null; followCount?: number | null } | null
}

export interface ProfileHeaderProps {
  type: ProfileType
  data: ProfileHeaderData
  url?: Partial<Record<ProfileLinkName, ProfileLink>>
  actions: {
    follow?: { isFollowed?: boolean; isLoading?: boolean } & Omit<ProfileAction, 'text'>
    unblock?: ProfileAction
    profileStats?: ProfileAction
    editProfile?: ProfileAction & { to?: string }
  }
}
