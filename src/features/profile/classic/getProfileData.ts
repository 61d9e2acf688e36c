import type { Publisher, SimplePublisher, SimpleUser, User } from '@/core/data/types'
import type { HeaderProfile } from '@/uikit'

export type ProfileUser = SimpleUser & Partial<Pick<User, 'coverPictureMedia'>>
export type ProfilePublisher = SimplePublisher & Partial<Publisher>

export interface ProfileData extends HeaderProfile {
  id: string
  username: string
  path: string
}

interface Counts {
  following?: number | null
  follower?: number | null
}

const statuses: Record<string, string | undefined> = {
  BANNED: 'banned',
  INACTIVE: 'inactive',
  PENDING: 'pending',
}

/** Never visible: it gives the skeleton of a header its size. */
const PLACEHOLDER_CAPTION =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit,\n      sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.'

/** Maps a publisher, or else a user, to the props of the profile headers and rows in `uikit`. */
export function getProfileData(
  user?: ProfileUser | null,
  publisher?: ProfilePublisher | null,
  counts?: Counts,
): ProfileData {
  const stats = { followCount: counts?.following, followerCount: counts?.follower }
  if (publisher) {
    return {
      id: publisher.id,
      username: publisher.slug,
      path: '',
      name: publisher.name ?? '',
      avatar: publisher.avatarMedia?.externalURL ?? '',
      cover: publisher.coverMedia?.externalURL ?? '',
      caption: publisher.description ?? '',
      isPublisher: true,
      info: {
        ...stats,
        verified: Boolean(publisher.isVerified),
        socialMedia: {
          facebook: publisher.facebookURL || undefined,
          twitter: publisher.twitterURL || undefined,
          instagram: publisher.instagramURL || undefined,
        },
        website: publisher.website ?? undefined,
        companyName: publisher.organisation?.companyName || undefined,
      },
    }
  }
  return {
    id: user?.id ?? '',
    username: user?.username ?? '',
    path: '',
    name: user?.name ?? '',
    avatar: user?.profilePictureMedia?.externalURL ?? '',
    cover: user?.coverPictureMedia?.externalURL ?? '',
    caption: user ? (user.aboutMe ?? '') : PLACEHOLDER_CAPTION,
    isPublisher: false,
    info: user
      ? {
          ...stats,
          verified: Boolean(user.isVerified),
          status: statuses[user.status ?? ''] ?? 'active',
        }
      : { verified: false },
  }
}
