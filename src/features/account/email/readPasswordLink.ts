import type { PublisherUserLevel } from '@/core/data/schemaTypes'
import { CONTRIBUTOR_TOKEN, MEMBER_TOKEN, readLinkQuery } from './linkQuery'

type PasswordLink =
  | { flow: 'REGULAR_FLOW'; email: string; token: string }
  | { flow: 'PUBLISHER_MEMBER_FLOW'; token: string; type: PublisherUserLevel }

/**
 * Reads the query of a link that opens `CreatePasswordPage`. Null if it is from neither a registration nor an
 * invitation.
 */
export function readPasswordLink(query: unknown): PasswordLink | null {
  const [email, token, member, contributor] = [
    'email',
    'token',
    MEMBER_TOKEN,
    CONTRIBUTOR_TOKEN,
  ].map(key => readLinkQuery(query)(key))
  if (email && token) return member && contributor ? null : { flow: 'REGULAR_FLOW', email, token }
  const invitation = member ?? contributor
  if (email || token || !invitation) return null
  return {
    flow: 'PUBLISHER_MEMBER_FLOW',
    token: invitation,
    type: contributor ? 'WRITER' : 'READER',
  }
}
