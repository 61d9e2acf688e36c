import type { PublisherUserLevel } from '@/core/data/schemaTypes'
import { CONTRIBUTOR_TOKEN, MEMBER_TOKEN, readLinkQuery } from '../email/linkQuery'

export interface Invitation {
  token: string
  level: PublisherUserLevel
  /** The publisher's name. */
  publisher?: string
  userID?: string
  email?: string
  /** The link is for somebody who has no account yet. */
  isForNewAccount: boolean
}

/** Reads the invitation from a link's path. Null if it has none. */
export function readInvitation(path: string): Invitation | null {
  const [page, query] = path.split('?')
  if (!query) return null
  const read = readLinkQuery(query)
  const token = read(MEMBER_TOKEN) ?? read(CONTRIBUTOR_TOKEN)
  if (!token) return null
  return {
    token,
    level: read('modal-type') === 'publisher-membership-invitation' ? 'READER' : 'WRITER',
    publisher: read('publisher'),
    userID: read('userID'),
    email: read('email'),
    isForNewAccount: !read('userID') || /^\/?create-password\/?$/.test(page),
  }
}
