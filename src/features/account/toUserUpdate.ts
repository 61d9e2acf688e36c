import type { UserUpdate } from '@/core/data/schemaTypes'
import type { CurrentUser } from '@/core/data/types'

/** The server overwrites the whole profile, so the unchanged fields are sent, too. */
export function toUserUpdate(user: CurrentUser, changes: Partial<UserUpdate>): UserUpdate {
  return {
    name: user.name?.trim() ?? '',
    phone: user.phone ?? '',
    profilePictureMediaID: user.profilePictureMedia?.id ?? '',
    coverPictureMediaID: user.coverPictureMedia?.id ?? '',
    gender: user.gender,
    birthDate: user.birthDate ?? '',
    aboutMe: user.aboutMe ?? '',
    websiteURL: user.websiteURL ?? '',
    ...changes,
  }
}
